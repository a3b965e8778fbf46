/*
 * Runs the gallery as a root component of its own, with language, translations and region set up
 * from the layout direction and the settings.
 */
import { registerRootComponent } from 'expo';
import { FirebaseManager } from '@/config/firebase-manager';
import { setI18nConfig } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { layoutDirection } from '@/platform/device/layout-direction';
import { settings } from '@/platform/settings';
import { setAppRegion } from '@/store/actions/app';
import { StateStore } from '@/store/state-store';
import { Gallery } from './gallery';

// What the splash would have settled.
const language = layoutDirection.isRTL ? 'ar' : 'en';
TranslationManager.sharedInstance.updateAppLanguage(language);
setI18nConfig(settings.region, language);
FirebaseManager.sharedInstance.updateObjectWithLocal();
StateStore.dispatch(setAppRegion(settings.region, layoutDirection.isRTL));

// Comes last, so that the first render already finds the language and region in place.
registerRootComponent(Gallery);
