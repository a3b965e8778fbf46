import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { formatPrice, getCurrency } from '@/helpers/units';

type RangeListener = (lower: number, upper: number) => void;

export type SliderListeners = {
  onYearValueChanged?: RangeListener;
  /** In kilometres. */
  onMileageValueChanged?: RangeListener;
  /** In units of the currency. */
  onPriceValueChanged?: RangeListener;
  /** In thousands a month. */
  onEMIValueChanged?: RangeListener;
  /** In thousands. */
  onDownPaymentValueChanged?: (value: number) => void;
  onInterestRateValueChanged?: (value: number) => void;
};

/** In the track's unit. With one thumb, `lower` and `upper` are the same. */
export type Reading = { lower: number; upper: number; min: number; max: number };

export type SliderMode = {
  text(reading: Reading): string;
  isChanged(reading: Reading): boolean;
  report(listeners: SliderListeners, reading: Reading): void;
};

const { DEFAULT_EMI_MAX, MAX_YEAR, MILEAGE_MAX, MILEAGE_MIN, PRICE_MAX, PRICE_MIN, YEAR_MIN } = AppConstants;

const currency = () => translate(getCurrency());
const latestYear = () =>
  Number.parseInt(String(FirebaseManager.sharedInstance.getRemoteConfigValueFor(MAX_YEAR)), 10);

// The figures run left to right in Arabic too, so the upper one comes first to stand over its thumb.
function thousands(lower: number | string, upper: number | string, isOpenEnded: boolean) {
  const plus = isOpenEnded ? '+' : '';
  // A link can begin a range beyond the track's end.
  if (isOpenEnded && Number(lower) > Number(upper)) return isRTL() ? `+${lower}k` : `${lower}k+`;
  return isRTL() ? `${plus}${upper}k-${lower}k` : `${lower}k-${upper}k${plus}`;
}

const year: SliderMode = {
  text: ({ lower, upper }) => (isRTL() ? `${upper}-${lower}` : `${lower}-${upper}`),
  isChanged: ({ lower, upper }) => lower !== YEAR_MIN || upper !== latestYear(),
  report: (on, { lower, upper }) => on.onYearValueChanged?.(lower, upper),
};

const mileage: SliderMode = {
  text: ({ lower, upper }) => `${thousands(lower, upper, upper >= MILEAGE_MAX)} ${translate('km_tag')}`,
  isChanged: ({ lower, upper }) => lower !== MILEAGE_MIN || upper !== MILEAGE_MAX,
  report: (on, { lower, upper }) => on.onMileageValueChanged?.(lower * 1000, upper * 1000),
};

const price: SliderMode = {
  text({ lower, upper }) {
    const figures = thousands(lower, upper, upper >= PRICE_MAX);
    return isRTL() ? `${figures} ${currency()}` : `${currency()} ${figures}`;
  },
  isChanged: ({ lower, upper }) => lower !== PRICE_MIN || upper !== PRICE_MAX,
  report: (on, { lower, upper }) => on.onPriceValueChanged?.(lower * 1000, upper * 1000),
};

const instalment: SliderMode = {
  text({ lower, upper, min, max }) {
    const from = lower === min ? min : lower.toFixed(1);
    const to = upper === max ? max : upper.toFixed(1);
    const isOpenEnded = upper >= DEFAULT_EMI_MAX;
    if (isRTL()) return `${thousands(from, to, isOpenEnded)} ${currency()}/${translate('month_label')}`;
    return `${currency()} ${from}-${to}${isOpenEnded ? 'k+' : 'k'}/mo`;
  },
  isChanged: ({ lower, upper, min, max }) => lower !== min || upper !== max,
  report: (on, { lower, upper }) => on.onEMIValueChanged?.(lower, upper),
};

export const downPayment: SliderMode = {
  text: ({ lower }) => formatPrice(Math.round(lower * 1000)),
  isChanged: ({ lower, min }) => lower !== min,
  report: (on, { lower }) => on.onDownPaymentValueChanged?.(lower),
};

const interestRate: SliderMode = {
  text: ({ lower }) => `${lower.toFixed(1)}%`,
  isChanged: ({ lower, min }) => lower !== min,
  report: (on, { lower }) => on.onInterestRateValueChanged?.(lower),
};

/** A slider's heading is also the name of its mode. */
export const SLIDER_MODES: ReadonlyMap<string, SliderMode> = new Map([
  ['filter_label_21', year],
  ['filter_label_22', mileage],
  ['filter_label_32', price],
  ['EMI (Instalment)', instalment],
  ['monthly', instalment],
  ['filter_label_16', downPayment],
  ['interest_rate_label', interestRate],
]);
