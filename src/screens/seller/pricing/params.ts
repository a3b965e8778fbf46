import type { ShowToast } from '@/navigation/seller-params';

export type AdPricingParams = {
  /** The opener's toast, for a message that the screen closes with. */
  showBaseToast?: ShowToast;
  /** The ad is seller-managed: no success fee and no last price. Without it the ad's record decides. */
  isAutarko?: boolean;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    PricingComponentScreen: AdPricingParams | undefined;
  }
}
