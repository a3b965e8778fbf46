/*
 * Gives each kind of filter slider its rules: how a reading is worded, when it counts as changed,
 * and which listener gets it in which unit. A mode is found in `SLIDER_MODES` by the slider's
 * heading and is handed a `Reading` in the track's unit, which `report` converts where the
 * listener expects another. The modes keep no state, and a missing listener is skipped.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { formatDistanceRange, formatPrice, formatPriceRange, formatYearRange } from '@/helpers/amounts';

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

/**
 * Modes for one thumb look at `lower` only, as `upper` repeats it.
 */
export type SliderMode = {
  text(reading: Reading): string;
  isChanged(reading: Reading): boolean;
  report(listeners: SliderListeners, reading: Reading): void;
};

const { DEFAULT_EMI_MAX, MAX_YEAR, MILEAGE_MAX, MILEAGE_MIN, PRICE_MAX, PRICE_MIN, YEAR_MIN } = AppConstants;

/**
 * Read at each call, so a setting that arrives after loading still counts. Going through a string
 * lets 2026 and '2026' give the same year.
 */
const latestYear = () =>
  Number.parseInt(String(FirebaseManager.sharedInstance.getRemoteConfigValueFor(MAX_YEAR)), 10);

/**
 * Compared with the fixed limits of the filter, not with the track's own `min` and `max`.
 */
const year: SliderMode = {
  text: ({ lower, upper }) => formatYearRange(lower, upper),
  isChanged: ({ lower, upper }) => lower !== YEAR_MIN || upper !== latestYear(),
  report: (on, { lower, upper }) => on.onYearValueChanged?.(lower, upper),
};

/**
 * The track counts in thousands: thumbs at 40 and 120 are reported as 40000 and 120000. At
 * `MILEAGE_MAX` the text is marked as open upwards.
 */
const mileage: SliderMode = {
  text: ({ lower, upper }) =>
    formatDistanceRange({ from: lower, to: upper, isOpen: upper >= MILEAGE_MAX }, translate('km_tag')),
  isChanged: ({ lower, upper }) => lower !== MILEAGE_MIN || upper !== MILEAGE_MAX,
  report: (on, { lower, upper }) => on.onMileageValueChanged?.(lower * 1000, upper * 1000),
};

/**
 * Also in thousands, so 25 is reported as 25000.
 */
const price: SliderMode = {
  text: ({ lower, upper }) => formatPriceRange({ from: lower, to: upper, isOpen: upper >= PRICE_MAX }),
  isChanged: ({ lower, upper }) => lower !== PRICE_MIN || upper !== PRICE_MAX,
  report: (on, { lower, upper }) => on.onPriceValueChanged?.(lower * 1000, upper * 1000),
};

const instalment: SliderMode = {
  // An end of the track is shown as it is, and a value between them with one decimal, so 12.34
  // reads 12.3. Only `DEFAULT_EMI_MAX` opens the range, so a track that ends lower has a closed
  // top.
  text({ lower, upper, min, max }) {
    const from = lower === min ? min : lower.toFixed(1);
    const to = upper === max ? max : upper.toFixed(1);
    return formatPriceRange({ from, to, isOpen: upper >= DEFAULT_EMI_MAX }, 'monthly');
  },
  isChanged: ({ lower, upper, min, max }) => lower !== min || upper !== max,
  report: (on, { lower, upper }) => on.onEMIValueChanged?.(lower, upper),
};

/**
 * The text is in whole units and the report in thousands: 12.5 is worded as 12500 but reported as
 * 12.5.
 */
export const downPayment: SliderMode = {
  text: ({ lower }) => formatPrice(Math.round(lower * 1000)),
  isChanged: ({ lower, min }) => lower !== min,
  report: (on, { lower }) => on.onDownPaymentValueChanged?.(lower),
};

/**
 * Rounds the text only: 7.46 reads 7.5%, and the listener still gets 7.46.
 */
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
