export type Holder<Value> = { readonly current: Value; fill(value: Value): void };

/** How a lower room reaches an upper one: it reads `current`, which `app/wire.ts` fills at start. */
export function createHolder<Value>(untilFilled: Value): Holder<Value> {
  let value = untilFilled;
  return {
    get current() {
      return value;
    },
    fill(next) {
      value = next;
    },
  };
}
