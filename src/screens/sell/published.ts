/*
 * Names the publishing of an ad as a change and records on the device that the ad is live.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';
import { changeOf } from '@/widgets/change/changes';

export const PUBLISHED = 'Your ad is now live';

export const publishingOf = (carId: Id) => changeOf('publishing', carId);

/** From now on the ad opens in the portal of a published one. */
export async function rememberAsPublished(carId: Id) {
  // The two writes run side by side. If either fails it is logged and not thrown, so a caller can
  // await this without a catch.
  await Promise.all([
    storage.remove(AppConstants.IS_PREPUBLISH_PORTAL_LOGIN),
    storage.set(AppConstants.LAST_OPENED_CAR_INFO, `${carId},published`),
  ]).catch((error) => logData('Could not store that the ad is published', error));
}
