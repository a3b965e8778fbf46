import type { KnownCar } from '@/search/car/known-car';

export type CarDetailParams = {
  /** The car as a list, a similar car or a notification knows it. */
  data?: KnownCar;
  /** For analytics: a value of `DETAIL_SOURCE_HASH`. */
  source?: string;
  /** The action that a link asks for. */
  subScreen?: string;
  /** The campaign or notification that led here. */
  eventID?: string;
  /** Called when the car joins or leaves the favourites. */
  refresh?: () => void;
  /** "<inspection id>-<car id>", from a link that knows no more than these and the three below. */
  ids?: string;
  make?: string;
  model?: string;
  year?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    CarDetail: CarDetailParams | undefined;
  }
}
