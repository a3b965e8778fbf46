import { openAds } from '../seller.ts';
import type { Stop } from '../stop.ts';

export const sellerEntryStops: Stop[] = [
  { name: 'seller-ads', account: 'seller', steps: [openAds], shows: 'live_ads' },
];
