/*
 * Adds the removal screens' parameters to the shared route types; the questionnaire may open
 * without any, but feedback needs a car and a reason.
 */
import type { PortalCallbacks, SellerOrigin } from '@/navigation/seller-params';
import type { DelistReason } from '@/network/operations/seller-portal';
import type { Id } from '@/network/wire';

declare module '@/navigation/route-params' {
  interface RouteParams {
    RemoveQuestionaireScreen: (SellerOrigin & PortalCallbacks & { isAutarko?: boolean }) | undefined;
    FeedbackRemoveScreen: SellerOrigin & { carId: Id; delist_reason: DelistReason };
  }
}
