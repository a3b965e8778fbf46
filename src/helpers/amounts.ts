import { FirebaseManager } from '@/config/firebase-manager';
import { getLanguageModePostFix, type Language } from '@/config/language';
import { translate } from '@/config/translate';
import { formatNumber, toBoolien } from './numbers';
import { fillTokens } from './text';
import { getCurrency } from './units';

// Whatever a screen says of money or distance is written here. The language is that of the text
// around it: the app's, unless a page that is English in both gives its own.

type Amount = number | string | null | undefined;

/** In thousands. One that is open and begins beyond its end has only the beginning. */
type Range = { from: number | string; to: number | string; isOpen?: boolean };

/** How English writes a range: "25k-50k", in a sentence "25k - 50k", and for instalments "0.5-3k/mo". */
type RangeStyle = 'plain' | 'sentence' | 'monthly';

export const NO_BREAK_SPACE = '\u00a0';
const RIGHT_TO_LEFT = '\u200f';

const isArabic = (language = getLanguageModePostFix()) => language === 'ar';

const join = (...words: string[]) => words.filter(Boolean).join(NO_BREAK_SPACE);

/** Amount and currency in the order in which they are read. */
export function inReadingOrder<Part>(amount: Part, currency: Part, language?: Language) {
  return isArabic(language) ? ([amount, currency] as const) : ([currency, amount] as const);
}

const priceOf = (amount: string, language?: Language) =>
  join(...inReadingOrder(amount, translate(getCurrency(), null, language), language));

/** "AED 45,000", «45,000 درهم». What is not a plain number, such as "45,000+", stands as given. */
export const formatPrice = (amount: Amount, language?: Language) =>
  priceOf(String(formatNumber(amount)), language);

export const isVatOn = () => toBoolien(FirebaseManager.sharedInstance.remoteConfig.vat_enable);

/** "AED 1,000 + VAT", "2% + VAT"; without the addition where there is no VAT. */
export function beforeVat(text: string, language?: Language) {
  if (!isVatOn()) return text;
  return `${text} + ${translate('vat', null, language).replace(/^[\s+]+/, '')}`;
}

const thousandsOf = (figures: number | string, language?: Language) =>
  isArabic(language) ? join(String(figures), 'ألف') : `${figures}k`;

/** "AED 23.5k", «23.5 ألف درهم» */
export const formatThousands = (thousands: number | string, language?: Language) =>
  priceOf(thousandsOf(thousands, language), language);

// In Arabic the hyphen needs its blanks, or the two figures change sides.
function rangeOf({ from, to, isOpen }: Range, style: RangeStyle = 'plain') {
  const plus = isOpen ? '+' : '';
  if (isOpen && Number(from) > Number(to)) return isArabic() ? thousandsOf(`${from}+`) : `${from}k+`;
  if (isArabic()) return thousandsOf(`${from} - ${to}${plus}`);
  if (style === 'monthly') return `${from}-${to}k${plus}`;
  return [`${from}k`, `${to}k${plus}`].join(style === 'sentence' ? ' - ' : '-');
}

/** "AED 0k-300k+", «0 - 300+ ألف درهم» */
export function formatPriceRange(range: Range, style?: RangeStyle) {
  const price = priceOf(rangeOf(range, style));
  if (style !== 'monthly') return price;
  return isArabic() ? `${price} / ${translate('month_label')}` : `${price}/mo`;
}

/** "25,300 km", «25,300 كم» */
export const formatDistance = (distance: Amount, unit = '') => join(String(formatNumber(distance)), unit);

/** "10k-200k+ km", «10 - 200+ ألف كم» */
export const formatDistanceRange = (range: Range, unit: string) => join(rangeOf(range), unit);

/** "2018-2026". Figures alone have no direction, so that in Arabic a mark gives them one. */
export const formatYearRange = (from: number, to: number) =>
  isArabic() ? `${RIGHT_TO_LEFT}${from} - ${to}` : `${from}-${to}`;

// The backend's wordings name the currency in all these ways.
const CURRENCY = '(?:<(?:currency|currency_check|yy)>|\\{\\{currency\\}\\})';
const TOKEN = '(?:<[\\w-]+>|\\{\\{\\w+\\}\\})';
const PRICE = new RegExp(`${CURRENCY} (${TOKEN})|(${TOKEN}) ${CURRENCY}`, 'g');

/** A text with its amounts filled in, each with the currency on the side where it belongs. */
export function translateWithAmounts(
  key: string,
  amounts: Record<string, Amount>,
  write: (amount: Amount) => string = formatPrice,
) {
  const text = translate(key).replace(PRICE, (price, after?: string, before?: string) => {
    const name = (after ?? before ?? '').replace(/[<>{}]/g, '');
    return Object.hasOwn(amounts, name) ? write(amounts[name]) : price;
  });
  const figures = Object.entries(amounts).map(([name, amount]) => [name, formatNumber(amount)]);
  const currency = translate(getCurrency());
  return fillTokens(text, {
    currency,
    currency_check: currency,
    yy: currency,
    ...Object.fromEntries(figures),
  });
}
