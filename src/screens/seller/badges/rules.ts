import type { TranslationKey } from '@/config/texts/translation-key';
import { AppConstants } from '@/constants/app-constants';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType, getPriceDropPercent, URGENT_SALE_DAYS } from '@/helpers/market/seller-badges';
import { floorValueTo500, multipleOfCloses, toBoolien } from '@/helpers/numbers';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import type { Bounds } from '../price-forms/bounds';

type Ad = Partial<SellerPortalData>;
type Guidance = Partial<SellerPortalData['guidance']>;

const { GREAT_PRICE_LABEL: GREAT, GOOD_PRICE_LABEL: GOOD, FAIR_DEAL_LABEL: FAIR } = StaticTexts;

const stepUp = (value: number) => multipleOfCloses(Math.trunc(value), AppConstants.ROUND_OF_VALUE);
const stepDown = (value: number | undefined) => floorValueTo500(Number(value)) || 0;

export const getNegotiableBounds = (negotiablePrice: number): Bounds => ({
  min: stepUp(negotiablePrice / 2),
  max: Math.trunc(negotiablePrice),
});

export const getPriceDroppedBounds = (droppedPrice: number): Bounds => ({
  min: stepUp(droppedPrice / 2),
  max: stepUp(droppedPrice),
});

/** The whole percent on the preview's price-dropped chip: of the price that buyers saw before the cut. */
export const getPreviewDrop = ({ price, oldPrice }: Ad, workingPrice: Numeric) =>
  Number(workingPrice) < Number(price)
    ? getPriceDropPercent(price, workingPrice)
    : getPriceDropPercent(oldPrice, price);

export function getDaysError(days: Numeric): TranslationKey | undefined {
  if (days === '') return 'empty_days_error';
  if (Number(days) > URGENT_SALE_DAYS.most) return 'days_cannot_greater_10';
  return Number(days) < URGENT_SALE_DAYS.least ? 'days_cannot_less_3' : undefined;
}

/** The levels to choose from. A car at a good price has only one left, and so no choice. */
export function getDealChoices({ badges }: Ad): string[] {
  if (toBoolien(badges?.good_price)) return [];
  if (toBoolien(badges?.high_price)) return [GREAT, GOOD, FAIR];
  return toBoolien(badges?.fair_price) ? [GREAT, GOOD] : [];
}

/** The deal form opens just inside the great price. */
export function getDealStart(guidance: Guidance = {}, carLevel: string) {
  const greatTop = Number(guidance.good_min) - 1;
  const tops: Record<string, number | undefined> = { [GOOD]: greatTop, [FAIR]: guidance.max };
  const isRated = carLevel in tops;
  return {
    price: greatTop > 0 ? greatTop : isRated ? 10_000 : 20_000,
    bounds: {
      min: stepDown(guidance.min) || 1000,
      max: Math.max(stepDown(isRated ? tops[carLevel] : guidance.fair_max), 0) || 500_000,
    },
  };
}

/** The highest price of a level. */
export function getPriceOfLevel({ good_min, fair_min, fair_max, max }: Guidance = {}, level: string) {
  if (level === GREAT) return stepDown(good_min);
  if (level === GOOD) return stepDown(fair_min) ? Number(fair_min) : stepDown(max);
  return stepDown(fair_max);
}

/** A badge is one change with the price that earns it, wherever it is applied. */
export const changeOfBadge = (badgeType: BadgeType) =>
  badgeType === BadgeType.negotiable ? 'last price badge' : 'price badge';
