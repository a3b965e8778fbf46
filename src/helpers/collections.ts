type AnyRecord = Record<string, unknown>;

const DISPLAY_ONLY_KEYS = ['currentCityTranslationKey'];

/** Compares as sets: neither order nor repetition counts. */
export function checkIfArrayOfStringAreEqual(first: readonly unknown[], second: readonly unknown[]) {
  const [one, other] = [new Set(first), new Set(second)];
  return one.size === other.size && first.every((value) => other.has(value));
}

/** Strict about values, blind to the order of lists. Null equals nothing, not even null. */
export function deepEqual(a: unknown, b: unknown, ignoredKeys: readonly string[] = []): boolean {
  if (!isObject(a) || !isObject(b)) return a !== null && a !== undefined && a === b;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && checkIfArrayOfStringAreEqual(a, b);
  }
  const [first, second] = [without(a, ignoredKeys), without(b, ignoredKeys)];
  const keys = Object.keys(first);
  return deepEqual(keys, Object.keys(second)) && keys.every((key) => deepEqual(first[key], second[key]));
}

/** Whether two searches ask for the same: 5 equals "5", lists have no order, flags do not count. */
export function objectComparisonHelper(
  first: object = {},
  second: object = {},
  ignoredInFirst: readonly string[] = DISPLAY_ONLY_KEYS,
  ignoredInSecond: readonly string[] = DISPLAY_ONLY_KEYS,
) {
  return isAlike(without(first, ignoredInFirst), without(second, ignoredInSecond));
}

export function moveElementToStart<Item>(index: number, items: readonly Item[]) {
  return [...items.filter((_, at) => at === index), ...items.filter((_, at) => at !== index)];
}

function isAlike(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: the backend returns as text what was saved as a number
  if (typeof a === 'string' || typeof a === 'number') return a == b;
  if (Array.isArray(a)) return Array.isArray(b) && a.length === b.length && areListsAlike(a, b);
  if (!isObject(a)) return true;
  const keys = Object.keys(a);
  return isObject(b) && keys.length === Object.keys(b).length && keys.every((key) => isAlike(a[key], b[key]));
}

function areListsAlike(a: unknown[], b: unknown[]) {
  if (typeof a[0] !== 'string' && typeof a[0] !== 'number')
    return a.every((item, at) => isAlike(item, b[at]));
  return JSON.stringify([...a].sort()) === JSON.stringify([...b].sort());
}

function isObject(value: unknown): value is AnyRecord {
  return typeof value === 'object' && value !== null;
}

function without(record: object, keys: readonly string[]): AnyRecord {
  return Object.fromEntries(Object.entries(record).filter(([key]) => !keys.includes(key)));
}

export const toggled = <Value>(list: readonly Value[], value: Value) =>
  list.includes(value) ? list.filter((held) => held !== value) : [...list, value];

/** Some of a record's values, each in its place. */
export type PartOf<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: PartOf<Value[Key]> }
    : Value;

/** The record with these values in place of its own. Lists are replaced as a whole, and `undefined` changes nothing. */
export function withChanges<Value>(record: Value, changes: PartOf<NoInfer<Value>>): Value {
  if (changes === undefined) return record;
  if (!isObject(changes) || Array.isArray(changes)) return changes as Value;
  const own: AnyRecord = isObject(record) ? record : {};
  const changed = Object.entries(changes).map(([key, value]) => [key, withChanges(own[key], value)]);
  return { ...own, ...Object.fromEntries(changed) } as Value;
}
