import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';

/**
 * A list that lives in memory and is mirrored on the device. It is read once, so changes never
 * overtake each other. Wait for `load()` before changing it, or the stored entries are lost.
 */
export function createStoredList<Item>(
  key: string,
  isItem: (item: Item) => boolean = () => true,
  toItem = (stored: Item) => stored,
) {
  let items: readonly Item[] = [];
  let loading: Promise<void> | undefined;
  const listeners = new Set<() => void>();

  function hold(next: readonly Item[]) {
    items = next;
    for (const listener of listeners) listener();
  }

  return {
    get items() {
      return items;
    },
    load() {
      loading ??= storage.getItems<Item>(key).then((stored) => hold(stored.filter(isItem).map(toItem)));
      return loading;
    },
    /** Changes the list for this run only. */
    hold,
    /** Changes the list at once; completes when the device has it too, and never fails. */
    save(next: readonly Item[]) {
      hold(next);
      return storage.setItems(key, next).catch((error) => logData(key, error));
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

// One entry that is no id would have the backend refuse the whole list.
const isCarId = (stored: unknown) => typeof stored !== 'object' && /^\d+$/.test(String(stored));

/** Of cars. Their ids are texts here, also where they were stored as numbers. */
export const createStoredIds = (key: string) => createStoredList<string>(key, isCarId, String);
