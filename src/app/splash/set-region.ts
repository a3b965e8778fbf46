/*
 * Settles the app's language and writing direction, then names the view that follows the splash.
 * The stored language flag decides both the language and whether this is a first start.
 * Translations, store and RTL_VIEW are set before any branch that may restart the app. An
 * undefined result means a restart was asked for, and chooseView keeps the splash for it.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import type { Language } from '@/config/language';
import { setI18nConfig } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { logData } from '@/helpers/debug-helpers';
import { isIOS } from '@/helpers/system';
import { layoutDirection } from '@/platform/device/layout-direction';
import { restartApp } from '@/platform/device/restart';
import { NONE, storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { AppTrackingTransparencyManager } from '@/prompts/tracking/app-tracking-transparency-manager';
import { setAppRegion } from '@/store/actions/app';
import { StateStore } from '@/store/state-store';
import { restartInDirectionOf } from './layout-direction';
import type { SplashState } from './rules';

const { LANGUAGE_FLAG, RTL_FIRST_TIME, RTL_VIEW } = AppConstants;

/** Applies the language and says what follows the splash: nothing when the app restarts instead. */
export async function setRegion(): Promise<SplashState['next']> {
  const stored = await storage.get(LANGUAGE_FLAG);
  const isFirstStart = stored === NONE;
  // A stored 'ar' gives Arabic; nothing stored gives Arabic in the KSA edition and English
  // elsewhere; any other stored value gives English.
  const language: Language = stored === 'ar' || (isFirstStart && isKSA()) ? 'ar' : 'en';

  TranslationManager.sharedInstance.updateAppLanguage(language);
  setI18nConfig(settings.region, language);
  StateStore.dispatch(setAppRegion(settings.region, layoutDirection.isRTL));
  // A failed write is only logged, so it cannot stop the start.
  await storage.set(RTL_VIEW, language === 'ar' ? '1' : '0').catch((error) => logData('RTL_VIEW', error));

  if (isFirstStart) layoutDirection.forceRTL(language === 'ar');
  if (isKSA() && (await checkForRTL())) return undefined;

  if (isFirstStart) {
    const canChoose = FirebaseManager.sharedInstance.remoteConfig.enable_language_switch !== '0';
    // The flag stays unset on this path, so a start broken off before a language is stored counts
    // as a first start again. That is also how the KSA edition reaches the choice after its one
    // restart.
    if (isKSA() || canChoose) return 'language-choice';
    await storage.set(LANGUAGE_FLAG, language);
  }
  if (await restartInDirectionOf(language)) return undefined;
  return (await checkAppTransparencyPermission()) ? 'tracking-intro' : 'app';
}

/** A forced direction shows only after a restart, so the KSA edition restarts once: true when it does. */
async function checkForRTL() {
  if ((await storage.get(RTL_FIRST_TIME)) !== NONE) return false;
  // Stored before the restart: otherwise the next start would find NONE again and restart without
  // end.
  await storage.set(RTL_FIRST_TIME, '1');
  restartApp();
  return true;
}

const checkAppTransparencyPermission = async () =>
  isIOS() && AppTrackingTransparencyManager.sharedInstance.checkIfTrackingTransparencyPermissionRequired();
