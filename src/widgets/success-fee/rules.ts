import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import {
  findBand,
  getAmountWithVAT,
  percentageFee,
  type SellerPricing,
  withVat,
} from '@/helpers/market/fees';
import { formatPrice, getCurrency } from '@/helpers/units';

export type FeeLine = Partial<SellerPricing> & {
  /** Names the fee only, not what the seller keeps. */
  forLastPrice?: boolean;
  /** Leaves out the leading "*". */
  withoutEstric?: boolean;
};

function byPercentage(price: number, percent: number) {
  return {
    text: getAmountWithVAT(isRTL() ? `%${percent}` : `${percent}%`, false, false),
    net: price - withVat(percentageFee(price, percent)),
  };
}

function byAmount(price: number, fee: number, isCurrencyLast: boolean) {
  const [currency, amount] = [translate(getCurrency()), getAmountWithVAT(fee, false)];
  return {
    text: isCurrencyLast ? `${amount} ${currency}` : `${currency} ${amount}`,
    net: price - withVat(fee),
  };
}

/** The fee in words, and what it leaves the seller: by percentage, else flat, else by the price's band. */
function feeOf({ feePercentage, flatFee, feeCalculationRanges = [], ...line }: FeeLine) {
  const price = Number(line.price);
  if (Number(feePercentage)) return byPercentage(price, Number(feePercentage));
  if (Number(flatFee)) return byAmount(price, Number(flatFee), isRTL());

  const bands = feeCalculationRanges.map((band) => ({ ...band, max: band.max ?? 'infinity' }));
  const band = findBand(bands, price);
  if (Number(band?.fee)) return byAmount(Math.trunc(price), Number(band?.fee), false);
  return Number(band?.percentage) ? byPercentage(price, Number(band?.percentage)) : undefined;
}

/** "AED 2,500 + VAT", "2%"; nothing where no fee applies. */
export const successFeeInWords = (pricing: Partial<SellerPricing>) => feeOf(pricing)?.text;

/** Nothing where no fee applies, or where it would leave the seller nothing. */
export function successFeeLine(line: FeeLine) {
  const fee = feeOf(line);
  if (!fee?.net) return undefined;

  const star = line.withoutEstric ? '' : '*';
  if (line.forLastPrice) {
    return `${star} ${translate('last_price_success_fee1')} ${fee.text} ${translate('last_price_success_fee2')}`;
  }
  const net = Math.trunc(fee.net);
  if (net <= 0) return undefined;
  const sentence = `${translate('advertising_price_success_fee1')} ${fee.text} ${translate('advertising_price_success_fee2')}`;
  return `${star}${sentence} ${formatPrice(net)}`;
}
