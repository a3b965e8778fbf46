export type Language = 'en' | 'ar';

/** One text in both languages. */
export type Wording = Record<Language, string>;

export const wording = (en: string, ar: string): Wording => ({ en, ar });

export const inBoth = (say: (language: Language) => string) => wording(say('en'), say('ar'));

const thousands = new Intl.NumberFormat('en-US');

export const withCommas = (amount: number) => thousands.format(amount);

/** Keeps a figure and its unit on one line. */
export const NO_BREAK_SPACE = '\u00a0';

const date = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: '2-digit',
  year: 'numeric',
  timeZone: 'UTC',
});

/** "Mar 05, 2026", in English whatever the language: the app parses it. */
export const shortDate = (time: number) => date.format(time);

const longDates = {
  en: new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' }),
  ar: new Intl.DateTimeFormat('ar-u-nu-latn', { dateStyle: 'long', timeZone: 'UTC' }),
};

/** "5 March 2026", for reading. */
export const longDate = (time: number, language: Language) => longDates[language].format(time);

const currencies = { uae: wording('AED', 'درهم'), ksa: wording('SAR', 'ريال') };

/** "AED 45,000", in one piece; in Arabic the currency follows the amount. */
export function moneyOf(amount: number, region: keyof typeof currencies): Wording {
  const { en, ar } = currencies[region];
  return wording(
    [en, withCommas(amount)].join(NO_BREAK_SPACE),
    [withCommas(amount), ar].join(NO_BREAK_SPACE),
  );
}

export const flag = (on: unknown): 0 | 1 => (on ? 1 : 0);

export const textFlag = (on: unknown): '0' | '1' => (on ? '1' : '0');

export const slug = (name: string) => name.toLowerCase().replaceAll(' ', '-');
