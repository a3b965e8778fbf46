/*
 * Holds the language choice and carries it out. `confirm` either goes back or stores a series of
 * flags, reports the choice, sets the layout direction and restarts the app. The steps are awaited
 * one by one, and the restart comes last because the new language is read from storage.
 */
import { useEffect, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { getLanguageModePostFix, type Language } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { recordLinksUntilRestart } from '@/links/launch-link';
import { noteChosenLanguage } from '@/network/language-report';
import { layoutDirection } from '@/platform/device/layout-direction';
import { restartApp } from '@/platform/device/restart';
import { storage } from '@/platform/device/storage';
import { LANGUAGES, languageSelectedEvent, otherLanguage } from './rules';

type Options = {
  /** Missing at the first start, where there is nothing to go back to. */
  goBack?: () => void;
  isFromMore: boolean;
};

type SelectedEvent = ReturnType<typeof languageSelectedEvent>;

export function useLanguageSwitcher({ goBack, isFromMore }: Options) {
  // No `goBack` means the first start, when there is no previous language.
  const previous = goBack && getLanguageModePostFix();
  // With two languages, a visitor most likely wants the other: 'en' preselects 'ar'. At the first
  // start nothing is selected.
  const [selected, setLanguageStates] = useState(previous && otherLanguage(previous));
  const [isBusy, setBusy] = useState(false);

  useEffect(() => {
    // Whatever this returns becomes the effect's cleanup, so leaving the screen runs it.
    if (!previous) return recordLinksUntilRestart();
  }, [previous]);

  async function confirm() {
    // Confirming the current language stores nothing, logs nothing and does not restart.
    if (!selected || selected === previous) return goBack?.();
    setBusy(true);
    try {
      if (previous) await storage.set(AppConstants.LANGUAGE_CHANGED_FROM_MORE_SCREEN, 'true');
      await changeLanguage(selected, languageSelectedEvent(previous, selected, isFromMore));
    } catch (error) {
      logData('The language could not be stored', error);
      // Only a failure clears the busy state. After success the button stays busy until the
      // restart.
      setBusy(false);
    }
  }

  return { selected, setLanguageStates, isBusy, confirm };
}

async function changeLanguage(language: Language, event: SelectedEvent) {
  await storage.set(AppConstants.SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC, 'true');
  await noteChosenLanguage(LANGUAGES[language].id);
  await onChangeCallBack(language, event);
}

function triggerEvents(language: Language, event: SelectedEvent) {
  const analytics = AnalyticsManager.sharedInstance;
  // `JSON.stringify` puts quotes around the value, so the property is "ar" with its quotes, unlike
  // the stored flag.
  analytics.setFirebaseUserProperty('language', JSON.stringify(language));
  analytics.logFirebaseEvent(AnalyticsEventNames.LANGUAGE_SELECTED, event);
}

/**
 * A failed write throws before the direction is changed or the app restarted, and `confirm`
 * catches it. The events have been logged by then, so a second try logs them again.
 */
async function onChangeCallBack(language: Language, event: SelectedEvent) {
  triggerEvents(language, event);
  await storage.set(AppConstants.LANGUAGE_FLAG, language);
  await storage.set(AppConstants.LANGUAGE_CHANGED, 'true');
  layoutDirection.forceRTL(language === 'ar');
  await restartApp();
}
