import type { CarPageCallbacks } from '@/search/car/buyer-action-params';
import type { CarInfoObject } from '@/search/car/car-info-object';
import type { KnownCar } from '@/search/car/known-car';

export type PriceDropParams = Partial<Pick<CarPageCallbacks, 'onRefused'>> & {
  data: CarInfoObject;
  algoliaData?: KnownCar;
  /** Gets the amount that a signed-in buyer chose, else an empty text. */
  onPriceDropSet?: (price: number | '') => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    PriceDropScreen: PriceDropParams;
  }
}
