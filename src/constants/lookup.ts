/** A table that is asked with any text, such as a word from a link; it inherits no "constructor". */
export function lookup<Value>(entries: Record<string, Value>): Readonly<Record<string, Value | undefined>> {
  return Object.assign(Object.create(null), entries);
}
