import { isSoldForDeepLinkAndNotification } from '@/helpers/market/listings';
import { makeTitleCase } from '@/helpers/text';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import type { CarDetailParams } from './params';

const TITLE_BAR_OFFSET = 200;

export function initializeData({ data, ids, make, model, year }: CarDetailParams): KnownCar {
  if (!ids) return { ...data };
  const [inspectionID, carID] = ids.split('-');
  return {
    ...data,
    inspectionID: Number(inspectionID) || 0,
    carID: Number(carID) || 0,
    displayMake: makeTitleCase(make),
    displayModel: makeTitleCase(model),
    year: Number(year) || 0,
  };
}

export function isKnownByMoreThanIds(car: KnownCar) {
  return Object.keys(car).length > 2;
}

/** A successful reply may still be a text, an error list or a message without a car's facts. */
export function isRecord(reply: unknown): reply is CarDetailResponse {
  return Boolean((reply as CarDetailResponse | null | undefined)?.car?.info);
}

export function showsTitleBar(scrollOffset: number) {
  return scrollOffset >= TITLE_BAR_OFFSET;
}

/** A return to the page brings no car, or the very one it came with. */
export function isNewOpening(next: CarDetailParams, last: CarDetailParams) {
  const namesCar = Boolean(next.data ?? next.ids);
  return namesCar && (next.data !== last.data || next.ids !== last.ids || next.subScreen !== last.subScreen);
}

export function isOnSale(record: CarDetailResponse | undefined) {
  return !isSoldForDeepLinkAndNotification(record?.car?.inspectionStatus);
}
