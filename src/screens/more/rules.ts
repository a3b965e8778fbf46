/*
 * Holds the content of the More menu and the text rules of its footer, free of any markup. MENU is
 * the source for both the rows and the MoreMenuItem type, so the ids used by the handlers and by
 * SWITCHES are checked against it. The line builders read language and platform at call time and
 * return finished strings.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import type { ImageAsset } from '@/constants/image-asset';
import { isIOS } from '@/helpers/system';
import { device } from '@/platform/device/device';

/**
 * Array order is the order on screen. The const assertion keeps the ids as literals, and satisfies
 * still checks labels and icons.
 */
const MENU = [
  { id: 'sell', label: 'sell_car_label', icon: AppIcons.MS_SELL_CAR },
  { id: 'seller_portal', label: 'sell_portal', icon: AppIcons.SELLER_LOGIN_ICON },
  { id: 'carValuator', label: 'carvaluator_button_one', icon: AppIcons.MS_VALUE_MY_CAR },
  { id: 'blog', label: 'blog_label', icon: AppIcons.MS_BLOG_CAR_TALK },
  { id: 'inviteFriends', label: 'invite_friends_label', icon: AppIcons.MS_INVITE_FRIENDS },
  { id: 'feedback', label: 'give_feedback_label', icon: AppIcons.MS_GIVE_FEEDBACK },
  { id: 'contactUs', label: 'contact_us_label', icon: AppIcons.MS_CONTACT_US },
  { id: 'languageSwitch', label: 'label_language', icon: AppIcons.MS_LANGUAGE_CHANGE },
] as const satisfies { id: string; label: TranslationKey; icon: ImageAsset }[];

export type MoreMenuItem = (typeof MENU)[number];

const SWITCHES: Partial<Record<MoreMenuItem['id'], string>> = {
  blog: 'enable_blog_car_talk',
  languageSwitch: 'enable_language_switch',
};

export const menuFor = (isSeller: boolean) => MENU.filter(({ id }) => isSeller || id !== 'seller_portal');

/** The switch of the configuration that shows the row. */
export const slugOf = ({ id }: MoreMenuItem) => SWITCHES[id] ?? 'shown';

/** Keeps the groups of a number in their order inside an Arabic line. */
const isolated = (number: string) => `\u2066${number}\u2069`;

/** "800 123 (9 - 19, Sat - Sun)". */
export function supportLine() {
  const config = FirebaseManager.sharedInstance;
  const number = config.getRovendixGenerictNumber() ?? '';
  // The defaults cover only undefined, so a start time of 0 stays 0.
  const { detail_two_button_start_time: start = 9, detail_two_button_end_time: end = 19 } =
    config.remoteConfig;
  const days = `${translate('saturday_short')} - ${translate('sunday_short')}`;
  if (!isRTL()) return `${number} (${start} - ${end}, ${days})`;

  const hours = `(${start} - ${end}، ${days})`;
  // With 800 123 and the default hours, iOS puts the number first in the string and other
  // platforms put the hours first; in both the number stays isolated.
  return isIOS() ? `${isolated(number)} ${hours}` : `${hours} ${isolated(number)}`;
}

export function versionLine() {
  const bundle = isIOS() ? AppConstants.CODE_PUSH_IOS_VERSION : AppConstants.CODE_PUSH_ANDROID_VERSION;
  // App version 5.1 and bundle 7 read '5.1-7', or '7-5.1' in a right-to-left language.
  const parts = isRTL() ? [bundle, device.appVersion] : [device.appVersion, bundle];
  return `${translate('app_version_label')} ${parts.join('-')}`;
}

/**
 * Using || rather than ?? makes an empty configured address fall back to the constant too.
 */
export const supportAddress = () =>
  FirebaseManager.sharedInstance.remoteConfig.emails?.contact_us || AppConstants.CONTACT_US_EMAIL;
