import { AppConstants } from '@/constants/app-constants';
import { createStoredIds } from './stored-list';

/** Newest first. Actions and hearts read it; only `FavoritesManager` changes it. */
export const favoriteIds = createStoredIds(AppConstants.kUserDefaultsFavouritesArrayKey);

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
