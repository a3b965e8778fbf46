import { layoutDirection } from '@/platform/device/layout-direction';
import { settings } from '@/platform/settings';

export type Language = 'en' | 'ar';
export type ServerTranslations = Record<string, Partial<Record<Language, string>>>;

let instance: TranslationManager | undefined;

/** Holds the app language and the texts that the backend delivers. */
export class TranslationManager {
  static get sharedInstance() {
    instance ??= new TranslationManager();
    return instance;
  }

  private constructor() {}

  translations: ServerTranslations | undefined = {};

  /** Styles are made at import, before the start-up has read the stored language; the layout knows it. */
  appLanguage: Language = layoutDirection.isRTL ? 'ar' : 'en';

  selectedLanguage: { languageId: string | number; languageName: string } = {
    languageId: -1,
    languageName: '',
  };

  private readonly listeners = new Set<() => void>();

  /** The listener hears of every change of the server's texts. Returns the way to stop. */
  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  initializeTranslations(translations?: ServerTranslations) {
    this.translations = translations;
    for (const listener of this.listeners) listener();
  }

  /** Every car's record brings the same texts again, and that must not redraw the whole app. */
  updateObject(translations?: ServerTranslations | null) {
    const held = this.translations;
    const bringsNews = Object.entries(translations ?? {}).some(
      ([key, texts]) => !held?.[key] || held[key].en !== texts?.en || held[key].ar !== texts?.ar,
    );
    if (bringsNews) this.initializeTranslations({ ...held, ...translations });
  }

  /** "none", the storage's word for nothing, leaves the choice to the build. */
  updateAppLanguage(language: Language | 'none') {
    const buildLanguage = settings.RTL === 'true' ? 'ar' : 'en';
    this.appLanguage = language === 'none' ? buildLanguage : language;
  }

  setSelectedLanguage(languageId: string | number, languageName: string) {
    this.selectedLanguage = { languageId, languageName };
  }
}
