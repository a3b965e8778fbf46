import type { SellerOrigin } from '@/navigation/seller-params';
import type { SellerAdItem } from '@/network/operations/seller-account';
import type { Id } from '@/network/wire';

export type PortalParams = SellerOrigin & {
  data?: { token?: string; sellerId?: Id };
  /** Without one the backend answers with the seller's first live car. */
  carId?: Id;
  sellerAdData?: Partial<SellerAdItem>;
  /** The section that opens by itself once the ad has loaded. */
  subScreenName?: string;
  /** Opens the removal's confirmation at once. */
  fromDeleteAccountScreen?: boolean;
  /** Changes nothing. */
  fromAdsListing?: boolean;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    BaseSeller: PortalParams | undefined;
  }
}
