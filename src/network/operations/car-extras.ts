/*
 * Loads what accompanies a listing: its inspection report, features and highlights, similar cars,
 * and recent sales of comparable ones. Each request adds the secret, and where needed the
 * language, then passes the reply through a reader built for its shape. Those readers are nested
 * like the types they serve, so a field that needs conversion must be added to both the type and
 * its reader. Most requests end in `withBody` and then `bodyOf`; the two for sold cars unpack an
 * envelope themselves, because they also decide what counts as a failure.
 */
import { getLanguageModePostFix } from '@/config/language';
import {
  isYes,
  listOf,
  type Reader,
  recordOf,
  toCount,
  toList,
  toNumber,
  toRecord,
  toText,
} from '@/helpers/reply-values';
import { getNoCacheHeaders, getSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest } from '../network-manager';
import { bodyOf, get, withBody } from '../operation';
import { pathOf, urlOf } from '../request-values';
import type { Envelope, Flag, Id, Localized, Numeric, PictureTile, PriceText } from '../wire';
import type { RecentTransactionsData, SoldCarInfo } from './recent-transactions-data';

/** `info` explains a point that failed. */
export type InspectionPoint = { title: string; status: 'success' | 'fail' | 'unchecked'; info?: string };

export type InspectionCategory = {
  heading?: string;
  subHeading?: string;
  stats?: { yes: number; wrong: number };
  items?: InspectionPoint[];
  disclaimer?: string;
};

export type CarInspectionReport = {
  inspection?: {
    date?: string;
    carBody?: InspectionCategory;
    engineAndTransmission?: InspectionCategory;
    electronicDiagnostic?: InspectionCategory;
    roadTest?: InspectionCategory;
    tiresAndBrakes?: InspectionCategory;
  };
  scratches?: Record<string, { heading: string; items?: { images?: string[] }[] }>;
};

/** `t_key` is a translation key that names the row's kind; `key` and `title` are its label and its value. */
export type OverviewRow = {
  t_key: string;
  key: string;
  title: string;
  verified?: boolean;
  info_icon_visible?: boolean;
};

/** `title` is a translation key. */
export type SellingPoint = { title: string; iconUrl: string; clickUrl?: Localized };

export type CarFact = { title: string; value?: string };

type AboutCarRow = { key: string; title: string };

/**
 * One heading of the specification table with its rows. `readHighlights` turns each row's `title`
 * into text, so a value sent as a number, such as 4 doors, fits the declared type.
 */
export type AboutCarSection = { heading: string; data?: AboutCarRow[] };

/** `selected` when the car has it. */
export type CarFeature = PictureTile & { search_strings?: string[]; selected?: Flag };

export type FeatureCategory = { title: string; selected?: Numeric; total?: Numeric; features?: CarFeature[] };

export type CarFeatureHighlights = {
  overviews?: { data?: OverviewRow[] };
  highlights_rebrand?: { data?: PictureTile[] };
  whats_included?: SellingPoint[];
  aboutCar?: { preview?: { firstOwner?: CarFact; spec?: CarFact }; data?: AboutCarSection[] };
  allFeatures?: { data?: FeatureCategory[] };
  /** Both members are translation keys. */
  tags?: { t_key: string; value?: string }[];
};

export type SimilarCarEntry = {
  id: Id;
  inspectionId?: Id;
  make?: string;
  make_ar?: string;
  model?: string;
  model_ar?: string;
  title?: string;
  trim?: string;
  displayTrim?: string;
  year?: number;
  price?: PriceText;
  /** With thousands separators; in miles when `GCCspecs` is 0. */
  mileage?: string;
  GCCspecs?: number;
  photo?: string;
  newCar?: Flag;
  /** The index of a configured city. */
  city?: Numeric;
  bodyType?: string;
  car_url?: string;
  is_sold?: Flag;
  /** For an inspected car also a list that is not empty. */
  showInspection?: Flag | unknown[];
  certified_dealer_id?: number;
  dealer_logo?: string;
  dealership_info?: { logo_small?: string };
  drevonDealerCar?: number;
  use_for_recommendation?: Numeric;
  /** 1 and 2 are cars of the same make and model. */
  QuerySet?: Numeric;
};

