/*
 * Turns the response for a car page into a flat set of attributes and holds it for later events.
 * `setCarInfo` runs one setter for each group of fields, and `setAdditionalCarInfo` fills in the
 * recommended and similar cars, which arrive separately. Both write to the same shared object and
 * return it. Helpers below the class decide on badges, seller type and image address, and reduce
 * another car to a list of strings.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { isDev } from '@/constants/edition';
import { checkBadgeIsActiveOnAppSide } from '@/helpers/market/badges';
import { formatNumber, formatString } from '@/helpers/numbers';
import { isYes } from '@/helpers/reply-values';
import { currencyBasedOnCountry } from '@/helpers/units';
import type { CarDetailResponse, DetailCar } from '@/network/operations/car-detail';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { Flag, Id, Numeric } from '@/network/wire';
import { settings } from '@/platform/settings';
import { isInspectionShown } from '@/search/car/record-rules';
import { DealTypeHelper } from '@/search/deal-type-helper';
import type { ListingHit } from '@/search/listing-hit';
import { getCityName } from './event-parameters';

/** The car whose page was loaded last, as the engagement platform receives it. */
export type CarInfoAttributes = {
  web_url?: string;
  image: string;
  title: string;
  Car_Year?: Numeric;
  Car_Make?: string;
  Car_Model?: string;
  Car_Body_Type?: string;
  mileage: string;
  item_city?: string;
  Car_Price: string | 0;
  price: string | 0;
  /** The inspection id, as is `ProductID`. */
  id?: Id;
  ProductID?: Id;
  ad_type: 'dealer' | 'self-listed' | 'inspected' | '';
  /** Per cent below the old price. */
  discount: number;
  price_dropped: boolean;
  negotiable: boolean;
  great_good_price: boolean;
  top_condition: boolean;
  financing_available: boolean;
  recommended_car: string[];
  similar_car: string[];
  similar_cars: Id[];
  emi: string;
  Car_Color?: string;
  Car_Transmission?: string;
};

type OtherCar = Pick<SimilarCarEntry, 'car_url' | 'make' | 'model' | 'year' | 'bodyType' | 'city'>;

/**
 * Created on first use and then kept, so that all callers write to and read from the same car.
 */
let instance: CarInfoManager | undefined;

export class CarInfoManager {
  static get sharedInstance() {
    instance ??= new CarInfoManager();
    return instance;
  }

  private constructor() {}

  /** Changed in place: whoever holds it sees the next car. */
  readonly carInfo: CarInfoAttributes = {
    web_url: '',
    image: '',
    title: '',
    Car_Year: '',
    Car_Make: '',
    Car_Model: '',
    Car_Body_Type: '',
    mileage: '',
    item_city: '',
    Car_Price: '',
    price: '',
    id: '',
    ProductID: '',
    ad_type: '',
    discount: 0,
    price_dropped: false,
    negotiable: false,
    great_good_price: false,
    top_condition: false,
    financing_available: false,
    recommended_car: [],
    similar_car: [],
    similar_cars: [],
    emi: '',
    Car_Color: '',
    Car_Transmission: '',
  };

  /**
   * Search text, city name and link of the first hit, in that order; empty when the last search
   * found nothing.
   */
  lastSearch: string[] = [];

  getCarInfo() {
    return this.carInfo;
  }

  /** The recommended and similar cars stay those of the previous car until `setAdditionalCarInfo`. */
  setCarInfo({ carDetailData }: { carDetailData?: CarDetailResponse | null }) {
    // With no data the setters still run, on an empty object, so that the previous car's values
    // are cleared and not left standing.
    const detail = carDetailData ?? {};
    // No setter reads a field that another one wrote, so their order is free. A new one must also
    // write when its value is missing, or the last car's value would show through.
    this.setWebUrl(detail);
    this.setImage(detail);
    this.setTitle(detail);
    this.setYear(detail);
    this.setMake(detail);
    this.setModel(detail);
    this.setBodyType(detail);
    this.setMileage(detail);
    this.setCity(detail);
    this.setPrice(detail);
    this.setID(detail);
    this.setADType(detail);
    this.setDiscount(detail);
    this.setPriceDropBadgeInfo(detail);
    this.setNegotiableBadgeInfo(detail);
    this.setGreatGoodPriceBadgeInfo(detail);
    this.setTopConditionBadgeInfo(detail);
    this.setFinanceOptionAvailability(detail);
    this.setEMI(detail);
    this.setColor(detail);
    this.setTransmission(detail);
    return this.carInfo;
  }

