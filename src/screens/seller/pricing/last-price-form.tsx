/*
 * Lets a seller choose the last price on a slider whose ends follow from the ad's advertising
 * price. The chosen value is kept here and drives the slider, the fee line and the submit button.
 * Nothing is objected to before sending: errors come back as a refusal from the caller, and the
 * next move of the slider clears them through onEdit.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { SellerSlider } from '@/components/slider/seller-slider';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import type { PriceRefusal } from '@/store/seller-actions/prices';
import { PriceError } from '@/widgets/price-input/price-input';
import { sliderTitle } from '@/widgets/price-slider/price-slider';
import { sellingPriceFeeLine } from '@/widgets/success-fee/rules';
import { formStyles, useColumnWidth } from '../price-forms/styles';
import { useStartingValue } from '../price-forms/use-starting-value';
import { getLastPriceBounds } from './rules';

type Props = {
  ad: Partial<SellerPortalData>;
  refusal?: PriceRefusal;
  onEdit: () => void;
  onSubmit: (lastPrice: Numeric) => void;
};

export function LastPriceForm({ ad, refusal, onEdit, onSubmit }: Props) {
  const translate = useTranslate();
  // An ad without a last price starts from an empty string, which Number turns into 0 for the
  // slider and the submit check.
  const [lastPrice, setLastPrice] = useStartingValue<Numeric>(ad.lastPrice ?? '');
  // The chosen last price must come after the spread, or the fee would be worked out from the ad's
  // advertising price.
  const feeLine = sellingPriceFeeLine({ ...ad, price: lastPrice });

  function updateLastPrice(digits: string) {
    if (refusal) onEdit();
    setLastPrice(digits);
  }

  // Submit is disabled while the value equals the saved one. With no saved price both sides are 0,
  // so the slider must move first. A refusal about the price also keeps it disabled until an edit
  // clears that refusal; other refusals allow another try with the same value.
  return (
    <View>
      <SellerSlider
        {...getLastPriceBounds(ad.price)}
        showAsterisk
        sliderType="lastprice"
        filterText={translate('your_last_price')}
        filterTextStyle={sliderTitle()}
        stepsValue={AppConstants.ROUND_OF_VALUE}
        range={[Number(lastPrice)]}
        sliderLength={useColumnWidth()}
        marginTop={6}
        marginBotttom={0}
        childComponentAboveSlider={() => (
          <Text style={styles.hint}>{translate('last_price_disclaimer_desc')}</Text>
        )}
        onPriceValueChange={updateLastPrice}
      />
      <PriceError>{refusal?.reason}</PriceError>
      <QZButton
        title={translate('update_lst')}
        disabled={Number(lastPrice) === Number(ad.lastPrice ?? 0) || refusal?.isAboutPrice}
        containerStyle={formStyles.submit}
        onPress={() => onSubmit(lastPrice)}
      />
      {!!feeLine && <Text style={formStyles.feeLine}>{`*${feeLine}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 4, color: AppTheme.colors.gray_700 } });
