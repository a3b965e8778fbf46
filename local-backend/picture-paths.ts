import type { Language } from './wording.ts';

// Every picture that a reply names. No path begins with "/"; a reply adds it, or the origin, where the app wants one.

/** In the order of a car's gallery. Every car has the first four. */
export const photoAngles = [
  'front-quarter',
  'side',
  'rear-quarter',
  'dashboard',
  'front',
  'rear',
  'seats',
  'wheel',
] as const;
/** Half the way around a car, from its nose to its tail. The other half is the mirror image. */
export const spinAngles = [
  'front',
  'near-front',
  'front-quarter',
  'front-side',
  'side',
  'rear-side',
  'rear-quarter',
  'near-rear',
  'rear',
] as const;
export const SPIN_STEPS = 2 * (spinAngles.length - 1);
export const tierNames = ['vettora', 'autarko', 'mercanta'] as const;
export const sheetNames = ['ad-type', ...tierNames] as const;
export const bankNames = ['falaj', 'marjan', 'sidra', 'dhow', 'nakhla'] as const;
export const bannerNames = ['great-prices', 'family-suvs', 'sell-your-car'] as const;
export const campaignSymbols = [
  'bell-outline',
  'cash-multiple',
  'fire',
  'heart-outline',
  'magnify',
  'medal-outline',
  'new-box',
  'tag-outline',
] as const;

export type PhotoAngle = (typeof photoAngles)[number];
export type Angle = PhotoAngle | (typeof spinAngles)[number];
export type TierName = (typeof tierNames)[number];
export type SheetName = (typeof sheetNames)[number];
export type BankName = (typeof bankNames)[number];
export type BannerName = (typeof bannerNames)[number];
export type CampaignSymbol = (typeof campaignSymbols)[number];

export const picturePaths = {
  photo: (carId: number, angle: PhotoAngle) => `cars/${carId}/${angle}`,
  upload: (id: string) => `uploads/${id}`,
  /** `number` counts an area's photos from 1. */
  scratch: (carId: number, area: string, number: number) => `cars/${carId}/scratches/${area}/${number}`,
  feature: (id: string, language: Language) => `pictures/features/${id}/${language}`,
  sellerTag: (id: string, language: Language) => `pictures/seller-tags/${id}/${language}`,
  sellingPoint: (name: string) => `pictures/selling-points/${name}`,
  campaign: (symbol: CampaignSymbol) => `pictures/campaigns/${symbol}`,
  spinFrame: (carId: number, step: number) => `cars/${carId}/around/${step}`,
  tierLogo: (tier: TierName, look: 'live' | 'sold', language: Language) =>
    `pictures/tiers/${tier}/${look}/${language}`,
  sheet: (name: SheetName, language: Language) => `pictures/sheets/${name}/${language}`,
  tierBanner: (language: Language) => `pictures/tier-banner/${language}`,
  dealerLogo: (dealerId: number, size: 'small' | 'mini') => `pictures/dealers/${dealerId}/${size}`,
  bankLogo: (bank: BankName, look: 'colour' | 'grey') => `pictures/banks/${bank}/${look}`,
  makeLogo: (makeSlug: string) => `pictures/makes/${makeSlug}`,
  homeBanner: (name: BannerName, language: Language) => `pictures/banners/${name}/${language}`,
};
