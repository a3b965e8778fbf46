/*
 * Holds the slides of the finance introduction, as translation keys with a picture, and picks the
 * set for the region.
 */
import { AppImages } from '@/constants/app-images';
import { isKSA } from '@/constants/edition';
import type { ImageAsset } from '@/constants/image-asset';

export type Slide = { heading: string; text: string; picture: ImageAsset };

/**
 * The place in the list makes the keys: the second picture gets `finance_slider_2_title`. Moving a
 * picture therefore changes its words.
 */
const UAE_SLIDES: Slide[] = [
  AppImages.FINANCE_PRE,
  AppImages.DOWN_PAYMENT,
  AppImages.PAPER_WORK,
  AppImages.VALUATION,
  AppImages.BANK_SELECT,
  AppImages.INSURANCE,
  AppImages.CASH_BACK,
].map((picture, index) => ({
  heading: `finance_slider_${index + 1}_title`,
  text: `finance_slider_${index + 1}_subtitle`,
  picture,
}));

const KSA_SLIDES: Slide[] = [
  { heading: 'finance_details_title_3', text: 'finance_details_desc_3', picture: AppImages.PAPER_WORK },
  { heading: 'finance_details_title_5', text: 'finance_details_desc_5', picture: AppImages.BANK_SELECT },
  { heading: 'finance_details_title_6', text: 'finance_details_desc_6', picture: AppImages.INSURANCE },
];

/**
 * Returns the same array at each call, so the carousel's data does not change between draws.
 */
export const getSlides = () => (isKSA() ? KSA_SLIDES : UAE_SLIDES);