  setAdditionalCarInfo(lists: {
    recommendedCars?: readonly ListingHit[];
    similarCars?: readonly SimilarCarEntry[];
  }) {
    // A list left out counts as empty and clears what was there, so a caller that has both must
    // pass them in one call.
    this.setRecommendedCar(lists.recommendedCars ?? []);
    this.setSimilarCars(lists.similarCars ?? []);
    return this.carInfo;
  }

  setLastSearch(firstHit?: Pick<ListingHit, 'car_url'>, cityName = '', searchText = '') {
    this.lastSearch = firstHit ? [searchText, cityName, firstHit.car_url ?? ''] : [];
    // Without a hit the caller gets undefined while the field becomes an empty array. With one,
    // the caller gets the very array that is stored.
    return firstHit && this.lastSearch;
  }

  setWebUrl({ car }: CarDetailResponse) {
    this.carInfo.web_url = car?.info?.url;
  }

  setImage({ car }: CarDetailResponse) {
    this.carInfo.image = imageUrl(car?.info?.gallery?.[0]);
  }

  setTitle({ car }: CarDetailResponse) {
    // Missing parts are filtered out before joining, so a car without a trim is "Kia Rio" with no
    // trailing space.
    this.carInfo.title = [car?.info?.make, car?.info?.model, car?.info?.trim].filter(Boolean).join(' ');
  }

  setYear({ car }: CarDetailResponse) {
    this.carInfo.Car_Year = car?.info?.year;
  }

  setMake({ car }: CarDetailResponse) {
    this.carInfo.Car_Make = car?.info?.make;
  }

  setModel({ car }: CarDetailResponse) {
    this.carInfo.Car_Model = car?.info?.model;
  }

  setBodyType({ car }: CarDetailResponse) {
    this.carInfo.Car_Body_Type = car?.info?.bodyType;
  }

  setMileage({ car }: CarDetailResponse) {
    // `||` makes an empty unit fall back to kilometres as well. A mileage of 120,000 without a
    // unit reads "120,000 KM".
    const unit = String(car?.info?.mileageUnit || 'km').toUpperCase();
    this.carInfo.mileage = car?.info ? `${formatNumber(car.info.mileage)} ${unit}` : '';
  }

  setCity({ car }: CarDetailResponse) {
    this.carInfo.item_city = car?.location?.city;
  }

  setPrice({ car }: CarDetailResponse) {
    // The amount goes in as the backend wrote it: '90,000' becomes "AED 90,000". Without a price
    // the field is the number 0, with no currency.
    this.carInfo.price = car?.info?.price ? withCurrency(car.info.price) : 0;
    this.carInfo.Car_Price = this.carInfo.price;
  }

  setID({ car }: CarDetailResponse) {
    this.carInfo.id = car?.inspectionId;
    this.carInfo.ProductID = car?.inspectionId;
  }

  setADType({ car }: CarDetailResponse) {
    this.carInfo.ad_type = car ? adTypeOf(car) : '';
  }

  setDiscount({ car, salePrice }: CarDetailResponse) {
    const oldPrice = formatString(car?.old_price);
    // Both prices must be present and not zero, which also keeps the division from having a zero
    // below the line. An old price of '100,000' and a sale price of 90,000 give 10.
    this.carInfo.discount = oldPrice && salePrice ? Math.round(((oldPrice - salePrice) / oldPrice) * 100) : 0;
  }

