/*
 * Works out the success fee for a last price and shows it in a sentence inside a bottom sheet. The
 * fee is computed on each render from the two props, so it follows them; the sheet's handle goes
 * to the parent through `ref`.
 */
import type { Ref } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { translateWithAmounts } from '@/helpers/amounts';
import { calculateSuccessFee, type FeeCalculationRange } from '@/helpers/market/fees';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { Numeric } from '@/network/wire';
import { SellerSheet } from '../parts/seller-sheet';
import { badgeStyles } from './styles';

type LastPriceSheetProps = {
  ref: Ref<BottomSheetHandle>;
  lastPrice: Numeric;
  feeCalculationRanges: readonly FeeCalculationRange[];
};

/** What a last price does, and the fee that a sale at it costs. */
export function LastPriceSheet({ ref, lastPrice, feeCalculationRanges }: LastPriceSheetProps) {
  const translate = useTranslate();
  // `Number` turns a price that comes as text into a number, and an empty one into 0.
  const fee = calculateSuccessFee(feeCalculationRanges, Number(lastPrice));
  const text = translateWithAmounts('reject_offer_on_low_price', { fee });

  return (
    <SellerSheet
      ref={ref}
      enableHeader
      height={190}
      isDynamic={false}
      headerText={capitalizeFirstLetter(translate('last_price'))}
    >
      <Text style={badgeStyles.sentence}>{text}</Text>
    </SellerSheet>
  );
}
