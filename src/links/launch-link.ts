import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { incomingLinks } from '@/platform/device/other-apps/incoming-links';
import { NONE, storage } from '@/platform/device/storage';

const { LANGUAGE_CHANGED_FROM_MORE_SCREEN, LANGUAGE_SWITCH_DEEPLINK_URL } = AppConstants;

const SHORTEST_LINK = 3;

function getLaunchURL() {
  return incomingLinks.getLaunchURL().catch((error) => {
    logData('url exception', error);
    return null;
  });
}

/** Keeps the newest link over the restart that the first choice of a language brings. Returns the way to stop. */
export function recordLinksUntilRestart() {
  function record(url: string | null) {
    const isLink = url !== null && url.length >= SHORTEST_LINK;
    if (isLink) storage.set(LANGUAGE_SWITCH_DEEPLINK_URL, url);
  }
  storage.remove(LANGUAGE_SWITCH_DEEPLINK_URL).then(getLaunchURL).then(record);
  return incomingLinks.onURL(record);
}

/** Whether this start follows a change of language. True only until the launch link has been taken. */
export const isRestartForLanguage = async () =>
  (await storage.get(LANGUAGE_CHANGED_FROM_MORE_SCREEN)) === 'true';

/** The link that this start is to follow, or "". A later start does not get it again. */
export async function takeLaunchLink() {
  const isRestart = await isRestartForLanguage();
  const [recorded] = await storage.multiGet([LANGUAGE_SWITCH_DEEPLINK_URL]);
  const url = recorded ?? (await getLaunchURL()) ?? '';
  incomingLinks.forgetLaunchURL();
  if (recorded) await storage.remove(LANGUAGE_SWITCH_DEEPLINK_URL);
  if (!isRestart) return url;

  // The restart for another language reports the link of the first start once more.
  await storage.set(LANGUAGE_CHANGED_FROM_MORE_SCREEN, NONE);
  return '';
}
