import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { isRefusal } from '@/helpers/request-checks';
import { NONE, storage } from '@/platform/device/storage';
import { updateLanguageOnServer } from './operations/start-up';
import { getFirebaseToken, setFirebaseToken } from './push-token';

const { UNREPORTED_LANGUAGE } = AppConstants;

/** The backend is told at the next start, and at each one after it until it has taken the language. */
export const noteChosenLanguage = (id: string) => storage.set(UNREPORTED_LANGUAGE, id);

/** Never fails. */
export async function reportChosenLanguage() {
  const id = await storage.get(UNREPORTED_LANGUAGE);
  if (id === NONE) return;
  try {
    if (!getFirebaseToken()) await setFirebaseToken();
    if (isRefusal(await updateLanguageOnServer(id))) throw new Error('The backend did not take the language');
    if ((await storage.get(UNREPORTED_LANGUAGE)) === id) await storage.remove(UNREPORTED_LANGUAGE);
  } catch (error) {
    logData('The language is reported at the next start', error);
  }
}
