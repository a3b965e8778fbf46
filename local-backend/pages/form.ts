/*
 * Turns descriptions of fields into HTML inputs and typed values at once. A page hands `readForm`
 * a record of `Field`s; each one's `read` parses and checks the text, and `inputOf` draws the
 * input with that text still in it. The page acts when `values` is there and otherwise shows
 * `inputs` again through `formOf`. First view and correction thus take the same path.
 */
import { html, raw } from 'hono/html';
import { z } from 'zod';
import { phonePrefixes } from '../market/places.ts';
import type { Markup } from './layout.ts';
import type { Visit } from './visit.ts';

export type Field<Value> = {
  label: string;
  /** What the field is told when `read` gives nothing. */
  problem: string;
  /**
   * Parses and checks in one go. `undefined` alone means failure, so a value of 0 or an empty
   * string would count as read.
   */
  read(text: string): Value | undefined;
  initial?: string | number;
  hint?: string;
  /** The input's own attributes; never anything that a visitor wrote. */
  attributes?: string;
  before?: string;
  /**
   * When present, the field is drawn as a select, and `attributes` is not used.
   */
  options?: [value: string | number, label: string | number][];
};

/**
 * Gives each field's name the type that its `read` yields: `{ card: Field<string> }` becomes `{
 * card: string }`.
 */
type Values<Fields> = { [Name in keyof Fields]: Fields[Name] extends Field<infer Value> ? Value : never };

/**
 * Arabic-Indic digits run from U+0660 to U+0669, so the low four bits are the digit itself: '٥' is
 * U+0665 and gives 5. Separators go too, so '77,000' becomes '77000'.
 */
export const digitsOf = (text: string) =>
  text.replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) & 0xf)).replace(/[\s,+-]/g, '');

/** The fields as the visitor left them, and their values once all of them can be read. */
export function readForm<Fields extends Record<string, Field<unknown>>>(
  visit: Visit,
  fields: Fields,
  isSent = visit.isSent,
) {
  const entries = Object.entries(fields).map(([name, field]) => {
    // A sent form shows what was sent, even if it is wrong; `initial` counts only before that. A
    // caller can pass `isSent` as false to show a fresh form in answer to a post.
    const text = isSent ? visit.sent(name) : String(field.initial ?? '');
    const value = field.read(text);
    return { name, value, input: inputOf(name, field, text, isSent && value === undefined) };
  });
  const isComplete = isSent && entries.every(({ value }) => value !== undefined);
  // The cast holds only when `isComplete` is true, which is why the values are withheld below in
  // any other case.
  const values = Object.fromEntries(entries.map(({ name, value }) => [name, value])) as Values<Fields>;

  // The status is 422 for each sent form, a complete one too. A page that answers a complete form
  // without redirecting has to choose its own status.
  return {
    values: isComplete ? values : undefined,
    inputs: entries.map(({ input }) => input),
    status: isSent ? (422 as const) : (200 as const),
  };
}

function inputOf(name: string, field: Field<unknown>, text: string, isWrong: boolean) {
  // A field with its own `attributes` replaces the default, so it must name `required` itself if
  // it wants it.
  const { label, problem, hint, attributes = 'required', before, options } = field;
  const note = isWrong ? problem : hint;
  const shared = html`id="${name}" name="${name}" aria-invalid="${String(isWrong)}" aria-describedby="${name}-note"`;
  // Compared as text, because a sent choice arrives as a string while a key may be a number.
  const choices = options?.map(
    ([value, shown]) =>
      html`<option value="${value}" ${String(value) === text && 'selected'}>${shown}</option>`,
  );
  const input = choices
    ? html`<select ${shared}>${choices}</select>`
    : html`<input ${shared} value="${text}" ${raw(attributes)} />`;

  return html`<div class="field">
    <label for="${name}">${label}</label>
    ${before ? html`<div class="joined" dir="ltr"><span>${before}</span>${input}</div>` : input}
    <small id="${name}-note" ${isWrong && raw('role="alert"')}>${note}</small>
  </div>`;
}

export const problemLine = (text: string) => html`<p class="problem" role="alert">${text}</p>`;

/**
 * Has no action, so the browser posts to the page's own address with its query, and an ad's id and
 * token come along. A `false` among the inputs is left out.
 */
export const formOf = (inputs: (Markup | false)[], button: string) =>
  html`<form method="post">${inputs}<button>${button}</button></form>`;

export const textField = (label: string, problem: string, initial?: string): Field<string> => ({
  label,
  problem,
  initial,
  attributes: 'required maxlength="80"',
  // Takes 2 to 80 characters. The `maxlength` above only helps in the browser; this check decides.
  read: (text) => (text.length > 1 && text.length <= 80 ? text : undefined),
});

export const nameField = ({ say }: Visit, initial?: string) =>
  textField(say('Full name', 'الاسم الكامل'), say('Enter your name', 'أدخل اسمك'), initial);

export const emailField = ({ say }: Visit, initial?: string): Field<string> => ({
  label: say('Email', 'البريد الإلكتروني'),
  problem: say('Enter a valid email address', 'أدخل بريدًا إلكترونيًا صحيحًا'),
  initial,
  attributes: 'required type="email" autocomplete="email" dir="ltr"',
  // `data` is undefined when parsing fails, which is just what `read` has to return.
  read: (text) => z.email().safeParse(text).data,
});

/** Its value has the country's code. */
export function phoneField({ say, region }: Visit, initial?: string): Field<string> {
  const prefix = phonePrefixes[region];
  // Country code and leading zero are both optional, and the group catches the nine digits from
  // the 5 on. With the prefix 971, '٠٥٠ 123 4567' is cleaned to '0501234567', caught as
  // '501234567' and returned as '971501234567'. `initial` goes the other way, from a stored number
  // to the nine digits.
  const mobile = new RegExp(`^(?:${prefix})?0?(5\\d{8})$`);
  return {
    label: say('Mobile number', 'رقم الجوال'),
    problem: say('Enter nine digits that begin with 5', 'أدخل تسعة أرقام تبدأ بالرقم 5'),
    initial: mobile.exec(initial ?? '')?.[1],
    before: `+${prefix}`,
    attributes: 'required type="tel" autocomplete="tel-national" placeholder="5X XXX XXXX"',
    read(text) {
      const number = mobile.exec(digitsOf(text))?.[1];
      return number && prefix + number;
    },
  };
}

export function numberField(
  { say }: Visit,
  label: string,
  [least, most]: [number, number],
  initial?: number,
): Field<number> {
  return {
    label,
    problem: say(`Enter a number from ${least} to ${most}`, `أدخل رقمًا من ${least} إلى ${most}`),
    initial,
    attributes: 'required inputmode="numeric"',
    read(text) {
      // The pattern keeps an empty text from turning into 0. NaN fails both comparisons below, so
      // it ends as undefined; the two limits themselves are allowed.
      const number = /^\d+$/.test(digitsOf(text)) ? Number(digitsOf(text)) : Number.NaN;
      return number >= least && number <= most ? number : undefined;
    },
  };
}

export function choiceField<Value>(
  { say }: Visit,
  label: string,
  choices: { key: string | number; label: string | number; value: Value }[],
): Field<Value> {
  return {
    label,
    problem: say('Choose one from the list', 'اختر من القائمة'),
    options: choices.map((choice) => [choice.key, choice.label]),
    // Looks the key up among the choices, so a text that isn't on the list gives undefined. There
    // is no `initial`, so no option is marked at first and the browser shows the first one.
    read: (text) => choices.find(({ key }) => String(key) === text)?.value,
  };
}
