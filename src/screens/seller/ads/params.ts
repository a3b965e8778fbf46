import type { SellerOrigin } from '@/navigation/route-params';

declare module '@/navigation/route-params' {
  interface RouteParams {
    SellerAdsList: SellerOrigin | undefined;
  }
}
