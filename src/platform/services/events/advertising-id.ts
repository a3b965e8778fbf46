/**
 * Gives no advertising id here, and tracking always counts as limited.
 */
export type AdvertisingInfo = { id: string; isTrackingLimited: boolean };

export const getAdvertisingInfo = async (): Promise<AdvertisingInfo> => ({ id: '', isTrackingLimited: true });
