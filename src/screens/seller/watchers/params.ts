export type AdPriceWatcherParams = {
  /** The ad is seller-managed: no success fee. */
  isAutarko?: boolean;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    PriceWatchersComponentScreen: AdPriceWatcherParams | undefined;
  }
}
