import { NONE, storage } from './storage';

const ids = new Map<string, Promise<string>>();

async function loadOrCreate(key: string) {
  const stored = await storage.get(key);
  if (stored !== NONE) return stored;
  const id = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  await storage.set(key, id).catch(() => {});
  return id;
}

/** A made-up id that stays the same on this device, where no service hands one out. */
export function localId(key: string): Promise<string> {
  const id = ids.get(key) ?? loadOrCreate(key);
  ids.set(key, id);
  return id;
}
