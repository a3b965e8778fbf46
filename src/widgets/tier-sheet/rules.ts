/*
 * Finds the address of a sheet's picture and reckons the height that a sheet needs for its
 * content.
 */
import { getLanguageModePostFix, isRTL } from '@/config/language';
import type { TierSheetImages } from '@/config/remote-config';
import { isKSA } from '@/constants/edition';
import { calculateTotalNumberOfLines } from '@/helpers/layout';
import { isAndroid } from '@/helpers/system';
import { settings } from '@/platform/settings';

const HEADER_HEIGHT = 55;
const DEALER_TEXT_HEIGHT = 70;

export function getSheetPictureUrl(images: TierSheetImages | '' | undefined, picture: keyof TierSheetImages) {
  // A missing configuration, picture or language all end the same way, as null.
  const path = images ? images[picture]?.[getLanguageModePostFix()] : '';
  return path ? `${settings.APP_API_URL}${path}` : null;
}

/** The KSA edition's picture of all tiers speaks for itself. */
export const isPictureOnly = (title: string) => isKSA() && title === 'ad_type_info_title';

type SheetContent = { title: string; description: string; isDealer: boolean; pictureHeight: number };

/** Without the bottom inset. */
export function getSheetHeight({ title, description, isDealer, pictureHeight }: SheetContent) {
  const frame = pictureHeight + HEADER_HEIGHT;
  // The description is not counted here, even if one is passed, because such a sheet does not show
  // it.
  if (isPictureOnly(title)) return frame + 15;
  const lines = description ? calculateTotalNumberOfLines(description) : 0;
  // The dealer's text counts as a fixed 70, whether or not logos are shown.
  return frame + 30 + lines * getLineAllowance() + (isDealer ? DEALER_TEXT_HEIGHT : 0);
}

function getLineAllowance() {
  // Comes first, so right-to-left text gets 25 a line on both platforms.
  if (isRTL()) return 25;
  return isAndroid() ? 18 : 17;
}
