import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { CarFeatureHighlights, OverviewRow } from '@/network/operations/car-extras';
import type { KnownCar } from '@/search/car/known-car';

const WARRANTY = 'car_features_9';
const SERVICE_CONTRACT = 'service_contract_expires_label';
const ROWS_WITHOUT_INFO = ['car_highlights_key_9', 'car_highlights_key_12'];

export const sharesFeatures = (car: KnownCar, record: CarDetailResponse) =>
  !(Number(car.certified_dealer_id) > 0) || Boolean(record.car?.dealership_info?.show_features);

/** What a list knows of the features, for a page whose record could not be loaded. */
export const createFeatureListData = ({ highlightsNew, highlights }: KnownCar) =>
  highlightsNew?.length ? highlightsNew : (highlights ?? []);

export const hasInfo = (row: OverviewRow) =>
  !!row.info_icon_visible && !ROWS_WITHOUT_INFO.includes(row.t_key);

/** The free warranty has a web page; every other row is explained by two texts, named by their keys. */
export function explanationOf({ t_key }: OverviewRow, highlights: CarFeatureHighlights) {
  const included = highlights.whats_included?.[0];
  if (t_key === WARRANTY && included?.title?.includes('free') && included.clickUrl) return { page: included };
  return {
    sheet: {
      header: t_key,
      body: t_key === SERVICE_CONTRACT ? 'service_option_8_text' : 'service_option_1_text',
    },
  };
}
