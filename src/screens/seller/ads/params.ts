/*
 * Merges a `SellerAdsList` entry, whose origin may be missing, into `RouteParams`.
 */
import type { SellerOrigin } from '@/navigation/seller-params';

declare module '@/navigation/route-params' {
  interface RouteParams {
    SellerAdsList: SellerOrigin | undefined;
  }
}
