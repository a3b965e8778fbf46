import type { Language } from '@/config/language';
import { translate } from '@/config/translate';
import { beforeVat, formatPrice } from '@/helpers/amounts';
import { netPriceOf, type SellerPricing, successFeeOf } from '@/helpers/market/fees';

export type FeeLine = SellerPricing & {
  /** Names the fee only, not what the seller keeps. */
  forLastPrice?: boolean;
  /** Leaves out the leading "*". */
  withoutEstric?: boolean;
};

/** "AED 2,500 + VAT", "2%"; nothing where no fee applies. */
export function successFeeInWords(pricing: SellerPricing, language?: Language) {
  const fee = successFeeOf(pricing);
  if (!fee) return undefined;
  return beforeVat('percent' in fee ? `${fee.percent}%` : formatPrice(fee.flat, language), language);
}

/** "Success fee of 2% applies to your selling price"; nothing where no fee applies. */
export function sellingPriceFeeLine(pricing: SellerPricing) {
  const fee = successFeeInWords(pricing);
  return fee && `${translate('last_price_success_fee1')} ${fee} ${translate('last_price_success_fee2')}`;
}

/** Nothing where no fee applies, or where it would leave the seller nothing. */
export function successFeeLine({ forLastPrice, withoutEstric, ...pricing }: FeeLine) {
  const net = netPriceOf(pricing);
  if (!net) return undefined;

  const star = withoutEstric ? '' : '*';
  if (forLastPrice) return `${star} ${sellingPriceFeeLine(pricing)}`;
  if (net < 1) return undefined;
  const [before, after] = [
    translate('advertising_price_success_fee1'),
    translate('advertising_price_success_fee2'),
  ];
  return `${star}${before} ${successFeeInWords(pricing)} ${after} ${formatPrice(Math.trunc(net))}`;
}
