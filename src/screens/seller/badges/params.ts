import type { ShowToast } from '@/navigation/seller-params';

export type SellerPortalBadgesParams = {
  /** A `BadgeType`. */
  badgeType?: number;
  /** The ad is seller-managed, and costs no success fee. */
  isAutarko?: boolean;
  /** Changes nothing: every badge ends on a view of its own. */
  showToast?: ShowToast;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    SellerPortalBadgesScreen: SellerPortalBadgesParams | undefined;
  }
}