export type SimilarCarsReply = { similarCars?: SimilarCarEntry[] };

/** Keyed by the id of the car that the others resemble. */
export type SimilarCarsByCarReply = {
  /**
   * Only the id and the recommendation mark are declared, so code that needs a price or a photo
   * must get the full entry from elsewhere. The reader checks the outer record and not the entries
   * of each list.
   */
  similarCars?: Record<string, Pick<SimilarCarEntry, 'id' | 'use_for_recommendation'>[]>;
};

/**
 * Shared by the five inspection categories, so a change here affects every one of them.
 */
const readCategory = recordOf<InspectionCategory>({
  stats: recordOf<NonNullable<InspectionCategory['stats']>>({ yes: toCount, wrong: toCount }),
  items: toList,
});

const readInspection = recordOf<CarInspectionReport>({
  inspection: recordOf<NonNullable<CarInspectionReport['inspection']>>({
    carBody: readCategory,
    engineAndTransmission: readCategory,
    electronicDiagnostic: readCategory,
    roadTest: readCategory,
    tiresAndBrakes: readCategory,
  }),
  scratches: toRecord,
});

/**
 * Several blocks of the highlights reply wrap their list as `{ data: [...] }`. This builds the
 * reader for that wrapper from a reader for the list, which can be plain `toList` or a `listOf`
 * that also converts each item.
 */
const inData = <Item extends object>(read: Reader<Item[]>) => recordOf<{ data?: Item[] }>({ data: read });

const readHighlights = recordOf<CarFeatureHighlights>({
  overviews: inData(
    listOf(recordOf<OverviewRow>({ title: toText, verified: isYes, info_icon_visible: isYes })),
  ),
  highlights_rebrand: inData(toList),
  whats_included: toList,
  aboutCar: recordOf<NonNullable<CarFeatureHighlights['aboutCar']>>({
    preview: toRecord,
    data: listOf(recordOf<AboutCarSection>({ data: listOf(recordOf<AboutCarRow>({ title: toText })) })),
  }),
  allFeatures: inData(
    listOf(
      recordOf<FeatureCategory>({
        features: listOf(recordOf<CarFeature>({ search_strings: toList })),
      }),
    ),
  ),
  tags: toList,
});

/**
 * `mileage` is read as text because it comes with separators: "45,000" is not a number to
 * JavaScript, and `Number` would give NaN. `GCCspecs` is read as a number since its value 0
 * decides the unit of that mileage.
 */
const readSimilarCar = recordOf<SimilarCarEntry>({
  year: toNumber,
  model: toText,
  trim: toText,
  displayTrim: toText,
  price: toText,
  mileage: toText,
  GCCspecs: toNumber,
  certified_dealer_id: toNumber,
  drevonDealerCar: toNumber,
  dealership_info: toRecord,
});

const readSoldCars = recordOf<RecentTransactionsData>({
  new_tag: isYes,
  see_more_shows_cars: toCount,
  cars: toList,
});

/**
 * The items stay `unknown`: the reader sees to the list but not to what is in it, so whoever uses
 * an item must check its shape first.
 */
export type ListingHighlightsReply = { data?: { highlights?: unknown[] } };

export type RecentTransactionsRequest = { car_id: Id; screen: 'detail' | 'seller_portal' };

/**
 * Ends with a slash because the id is joined on by `pathOf`. The path for sold cars gets its slash
 * where it is used instead.
 */
const LISTING_HIGHLIGHTS_PATH = 'detailapi/additional/';

/**
 * A function and not a constant, so that the language is looked up for each request. A shared
 * object would keep the language of the moment when the module was loaded, even after the user
 * switched.
 */
const secretAndMode = () => ({ ...getSecretKeyHeader(), mode: getLanguageModePostFix() });

/**
 * The inspection id is sent twice, in the address and again as a parameter. The no-cache headers
 * ask for a fresh report each time.
 */
