export type AdPerformanceParams = {
  /** The ad is seller-managed: buyers call and write to the seller, and make no offers through us. */
  isAutarko?: boolean;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    AdPerformanceComponentScreen: AdPerformanceParams | undefined;
  }
}
