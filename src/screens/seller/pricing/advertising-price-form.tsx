/*
 * Lets a seller pick a new advertising price, by slider or typed digits, and hands it to the
 * caller on submit. The price lives in this form's state: both inputs write to it, and the
 * objection, the market bar and the fee line are worked out from it on each render. An objection
 * is found here before anything is sent, while a refusal comes from the caller after a save and is
 * lifted by the next edit.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { SellerSlider } from '@/components/slider/seller-slider';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { formatThousands } from '@/helpers/amounts';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import type { PriceRefusal } from '@/store/seller-actions/prices';
import { PriceError, PriceInput } from '@/widgets/price-input/price-input';
import { ScaleLabels, sliderTitle } from '@/widgets/price-slider/price-slider';
import { isAtEndOf } from '@/widgets/price-slider/rules';
import { SuccessFeeView } from '@/widgets/success-fee/success-fee-view';
import { formStyles, useColumnWidth } from '../price-forms/styles';
import { useStartingValue } from '../price-forms/use-starting-value';
import { PriceSummaryBlock } from './price-summary-block';
import { getAdvertisingPriceBounds, getOpeningBounds, getPriceObjection } from './rules';

type Props = {
  ad: Partial<SellerPortalData>;
  hasFeeLine: boolean;
  refusal?: PriceRefusal;
  onEdit: () => void;
  onSubmit: (price: Numeric) => void;
};

/** It holds the price itself, so that a drag draws nothing else anew. */
export function AdvertisingPriceForm({ ad, hasFeeLine, refusal, onEdit, onSubmit }: Props) {
  const translate = useTranslate();
  const [price, setPrice] = useStartingValue<Numeric>(ad.price ?? '');
  // Decided once, at the first render, against bounds with a fixed spectrum top. Nothing sets it
  // back to false, so a field that has appeared stays when the slider moves inward again.
  const [isPriceInputFieldShown, setPriceInputFieldShown] = useState(() =>
    isAtEndOf(getOpeningBounds(ad), price),
  );
  const bounds = getAdvertisingPriceBounds(ad);
  const objection = getPriceObjection(ad, price);

  function updateAdvertisingPrice(digits: string) {
    // The caller is told only while a refusal is showing, so other drag steps change just this
    // form's state.
    if (refusal) onEdit();
    setPrice(digits);
  }

  function onPriceValueChange(digits: string) {
    // Reaching an end of the slider brings up the field, where a price beyond that end can be
    // typed. Typed digits skip this check and go straight to updateAdvertisingPrice.
    if (isAtEndOf(bounds, digits)) setPriceInputFieldShown(true);
    updateAdvertisingPrice(digits);
  }

  // An objection takes the error line ahead of a refusal. Submit is disabled by an objection or an
  // unchanged price, compared as numbers, so "100000" equals 100000. The scale labels get the
  // bounds divided by 1,000: 82,300 is passed on as 82.3.
  return (
    <View>
      <SellerSlider
        {...bounds}
        sliderType="price"
        filterText={translate('advertising_price')}
        filterTextStyle={sliderTitle()}
        stepsValue={AppConstants.ROUND_OF_VALUE}
        range={[Number(price)]}
        sliderLength={useColumnWidth()}
        marginTop={6}
        marginBotttom={0}
        onPriceValueChange={onPriceValueChange}
      />
      <ScaleLabels labels={[bounds.min, bounds.max].map((bound) => formatThousands(bound / 1000))} />
      {isPriceInputFieldShown && <PriceInput value={price} onChange={updateAdvertisingPrice} />}
      <PriceError>{objection ?? refusal?.reason}</PriceError>
      <PriceSummaryBlock ad={ad} price={price} />
      <QZButton
        title={translate('update_adv')}
        disabled={!!objection || Number(price) === Number(ad.price)}
        containerStyle={formStyles.submit}
        onPress={() => onSubmit(price)}
      />
      {hasFeeLine && <SuccessFeeView {...ad} price={price} />}
    </View>
  );
}
