/*
 * Pairs each choice on the filter screens with the text that a search or a web address uses for
 * it. The arrays set which choices exist and in what order, and the lookup tables turn a chosen
 * key into its filter expression or address word. The tables in urlWords go the other way, from a
 * word in a link to the filter: "sun-roof" gives roofType:Sunroof, the same expression that
 * car_features_2 has. Each feature expression therefore stands in two tables and has to stay
 * identical in both. An unknown word gives undefined.
 */
import { AppIcons } from './app-icons';
import { AppTheme } from './app-theme';
import { lookup } from './lookup';

/**
 * The colours are read once, at load, so the swatches keep these values even if the theme's colour
 * object is altered later.
 */
const { colors } = AppTheme;

/**
 * The order of these keys is data: kFilterScreenColorsArray numbers them by position from 1, so
 * Black is 1, Red is 4 and Silver is 13. A colour put in after Grey would turn Red into 5 and
 * shift all that follow. The key is also the name in colorsHash and, in lower case, the end of the
 * label, as Burgundy gives color_label_burgundy; renaming one therefore needs a matching
 * translation key. Keys must not be whole numbers, because Object.keys lists those first, whatever
 * order they are written in.
 */
const swatches = {
  Black: colors.black,
  White: colors.white,
  Grey: colors.grey,
  Red: colors.red,
  Orange: colors.orange,
  Yellow: colors.yellow,
  Brown: colors.brown,
  Green: colors.green,
  Blue: colors.blue,
  Purple: colors.purple,
  Burgundy: colors.burgundy,
  Gold: colors.gold,
  Silver: colors.silver,
};

/** What the filter screens offer. Labels are translation keys. */
export const filterOptions = {
  kFiltersFeaturesNamesArray: [
    'car_features_1',
    'car_features_3',
    'car_features_4',
    'car_features_9',
    'car_features_5',
    'car_features_2',
    'car_features_8',
    'car_features_7',
    'car_features_6',
  ],
  kFiltersFeaturesNamesAlgoliaDictionary: lookup({
    car_features_1: 'GPS=1',
    car_features_2: 'roofType:Sunroof',
    car_features_3: 'parkingReverseCam=1',
    car_features_4: 'GCCspecs=1',
    car_features_5: 'leatherSeats=1',
    car_features_6: 'parkingSensors=1',
    car_features_7: 'seats>=7',
    car_features_8: 'serviceContract:1',
    car_features_9: 'manufacturerWarranty:1',
  }),
  kFiltersTransmissionNamesArray: ['transmission_1', 'transmission_2'],
  kUrlTransmissionNameArray: lookup({ transmission_1: 'Automatic', transmission_2: 'Manual' }),
  kFiltersSellerType: [
    { id: '0', label: 'seller_type_1' },
    { id: '1', label: 'seller_type_3' },
    { id: '2', label: 'seller_type_2' },
  ],
  kUrlSellerTypeNameArray: lookup({ 0: 'private', 1: 'simple_dealer', 2: 'certified_dealer' }),
  kFuelTypeOptions: [
    { id: 'petrol', value: 'Petrol' },
    { id: 'diesel', value: 'Diesel' },
    { id: 'hybrid', value: 'Hybrid' },
    { id: 'electric', value: 'Electric' },
  ],
  // Saved searches keep these ids: a new colour goes at the end.
  kFilterScreenColorsArray: Object.keys(swatches).map((color, position) => ({
    id: position + 1,
    color,
    label: `color_label_${color.toLowerCase()}`,
  })),
  colorsHash: lookup<string>(swatches),
  bodyTypes: [
    { label: 'body_type_2', type: 'suv', inActiveIcon: AppIcons.SUV_BODYTYPE_ICON },
    { label: 'body_type_1', type: 'sedan', inActiveIcon: AppIcons.SEDAN_BODYTYPE_ICON },
    { label: 'body_type_3', type: 'coupe', inActiveIcon: AppIcons.COUPE_BODYTYPE_ICON },
    { label: 'body_type_4', type: 'hatchback', inActiveIcon: AppIcons.HATCHBACK_BODYTYPE_ICON },
    { label: 'body_type_5', type: 'convertible', inActiveIcon: AppIcons.CONVERTIBLE_BODYTYPE_ICON },
    { label: 'pickup', type: 'pick-up', inActiveIcon: AppIcons.PICKUP_BODYTYPE_ICON },
    { label: 'van', type: 'van', inActiveIcon: AppIcons.VAN_BODYTYPE_ICON },
    { label: 'body_type_6', type: 'wagon', inActiveIcon: AppIcons.WAGON_BODYTYPE_ICON },
    { label: 'minivan', type: 'minivan', inActiveIcon: AppIcons.MINIVAN_BODYTYPE_ICON },
  ],
  carOptions: [
    { label: 'base_option', tagKey: '1' },
    { label: 'semi_loaded', tagKey: '2' },
    { label: 'fully_loaded', tagKey: '3' },
  ],
  loanPeriodYears: [1, 2, 3, 4, 5],
} as const;

/** The words of the web site's listing addresses, and the filter value of each. */
export const urlWords = {
  kUrlTransmissionToFilters: lookup({ Automatic: 'transmission_1', Manual: 'transmission_2' }),
  kUrlFeaturesToFilter: lookup({
    navigation: 'GPS=1',
    'sun-roof': 'roofType:Sunroof',
    'reversing-camera': 'parkingReverseCam=1',
    'gcc-specs': 'GCCspecs=1',
    'leather-seats': 'leatherSeats=1',
    'family-sized': 'seats>=7',
    'service-contract': 'serviceContract:1',
    'parking-sensors': 'parkingSensors=1',
    'man-warranty': 'manufacturerWarranty:1',
  }),
  kUrlBadgesToFilters: lookup({
    'top-condition': 'topCondition',
    negotiable: 'negotiable',
    'urgent-sale': 'urgentSale',
    'price-dropped': 'priceDropped',
  }),
  kUrlPriceBadgesToFilters: lookup({
    great_deal: 'greatDeal',
    good_deal: 'goodDeal',
    fair_deal: 'fairDeal',
    pricey_deal: 'priceyDeal',
  }),
} as const;
