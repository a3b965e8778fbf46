import type { PriceSummaryRange } from '@/network/operations/car-detail';
import type { SoldCar } from '@/network/operations/recent-transactions-data';
import type { Numeric } from '@/network/wire';

/** The car whose market value is explained, in the words of the page that opens it. */
export type MarketPriceCarDetail = {
  title: string;
  imageUrl?: string;
  year?: string;
  /** With its currency. */
  price?: string;
  /** With its unit. */
  mileage?: string;
  mileageUnit?: string;
  /** The price that the pin marks. */
  value?: Numeric;
  explanation?: string;
  /** For the seller: the pin reads "Your car" and shows no photo. */
  hideImage?: boolean;
};

export type MarketPriceDetailsParams = {
  carDetail: MarketPriceCarDetail;
  prices?: PriceSummaryRange;
  /** Opened from a car's page, and not from the seller's portal. The two have events of their own. */
  detailScreen?: boolean;
  firebaseEventParams?: object;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    MarketPriceDetails: MarketPriceDetailsParams;
    RecentTransactionDetails: { carItem: SoldCar };
    DealTypeDetail: undefined;
  }
}
