import dayjs from 'dayjs';
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { formatShortDay } from '@/helpers/dates';
import { clamp, multipleOfCloses } from '@/helpers/numbers';
import { isSingular } from '@/helpers/units';
import type { SellerOffer, SellerPortalData } from '@/network/operations/seller-portal-data';

type Ad = Partial<SellerPortalData>;

export const COUNTER_STEP = AppConstants.ROUND_OF_VALUE;
const HOURS_TO_ANSWER = 48;

/** The hours left for an answer; the day of the offer when there are none. */
export function getDuration(timestamp: string, isActive: boolean) {
  const limit = FirebaseManager.sharedInstance.remoteConfig.offer_response_time_limit ?? HOURS_TO_ANSWER;
  // A clock that is behind the backend's gives no extra hour.
  const hoursPassed = Math.max(dayjs().diff(timestamp, 'hour', true), 0);
  const hoursLeft = Math.ceil(Number(limit) - hoursPassed);
  // An unreadable time shows nothing.
  if (!isActive || !(hoursLeft > 0)) return formatShortDay(timestamp);
  return `${hoursLeft} ${translate(isSingular(hoursLeft) ? 'hour_left' : 'hours_left')}`;
}

/** Turned down for the seller, who can still answer it himself. */
export const wasRejected = ({ offerStatusIcon, dealStatusIcon }: SellerOffer) =>
  [offerStatusIcon, dealStatusIcon].includes('negative');

/** 0 when the seller has set none. */
export const lastPriceOf = ({ lastPrice }: Ad) => Math.trunc(Number(lastPrice)) || 0;

/** A counter offer never raises the last price, and sets none. */
export const lowersLastPrice = (ad: Ad, price: number) => lastPriceOf(ad) > price;

/** The slider of a counter offer. Nothing when the offer is too near the price, or the earlier counter. */
export function counterScaleOf({ price, counterPrice }: Pick<SellerOffer, 'price' | 'counterPrice'>, ad: Ad) {
  const earlier = Number(counterPrice);
  const lowest = Number(price) + COUNTER_STEP;
  const max = (earlier || Number(ad.price)) - COUNTER_STEP;
  if (!(lowest <= max)) return undefined;

  const ceiling = earlier ? max - COUNTER_STEP : max;
  const lastPrice = lastPriceOf(ad);
  const suggested = lastPrice > lowest ? Math.min(lastPrice, ceiling) : (ceiling + lowest) / 2;
  return {
    // A slider needs at least one step.
    min: lowest === max ? lowest - COUNTER_STEP : lowest,
    max,
    // Never the buyer's own price.
    suggestion: clamp(multipleOfCloses(suggested, COUNTER_STEP), lowest, max),
  };
}
