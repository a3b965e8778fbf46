/*
 * Builds the flat car that other screens receive, first from what the list knew and then, if a
 * record has arrived, with the record's values laid over it. Absent values become 0 or an empty
 * string, except for the optional fields.
 */
import { formatString } from '@/helpers/numbers';
import type { CarDetailResponse, DetailCar } from '@/network/operations/car-detail';
import type { KnownCar } from './known-car';

/** The car as the test-drive, question and assistant screens get it. */
export type TestDriveData = {
  carID: number;
  inspectionID: number;
  displayMake: string;
  displayModel: string;
  displayTrim: string;
  year: number;
  salePrice: number;
  bodyType: string;
  colorPaint: string;
  photo: string;
  /**
   * An empty string means unknown, which keeps it apart from a car with 0 on the clock.
   */
  mileage: number | '';
  GCCspecs?: number;
  /** The id of a configured city. */
  city?: number;
  cashOnly?: string;
  /**
   * Comes from the record; a car built from the hit alone lacks it.
   */
  monthly_price?: number;
  callBackPoints: NonNullable<DetailCar['callBackPoints']>;
  callBackSuccessMsg: string;
};

export function getTestDriveData(hit: KnownCar, record?: CarDetailResponse): TestDriveData {
  const listed: TestDriveData = {
    carID: hit.carID ?? 0,
    inspectionID: hit.inspectionID ?? 0,
    displayMake: hit.displayMake ?? '',
    displayModel: hit.displayModel ?? '',
    displayTrim: hit.displayTrim ?? '',
    year: hit.year ?? 0,
    salePrice: hit.salePrice ?? 0,
    bodyType: hit.bodyType ?? '',
    colorPaint: hit.colorPaint ?? '',
    photo: hit.photo ?? '',
    mileage: hit.mileage ?? '',
    GCCspecs: hit.GCCspecs,
    city: hit.city,
    cashOnly: hit.cashOnly,
    callBackPoints: '',
    callBackSuccessMsg: '',
  };
  if (!record?.car) return listed;

  const { id, info, others, callBackPoints, callBackSuccessMsg } = record.car;
  // Inspection id, trim, photo, mileage, specifications, city and `cashOnly` stay as listed. The
  // fields named here are replaced even by a blank: a record without `info` gives an empty make
  // and year 0.
  return {
    ...listed,
    carID: Number(id) || 0,
    displayMake: info?.make ?? '',
    displayModel: info?.model ?? '',
    year: Number(info?.year) || 0,
    salePrice: formatString(info?.price) || 0,
    bodyType: info?.bodyType ?? '',
    colorPaint: info?.colorPaint?.color ?? '',
    monthly_price: others?.monthly_price,
    callBackPoints: callBackPoints ?? '',
    callBackSuccessMsg: callBackSuccessMsg ?? '',
  };
}
