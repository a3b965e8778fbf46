import { translate } from '@/config/translate';
import { formatDistance, formatPrice } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';

export type SellerScale = {
  sliderType: 'mileage' | 'price' | 'buyerPrice' | 'lastprice' | 'badge';
  min: number;
  /** For a mileage or a badge, one step above the figure that the top of the track should read. */
  max: number;
  stepsValue?: number;
  mileageUnit?: string;
  /** A translation key that takes the place of a buyer's amount. */
  sliderCustomText?: string | null;
};

export function sellerSliderText(
  value: number | undefined,
  { sliderType, min, max, stepsValue = 0, mileageUnit = '', sliderCustomText }: SellerScale,
): string {
  const top = max - stepsValue;
  const isOverTheTop = value === undefined || value > max;

  if (sliderType === 'mileage') {
    if (value === undefined || value <= min) return formatDistance(0, mileageUnit);
    return formatDistance(value < max ? value : `${formatNumber(top)}+`, mileageUnit);
  }
  if (sliderType === 'buyerPrice' && sliderCustomText) return translate(sliderCustomText);
  if (sliderType === 'badge' && isOverTheTop) return formatPrice(top);
  return formatPrice(value ?? 0);
}
