import { keyValue } from './key-value';

/** What `get` answers for a key that holds nothing. */
export const NONE = 'none';

const read = (key: string) => keyValue.read(key).catch(() => null);

async function readJson(key: string): Promise<unknown> {
  try {
    return JSON.parse((await read(key)) ?? 'null');
  } catch {
    return null;
  }
}

const writeJson = (key: string, value: unknown) => keyValue.write(key, JSON.stringify(value));

/** The device's key-value store. What cannot be read counts as missing. */
export const storage = {
  get: async (key: string) => (await read(key)) ?? NONE,
  set: (key: string, value: string) => keyValue.write(key, value),
  remove: (key: string) => keyValue.remove(key),

  async getItems<Item = string>(key: string): Promise<Item[]> {
    const value = await readJson(key);
    return Array.isArray(value) ? value.filter((item) => item !== null) : [];
  },
  setItems: (key: string, items: readonly unknown[]) => writeJson(key, items),

  async getObject<Shape extends object>(key: string): Promise<Shape | null> {
    const value = await readJson(key);
    return typeof value === 'object' ? (value as Shape | null) : null;
  },
  setObject: (key: string, value: object) => writeJson(key, value),

  /** The values in the order of the keys, null for a missing one. */
  multiGet: (keys: readonly string[]) => Promise.all(keys.map(read)),
  async multiSet(entries: Record<string, string>) {
    await Promise.all(Object.entries(entries).map(([key, value]) => keyValue.write(key, value)));
  },
  async multiRemove(keys: readonly string[]) {
    await Promise.all(keys.map((key) => keyValue.remove(key)));
  },
};
