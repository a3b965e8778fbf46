import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import type { SavedSearch } from '../saved-search';
import { isSameSearch } from './same-search';

const KEY = AppConstants.UNWANTED_ALERTS;

const read = () => storage.getItems<SavedSearch>(KEY);

/** Whether the buyer has switched off or deleted the alert for this search: he then gets none by itself. */
export const isUnwanted = async (search: SavedSearch) =>
  (await read()).some((unwanted) => isSameSearch(unwanted, search));

/** Remembers what the buyer has decided about a search. The result takes that back. */
export async function rememberChoice(search: SavedSearch, isWanted: boolean) {
  const before = await read();
  const others = before.filter((unwanted) => !isSameSearch(unwanted, search));
  await storage.setItems(KEY, isWanted ? others : [search, ...others]);
  return () => storage.setItems(KEY, before);
}