export const getCarDetailInspection = (inspectionId: Id) =>
  performGetRequest<CarInspectionReport>({
    url: urlOf(Endpoints.GET_CAR_INSPECTION, inspectionId),
    params: { ...secretAndMode(), inspectionId },
    headers: getNoCacheHeaders(),
  })
    .then(withBody(readInspection))
    .then(bodyOf);

/**
 * Unlike its neighbours this sends no `mode`. The entries carry their make and model in both forms
 * instead, as `make` and `make_ar`, `model` and `model_ar`.
 */
export const getCarDetailSimilarCars = (inspectionId: Id) =>
  performGetRequest<SimilarCarsReply>({
    url: urlOf(Endpoints.GET_SIMILAR_CARS, inspectionId),
    params: { ...getSecretKeyHeader(), limit: '1', inspectionId },
    headers: getNoCacheHeaders(),
  })
    .then(withBody(recordOf<SimilarCarsReply>({ similarCars: listOf(readSimilarCar) })))
    .then(bodyOf);

/**
 * The blocks of the reply are optional, so a screen has to cope with each one missing. Rows and
 * features are converted item by item, while `tags` and `whats_included` are only read as lists.
 */
export const getCarDetailHighlights = (carId: Id = '') =>
  get<CarFeatureHighlights>(pathOf(Endpoints.GET_CAR_FEATURES, carId), secretAndMode())
    .then(withBody(readHighlights))
    .then(bodyOf);

export const getHighlights = (inspectionId: Id = '') =>
  get<ListingHighlightsReply>(pathOf(LISTING_HIGHLIGHTS_PATH, inspectionId), secretAndMode())
    .then(withBody(recordOf<ListingHighlightsReply>({ data: recordOf({ highlights: toList }) })))
    .then(bodyOf);

/** The ids are joined with commas. Inspection ids count only when there are no car ids. */
export const getSimilarAdsForMultipleCars = (
  carIds?: string | null,
  inspectionIds?: string | null,
  dto = '1',
) =>
  get<SimilarCarsByCarReply>(Endpoints.GET_RECOMMED_MULTI_CARS, {
    ...getSecretKeyHeader(),
    dto,
    ...(carIds ? { carIds } : { inspectionIds: inspectionIds || undefined }),
  })
    .then(withBody(recordOf<SimilarCarsByCarReply>({ similarCars: toRecord })))
    .then(bodyOf);

/** Fails with `{}` when the backend refuses, and with `{ error }` when the request fails. */
export async function getRecentTransactionsData({
  car_id = '',
  screen,
}: Partial<RecentTransactionsRequest> = {}) {
  // The catch belongs to the request alone, so the refusal below is not wrapped in `{ error }` as
  // well. Callers tell the two apart by that member. With no argument at all, the defaults still
  // let the call go out, and `page` is then undefined.
  const { data } = await get<Envelope<RecentTransactionsData>>(
    pathOf(`${Endpoints.GET_SIMILAR_SOLD_CARS}/`, car_id),
    { ...getSecretKeyHeader(), version: 'v1', mode: getLanguageModePostFix(), page: screen },
  ).catch((error: unknown) => Promise.reject({ error }));
  // `Number` accepts the code as 200 or "200"; a missing body gives NaN, which equals nothing and
  // so counts as a refusal. With code 200 but no `response`, the reader is handed undefined and
  // the call does not reject.
  return Number(data?.status_code) === 200 ? readSoldCars(data.response?.data) : Promise.reject({});
}

/** Null when the backend answers without the car. */
export async function fetchRecentTransactionDetails(car_id: Id) {
  const { data } = await performGetRequest<Envelope<SoldCarInfo>>({
    url: urlOf(Endpoints.GET_SIMILAR_SOLD_CARS_INFO),
    params: { mode: getLanguageModePostFix(), car_id },
    headers: getSecretKeyHeader(),
  });
  // An absent `response` is treated as a broken reply and throws, whereas a `response` without
  // readable `data` means the car was not found and gives null below. Callers need both paths.
  if (!data?.response) throw new Error('The reply holds no response');
  return recordOf<SoldCarInfo>({ attributes: toList })(data.response.data) ?? null;
}
