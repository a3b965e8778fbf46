import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { settings } from '@/platform/settings';

const DIRHAM = 'filter_label_9';
const RIYAL = 'filter_label_sar';

/** The text key of the currency. A server that words the first key itself means it for either edition. */
export function getCurrency(
  source: Pick<TranslationManager, 'translations'> = TranslationManager.sharedInstance,
) {
  return source.translations?.[DIRHAM] || settings.region === 'uae' ? DIRHAM : RIYAL;
}

/** "AED" or "SAR", for the texts that are English in both languages. */
export const englishCurrency = () => translate(getCurrency(), null, 'en');

export function currencyBasedOnCountry(region: string | undefined) {
  if (region === 'ksa') return RIYAL;
  return region === 'uae' ? DIRHAM : undefined;
}

/** Whether a counted thing is named in the singular. In Arabic only 3 to 10 take the plural. */
export const isSingular = (count: number) => (isRTL() ? count < 3 || count > 10 : count === 1);

/** The distance unit for a listing's `GCCspecs`: American cars, the number 0, count in miles. */
export function getMilesShortForm(specs: unknown) {
  return translate(specs === 0 ? 'mi' : 'km_tag').toLowerCase();
}
