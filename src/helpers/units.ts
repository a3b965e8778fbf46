import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { settings } from '@/platform/settings';
import { formatNumber } from './numbers';
import { fillTokens } from './text';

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

/** "AED 45,000"; in Arabic the currency follows the amount. */
export function formatPrice(amount: number | string | null | undefined) {
  const currency = translate(getCurrency());
  return isRTL() ? `${formatNumber(amount)} ${currency}` : `${currency} ${formatNumber(amount)}`;
}

/** A text with its `<currency>` and its amounts filled in; their order is the translation's. */
export function translateWithAmounts(key: string, amounts: Record<string, number | string | undefined>) {
  const figures = Object.entries(amounts).map(([name, amount]) => [name, formatNumber(amount)]);
  return fillTokens(translate(key), { currency: translate(getCurrency()), ...Object.fromEntries(figures) });
}

/** Whether a counted thing is named in the singular. In Arabic only 3 to 10 take the plural. */
export const isSingular = (count: number) => (isRTL() ? count < 3 || count > 10 : count === 1);

/** The distance unit for a listing's `GCCspecs`: American cars, the number 0, count in miles. */
export function getMilesShortForm(specs: unknown) {
  return translate(specs === 0 ? 'mi' : 'km_tag').toLowerCase();
}
