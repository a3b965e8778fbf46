import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { logData } from '@/helpers/debug-helpers';
import { toBoolien } from '@/helpers/numbers';
import { capitalizeFirstLetter, makeTitleCase } from '@/helpers/text';
import type { StoredAlert } from '@/network/operations/alerts';
import { GCC_SPECS, KSA_SPECS } from '@/search/filter-expressions';
import type { SavedSearch } from '@/search/saved-search';
import { getMaxYear, MAX_MILEAGE, MAX_PRICE, MIN_MILEAGE, MIN_PRICE } from '@/search/search-filters';

const wholeNumber = (value: unknown) => Number.parseInt(String(value), 10);

/** "Toyota:Land Cruiser,Nissan" gives "toyota land-cruiser" and "nissan". */
function makeModelTags(makeModels: string) {
  if (makeModels === '' || makeModels === 'all') return [];
  return makeModels.split(',').map((pair) => {
    const [make = '', model] = pair.split(':');
    return (model ? `${make} ${model.replace(' ', '-')}` : make).toLowerCase();
  });
}

function cityFields({ cityId }: StoredAlert) {
  const cities = FirebaseManager.sharedInstance.remoteConfig.allowed_cities;
  if (!cities) throw new Error('The configuration names no cities');
  // Only a search in a single city is named after it. Its id may come alone or as a list of one.
  const city = cities.find(({ id }) => String(id) === String(cityId));
  return {
    currentCity: `All cities in ${city?.name ?? (isKSA() ? 'KSA' : 'UAE')}`,
    currentCityTranslationKey: city?.trans,
    currentCityId: cityId ?? 0,
  };
}

/** A finance alert keeps its monthly amounts in the price fields; a search keeps them apart, in thousands. */
function priceFields({ monthlyPrice, minPrice, maxPrice, sellerBadges }: StoredAlert) {
  const unset = {
    isFinanceSelected: false,
    loanPeriodYears: AppConstants.DEFAULT_LOAN_PERIOD_YEARS,
    downPayment: AppConstants.DEFAULT_DOWN_PAYMENT,
    emiSelectedMinValue: AppConstants.DEFAULT_EMI_MIN,
    emiSelectedMaxValue: AppConstants.DEFAULT_EMI_MAX,
    priceMinValue: MIN_PRICE,
    priceMaxValue: MAX_PRICE,
  };
  if (!toBoolien(monthlyPrice)) {
    return {
      ...unset,
      priceMinValue: wholeNumber(minPrice) || unset.priceMinValue,
      priceMaxValue: wholeNumber(maxPrice) || unset.priceMaxValue,
    };
  }
  return {
    ...unset,
    isFinanceSelected: true,
    // With any other down payment, finance mode would take the badge out again.
    downPayment: sellerBadges?.includes(AppConstants.ZERO_DOWN_BADGE) ? 0 : unset.downPayment,
    emiSelectedMinValue: wholeNumber(minPrice) / 1000 || unset.emiSelectedMinValue,
    emiSelectedMaxValue: wholeNumber(maxPrice) / 1000 || unset.emiSelectedMaxValue,
  };
}

function filterFields(alert: StoredAlert) {
  return {
    yearMinValue: wholeNumber(alert.minYear) || AppConstants.YEAR_MIN,
    yearMaxValue: wholeNumber(alert.maxYear) || getMaxYear(),
    mileageMinValue: Number(alert.minMileage) || MIN_MILEAGE,
    mileageMaxValue: Number(alert.maxMileage) || MAX_MILEAGE,
    badges: alert.sellerBadges ?? [],
    hasPriceGuidance: 1,
    sellerType: alert.sellerType ?? '',
    groupTags: [],
    priceGuidanceBadge: alert.priceGuidanceBadges ?? [],
    transmissionType: AppConstants.kUrlTransmissionToFilters[makeTitleCase(alert.transmissionType)] ?? '',
    ...priceFields(alert),
    alert: toBoolien(alert.is_active),
    isSaved: true,
    criteriaId: alert.criteriaId,
  };
}

function carFields(alert: StoredAlert) {
  const features = alert.features ?? [];
  // In KSA a search for Gulf specifications takes in the Saudi ones.
  const addsSaudiSpecs = isKSA() && features.includes(GCC_SPECS) && !features.includes(KSA_SPECS);
  return {
    colors: alert.colors ?? [],
    colorsIds: alert.colourIds ?? [],
    carOptions: alert.carOptions?.map(String) ?? [],
    features: addsSaudiSpecs ? [...features, KSA_SPECS] : features,
    auto_created: toBoolien(alert.auto_created) ? 1 : 0,
  };
}

/** An alert that lacks one of its three lists gives a search as far as it could be read, and spoils no other. */
export function createAlgoliaObjectFromFilter(alert: StoredAlert): SavedSearch {
  const { makeModels, fuelType, bodyStyles } = alert;
  const city = cityFields(alert);
  if (typeof makeModels !== 'string') return incomplete({});
  if (!Array.isArray(fuelType)) return incomplete(city);

  const search = {
    ...city,
    fuelType: fuelType.map(String).map(capitalizeFirstLetter),
    ...filterFields(alert),
  };
  if (typeof bodyStyles !== 'string') return incomplete(search);

  const bodyTypes = bodyStyles === 'all' || bodyStyles === '' ? [] : bodyStyles.split('_');
  return { ...search, bodyTypes, ...carFields(alert), makeModelTags: makeModelTags(makeModels) };
}

function incomplete(search: SavedSearch) {
  logData('incomplete alert', search);
  return search;
}
