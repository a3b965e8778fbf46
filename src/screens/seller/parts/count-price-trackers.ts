import type { SellerPortalData } from '@/network/operations/seller-portal-data';

/** The buyers who wait for a lower price now. */
export const countPriceTrackers = ({ buyerOffers, offersWithoutPrice }: Partial<SellerPortalData>) =>
  (buyerOffers?.length ?? 0) + (offersWithoutPrice?.length ?? 0);
