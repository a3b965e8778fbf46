import { FirebaseManager } from '@/config/firebase-manager';
import { normalizeName } from '@/config/make-model-names';
import type { AlertCriteria } from '@/network/operations/alerts';
import { filterTable } from '../filter-table';
import type { MakeModelHit } from '../listing-hit';
import { type SavedSearch, toFilters } from '../saved-search';
import { checkForNumberAlgoliaSearch } from '../search-filters';

export type MakeModels = readonly Pick<MakeModelHit, 'make' | 'motherModel'>[];

/** The list is grouped by make. */
export function fetchMakes(list: MakeModels) {
  return list.filter(({ make }, at) => make !== list[at - 1]?.make).map(({ make }) => make.toLowerCase());
}

/** The tag with each name that the configuration knows in the configuration's spelling. */
function respell(tag: string) {
  const names: string[] = [];
  let pending: string[] = [];
  for (const word of tag.split(' ')) {
    pending.push(word);
    const name = FirebaseManager.sharedInstance.getMakeModelInTranslatedValue(pending.join(' '), 'en', 'en');
    if (!name.translated) continue;
    names.push(name.data);
    pending = [];
  }
  return [...names, ...pending].join(' ').toLowerCase().trim();
}

/** A tag as the backend takes it: "toyota land-cruiser" gives "toyota:land cruiser". */
export function destructerArraytoString(list: MakeModels, tag: string) {
  const text = respell(tag);
  if (!text) return text;
  const make = fetchMakes(list).find((name) => normalizeName(name) === normalizeName(text));
  if (make) return make;

  const tagOf = (entry: MakeModels[number]) =>
    `${entry.make} ${entry.motherModel.replace(' ', '-')}`.toLowerCase();
  const entry =
    list.find((each) => normalizeName(tagOf(each)) === normalizeName(text)) ??
    list.find((each) => tagOf(each).includes(text));
  return entry ? `${entry.make}:${entry.motherModel}`.toLowerCase() : text;
}

/** An alert can carry neither one of the buyer's own lists nor a bare number, such as a car's. */
export const canBeAnAlert = ({ groupTags = [], makeModelTags = [] }: SavedSearch) =>
  groupTags.length === 0 && checkForNumberAlgoliaSearch({ makeModelTags });

/** A search as the backend takes its alert. */
export function createAlertObject(saved: SavedSearch, list: MakeModels): AlertCriteria {
  const search = toFilters(saved);
  const nameOf = (tag: string) => destructerArraytoString(list, tag);
  const parts = Object.values(filterTable).map(({ toAlert }) => toAlert?.(search, nameOf));
  return Object.assign({}, ...parts, !saved.priceGuidanceBadge && { priceGuidanceBadges: 1 });
}
