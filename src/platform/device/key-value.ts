export type KeyValue = {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};

// Serves where there is no local storage: in unit tests, and in a browser that blocks it.
const memory = new Map<string, string>();

function openLocalStorage(): Storage | undefined {
  try {
    return typeof document === 'undefined' ? undefined : localStorage;
  } catch {
    return undefined;
  }
}

const local = openLocalStorage();

export const readNow = (key: string) => (local ? local.getItem(key) : (memory.get(key) ?? null));

export const keyValue: KeyValue = {
  read: async (key) => readNow(key),
  write: async (key, value) => void (local ? local.setItem(key, value) : memory.set(key, value)),
  remove: async (key) => void (local ? local.removeItem(key) : memory.delete(key)),
};

export const forgetEverything = () => memory.clear();
