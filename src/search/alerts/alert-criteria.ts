import { FirebaseManager } from '@/config/firebase-manager';
import { normalizeName } from '@/config/make-model-names';
import { AppConstants } from '@/constants/app-constants';
import type { AlertCriteria } from '@/network/operations/alerts';
import type { MakeModelHit } from '../listing-hit';
import { type SavedSearch, toFilters } from '../saved-search';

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

/** A search as the backend takes its alert. A monthly range travels in the price fields. */
export function createAlertObject(saved: SavedSearch, list: MakeModels): AlertCriteria {
  const search = toFilters(saved);
  const { isFinanceSelected, currentCityId, transmissionType, sellerType } = search;

  return {
    minYear: search.yearMinValue,
    maxYear: search.yearMaxValue,
    minPrice: isFinanceSelected ? Math.round(search.emiSelectedMinValue * 1000) : search.priceMinValue,
    maxPrice: isFinanceSelected ? Math.round(search.emiSelectedMaxValue * 1000) : search.priceMaxValue,
    monthlyPrice: isFinanceSelected ? 1 : 0,
    minMileage: search.mileageMinValue,
    maxMileage: search.mileageMaxValue,
    makeModels: search.makeModelTags.map((tag) => destructerArraytoString(list, tag)),
    selectedSearchSuggestion: search.selectedSearchSuggestion,
    carOptions: [...search.carOptions],
    bodyStyles: [...search.bodyTypes],
    colors: [...search.colors],
    colourIds: [...search.colorsIds],
    features: [...search.features],
    fuelType: [...search.fuelType],
    sellerBadges: [...search.badges],
    priceGuidanceBadges: saved.priceGuidanceBadge ? [...saved.priceGuidanceBadge] : 1,
    alert: search.alert,
    is_active: search.isSaved ? 1 : 0,
    ...(currentCityId.length > 0 && { cityId: [...currentCityId] }),
    ...(transmissionType && {
      transmissionType: AppConstants.kUrlTransmissionNameArray[transmissionType]?.toLowerCase(),
    }),
    ...(sellerType && { sellerType: AppConstants.kUrlSellerTypeNameArray[sellerType] }),
  };
}