  setPriceDropBadgeInfo({ car }: CarDetailResponse) {
    this.carInfo.price_dropped = hasBadge(car, 'price_dropped');
  }

  setNegotiableBadgeInfo({ car }: CarDetailResponse) {
    this.carInfo.negotiable = hasBadge(car, 'negotiable');
  }

  /** A fair deal counts too. */
  setGreatGoodPriceBadgeInfo({ car }: CarDetailResponse) {
    this.carInfo.great_good_price = DealTypeHelper.getDealTypeInfo(car?.badges_info).label !== undefined;
  }

  setTopConditionBadgeInfo({ car }: CarDetailResponse) {
    this.carInfo.top_condition = hasBadge(car, 'top_condition');
  }

  setFinanceOptionAvailability({ car }: CarDetailResponse) {
    this.carInfo.financing_available = Boolean(car?.others?.monthly_price);
  }

  setEMI({ car }: CarDetailResponse) {
    // Without a monthly price this still reads "AED 0"; `financing_available` is what tells the
    // two cases apart.
    this.carInfo.emi = withCurrency(formatNumber(car?.others?.monthly_price));
  }

  setColor({ car }: CarDetailResponse) {
    this.carInfo.Car_Color = car?.info?.colorPaint?.color;
  }

  setTransmission({ car }: CarDetailResponse) {
    this.carInfo.Car_Transmission = car?.transmission;
  }

  setRecommendedCar(cars: readonly ListingHit[]) {
    const car = cars.find(isUnsold);
    // Only the first unsold hit is considered: if it has no `photos`, the result is empty even
    // when a later hit has some.
    this.carInfo.recommended_car = car?.photos ? describe(car, car.carID, car.photos[0]) : [];
  }

  setSimilarCars(cars: readonly SimilarCarEntry[]) {
    const car = cars.find(isUnsold);
    this.carInfo.similar_car = car ? describe(car, car.id, car.photo) : [];
    // One unsold car is enough to send the ids of the whole list, sold cars included; entries
    // without an inspection id are skipped. If none is unsold, both fields are empty.
    this.carInfo.similar_cars = car ? cars.flatMap(({ inspectionId }) => inspectionId ?? []) : [];
  }
}

const withCurrency = (amount: Numeric) => `${translate(currencyBasedOnCountry(settings.region))} ${amount}`;

/**
 * A record that does not say whether it is sold is not taken as unsold.
 */
const isUnsold = ({ is_sold }: { is_sold?: Flag }) => is_sold !== undefined && !isYes(is_sold);

function imageUrl(path?: string) {
  if (!path) return '';
  if (isDev()) return `${settings.APP_API_URL}internal/${path}`;
  return `${FirebaseManager.sharedInstance.remoteConfig.main_image_server ?? ''}/${path}`;
}

function adTypeOf(car: DetailCar) {
  // The dealer test comes first, so a dealer's car is 'dealer' whether or not its inspection is
  // shown. A missing id becomes NaN and, like 0, falls through.
  if (Number(car.certified_dealer_id)) return 'dealer';
  return isInspectionShown({ car }) ? 'inspected' : 'self-listed';
}

function hasBadge(car: DetailCar | undefined, key: 'price_dropped' | 'negotiable' | 'top_condition') {
  // The flag has to be the number 1, not the text '1', and the app must have the badge active too.
  return car?.badges_info?.[key] === 1 && checkBadgeIsActiveOnAppSide(key) !== undefined;
}

/** Campaign templates read these eight by position. */
function describe(car: OtherCar, id: Id, photo?: string) {
  const facts = [
    id,
    car.car_url,
    imageUrl(photo),
    car.make,
    car.model,
    car.year,
    car.bodyType,
    getCityName(car.city),
  ];
  // A missing fact becomes '' and keeps its place, so the facts after it do not move; a year of
  // 2020 becomes "2020".
  return facts.map((fact) => String(fact ?? ''));
}
