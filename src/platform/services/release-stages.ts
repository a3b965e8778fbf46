/** The builds that send crash reports. On phones only the native project can set this. */
export const RELEASE_STAGES = ['production', 'development'];
