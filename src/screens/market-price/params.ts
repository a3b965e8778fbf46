import type { PriceSummaryRange } from '@/network/operations/car-detail';
import type { SoldCar } from '@/network/operations/recent-transactions-data';
import type { MarketPriceCarDetail } from '@/widgets/price-bar/market-price-car-detail';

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
