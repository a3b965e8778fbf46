import { isRTL } from '@/config/language';

const LONGEST_WHOLE_NAME = 7;

/** "eDIT" gives "Edit". To keep the rest as it is, take `makeTitleCase`. */
export function capitalizeFirstLetter(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

export function makeTitleCase(text?: string | null) {
  return text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
}

/** Capitalises the Latin words and leaves all others alone. */
export function toTitleCase(text: string) {
  return text.replace(/\S+/g, (word) => (/^\w/.test(word) ? capitalizeFirstLetter(word) : word));
}

export function titleCase(text?: string | null) {
  return (text ?? '').split(' ').map(capitalizeFirstLetter).join(' ');
}

/** "UPDATE AND GET BADGE" gives "Update and get badge". */
export const camelize = capitalizeFirstLetter;

/** A first name short enough for a header. */
export function nameGenerator(name?: string | null) {
  const [first = ''] = (name ?? '').split(' ');
  return first.length <= LONGEST_WHOLE_NAME ? first : `${first.slice(0, LONGEST_WHOLE_NAME + 1)}...`;
}

export function checkIfStringContainsHyphen(text: string) {
  return text.includes('-') && !/[\n\r\u2028\u2029]/.test(text);
}

export function replaceWebTags(text?: string | null) {
  return text ? text.replace(/<\/?p[^>]*>/g, '') : undefined;
}

/** Fills a text's `<name>` and `{{name}}` tokens; one without a value stays. */
export function fillTokens(text: string, values: Record<string, string | number>) {
  return text.replace(/<([\w-]+)>|\{\{(\w+)\}\}/g, (token, angled?: string, braced?: string) =>
    String(values[angled ?? braced ?? ''] ?? token),
  );
}

/** Texts mark a line break with "<br>". */
export const breakLines = (text: string | undefined, lineBreak = '\n') =>
  (text ?? '').replaceAll('<br>', lineBreak);

/** "Great", «ممتاز» */
export const quoted = (text: string) => (isRTL() ? `«${text}»` : `"${text}"`);

/** "Mirdif, Dubai" with the comma of the app language, for display alone. */
export const withOwnCommas = (text: string) => (isRTL() ? text.replaceAll(', ', '، ') : text);
