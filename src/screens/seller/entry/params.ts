import type { SellerOrigin } from '@/navigation/seller-params';

type SellParams = SellerOrigin & {
  /** The region in the page's address; the edition's own unless given. */
  city?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    SellBottom: SellParams | undefined;
    Sell1: SellParams | undefined;
  }
}
