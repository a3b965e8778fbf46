import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { storage } from '@/platform/device/storage';
import { logData } from '../debug-helpers';
import { isYes } from '../reply-values';

export type UploadedImage = {
  /** The picked file's, and once it is uploaded its address on the backend. */
  path: string;
  name?: string;
  uploaded: boolean;
  error: string;
  imageId?: number | string;
  approved?: number | string | boolean | null;
  /** These three only of a photo that was just picked. */
  randId?: number;
  mime?: string;
  modificationDate?: string;
};

type ServerPhoto = Pick<UploadedImage, 'approved'> & { url: string; id: number | string };

/** Photos, availability, and loan and insurance. */
const STEPS_OF_EVERY_AD = 3;

/** Takes a seller whose session has ended back to the start of the Sell tab, from whichever tab. */
export function logOutUser(seller: { resetPortalType?: () => void }) {
  seller.resetPortalType?.();
  NavigationService.resetStackTo(appScreens.sell_bottom);
}

/** A published ad that its seller manages: no inspection, and so no fee, offers or test drives through us. */
export const isAutarkoAd = (ad: { adDetailsData?: { showInspection?: unknown } }) =>
  !isYes(ad.adDetailsData?.showInspection);

export function addCarListToLocalStorage(ads: readonly unknown[]) {
  storage
    .setItems(AppConstants.CAR_ADS_LIST, ads)
    .catch((error) => logData('Could not store the ads', error));
}

/** In whole percent. A step that is already verified is not part of the way. */
export function getPrePublishingProgress(
  step: number,
  serviceHistoryVerified?: boolean,
  serviceContractVerified?: boolean,
  warrantyVerified?: boolean,
) {
  if (![1, 2, 3, 4, 5, 6].includes(step)) return 0;
  const skippedBefore = [serviceHistoryVerified, serviceContractVerified].filter(Boolean).length;
  const total = STEPS_OF_EVERY_AD + (2 - skippedBefore) + (warrantyVerified ? 0 : 1);
  const done = step <= 3 ? step : step - skippedBefore;
  return Math.trunc((done / total) * 100);
}

export function makeUploadedImagesArray(photos: readonly ServerPhoto[]): UploadedImage[] {
  return photos.map(({ url, id, approved }) => ({
    path: url,
    name: url,
    uploaded: true,
    error: '',
    imageId: id,
    approved,
  }));
}
