import { AppConstants } from '@/constants/app-constants';
import { createStoredList } from './stored-list';

// One entry that is no id would have the backend refuse the whole list.
const isCarId = (stored: unknown) => typeof stored !== 'object' && /^\d+$/.test(String(stored));

/** Newest first. Actions and hearts read it; only `FavoritesManager` changes it. */
export const favoriteIds = createStoredList<string>(AppConstants.kUserDefaultsFavouritesArrayKey, isCarId);

/** Notes every heart that changes from now on, so that an older list does not undo it. */
export function watchHearts() {
  const changed = new Set<string>();
  let before = favoriteIds.items;
  const stop = favoriteIds.subscribe(() => {
    const now = favoriteIds.items;
    for (const id of [...before, ...now]) if (before.includes(id) !== now.includes(id)) changed.add(id);
    before = now;
  });
  return { stop, hasChanged: (id: string) => changed.has(id) };
}
