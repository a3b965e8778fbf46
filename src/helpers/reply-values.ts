// The backend writes a value now as a number, now as its digits, and nothing as "", null or [].
// Each operation reads its reply with these, so that the rest of the app meets one form of it.

export type Reader<Value> = (value: unknown) => Value;

/** For what is simply true or false: a count of 2 is a yes, "0" and an empty list are none. */
export const isYes = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : !/^(0|false|)$/i.test(String(value ?? '').trim());

/** Whatever is no list is an empty one. */
export const toList = <Entry = unknown>(value: unknown): Entry[] => (Array.isArray(value) ? value : []);

/** A missing record may arrive as an empty list. */
export const toRecord = <Item extends object = Record<string, unknown>>(value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Item) : undefined;

/** Reads "45,000", too. */
export function toNumber(value: unknown): number | undefined {
  const digits = String(typeof value === 'boolean' ? Number(value) : (value ?? '')).replaceAll(',', '');
  return digits.trim() === '' || Number.isNaN(Number(digits)) ? undefined : Number(digits);
}

export const toCount = (value: unknown) => toNumber(value) ?? 0;

export const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Digits make a number, so that two replies name the same thing alike. */
export const toId = (value: unknown) => (/^\d{1,15}$/.test(String(value)) ? Number(value) : toText(value));

/** Reads the named members. The others stay as they came, and what is missing stays missing. */
export const recordOf =
  <Item extends object>(readers: { [Name in keyof Item]?: Reader<Item[Name]> }): Reader<Item | undefined> =>
  (value) => {
    const record = toRecord(value);
    if (!record) return undefined;
    const named = Object.entries<Reader<unknown> | undefined>(readers);
    const read = named.map(([name, reader]) => [name, reader?.(record[name])]);
    return { ...record, ...Object.fromEntries(read.filter(([name]) => record[String(name)] !== undefined)) };
  };

/** Leaves out the entries that are no records. */
export const listOf =
  <Item extends object>(reader: Reader<Item | undefined>): Reader<Item[]> =>
  (value) =>
    toList(value).flatMap((entry) => reader(entry) ?? []);

/** Reads every member alike. */
export const mapOf =
  <Member>(reader: Reader<Member>): Reader<Record<string, Member> | undefined> =>
  (value) => {
    const members = toRecord(value);
    return members && Object.fromEntries(Object.entries(members).map(([key, each]) => [key, reader(each)]));
  };
