import type { PortalCallbacks, SellerOrigin } from '@/navigation/seller-params';
import type { DelistReason } from '@/network/operations/seller-portal';

declare module '@/navigation/route-params' {
  interface RouteParams {
    RemoveQuestionaireScreen: (SellerOrigin & PortalCallbacks & { isAutarko?: boolean }) | undefined;
    FeedbackRemoveScreen: SellerOrigin & { delist_reason: DelistReason };
  }
}
