import { checkSoldCar } from '@/helpers/market/listings';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type {
  CarFeatureHighlights,
  CarInspectionReport,
  SimilarCarEntry,
} from '@/network/operations/car-extras';
import { createDetailFromSimilar } from '@/search/car/car-detail-helper';
import { createCarInfoObject, createCarInfoObjectForAlgolia } from '@/search/car/car-info-object';
import { completeFromRecord, type KnownCar } from '@/search/car/known-car';
import { isInspectionShown } from '@/search/car/record-rules';
import { detailScreenTextGenerator } from '@/search/car/text-generators';

/** The car on show and how the page came to it. */
export type Visit = {
  hit: KnownCar;
  source: string;
  /** 0 for the car that the page was opened with, one more for each car shown in its place. */
  visitCount: number;
  /** A link named the car by its ids, so the photos are the record's alone. */
  isDeepLinked?: boolean;
};

export type CarLoad = Required<Visit> & {
  status: 'opening' | 'refreshing' | 'shown' | 'failed' | 'gone';
  /** Counts the loads of the record, of whichever car. */
  loadCount: number;
  carDetailData?: CarDetailResponse;
  /** With a way to ask again after a failure. */
  carFeatureHighlightsData: { loading: boolean; data?: CarFeatureHighlights; retry?: () => void };
  inspectionReply?: CarInspectionReport;
  isInspectionError?: boolean;
  similarCars: SimilarCarEntry[];
  /** The buyer has just paid the reservation. */
  isReserved?: boolean;
  /** The page as it was, for a refresh that fails. */
  beforeRefresh?: CarLoad;
  /** The buyer has asked for this refresh, and is told when it fails. */
  isPulled?: boolean;
};

/** All that the sections and the actions know of the page. */
export type CarPage = ReturnType<typeof toCarPage>;

export function beginLoad({ hit, source, visitCount, isDeepLinked = false }: Visit, loadCount = 0): CarLoad {
  return {
    hit,
    source,
    visitCount,
    isDeepLinked,
    loadCount,
    status: 'opening',
    carFeatureHighlightsData: { loading: true },
    similarCars: [],
  };
}

export function beginRefresh(held: CarLoad, isPulled: boolean): CarLoad {
  const { carFeatureHighlightsData: highlights, inspectionReply, isInspectionError, similarCars } = held;
  // What is still on its way is dropped, and a page without it could not be completed later.
  const isComplete = Boolean(highlights.data && (inspectionReply || isInspectionError));
  return {
    ...beginLoad(held, held.loadCount + 1),
    status: 'refreshing',
    similarCars,
    isPulled,
    beforeRefresh: isComplete ? held : held.beforeRefresh,
  };
}

export function toCarPage({ hit, status, isReserved, ...load }: CarLoad) {
  const record = load.carDetailData;
  const summary = record ? createCarInfoObject(record) : createCarInfoObjectForAlgolia(hit);

  return {
    ...load,
    algoliaData: completeFromRecord(hit, record),
    summary,
    textGenerator: detailScreenTextGenerator(summary),
    isLoading: status === 'opening' || status === 'refreshing',
    refreshing: status === 'refreshing',
    isDataError: status === 'failed',
    isGone: status === 'gone',
    isCarSold: Boolean(isReserved) || checkSoldCar(record),
    shouldShowInspection: record !== undefined && isInspectionShown(record),
    isInspectionLoaded: load.inspectionReply !== undefined,
  };
}

/** The hit with which a similar car takes the page's place. */
export function toHitInPlace(car: SimilarCarEntry): KnownCar {
  return {
    ...createDetailFromSimilar(car),
    displayTrim: car.displayTrim ?? '',
    GCCspecs: car.GCCspecs ?? 1,
    certified_dealer_id: car.certified_dealer_id ?? 0,
    dealership_info: { logo_small: car.dealer_logo || car.dealership_info?.logo_small },
  };
}
