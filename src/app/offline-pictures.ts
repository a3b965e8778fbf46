import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { fetchAhead } from '@/platform/views/own-pictures';

/** What a user who has seen only the list may be shown after the connection is lost. */
export function preloadOfflinePictures() {
  fetchAhead([
    AppImages.NOT_LOADED,
    AppIcons.IC_HEART_FILLED,
    AppIcons.IC_WHITE_BACK_ARROW,
    AppIcons.IC_BACK_WHITE_ARROW,
    AppIcons.BACK_ICON,
    AppIcons.WHITE_ARROW_LEFT_ICON,
    AppIcons.IC_GALLERY_COUNT,
    AppIcons.MILEAGE_ICON,
    AppIcons.IC_ID,
    AppIcons.HOME_ACTIVE_TAB_BAR_ICON,
    AppIcons.SEARCH_TAB_ICON,
    AppIcons.SELL_ACTIVE_TAB_ICON,
    AppIcons.NOTIFICATION_TAB_ACTIVE_ICON,
    AppIcons.NOTIFICATION_ACTIVE_TAB_RED_ICON,
  ]);
}
