/*
 * Draws the mileage and price step and ties its two halves together. usePriceForm holds the values
 * and the estimate, and useSellLead sends the car; the button runs the form's submit, which checks
 * the values, writes them to the car and only then calls the lead's submit. A spinner stands in
 * for the price slider until the first estimate is answered, and the button waits for it too. The
 * box for a typed price appears once a price reaches the end of the scale.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { InputWIthIncrementDecrement } from '@/components/inputs/input-with-increment-decrement';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { SellerSlider } from '@/components/slider/seller-slider';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { formatPrice } from '@/helpers/amounts';
import { englishCurrency } from '@/helpers/units';
import type { SellCarObject } from '@/network/operations/sell';
import { PriceSlider, ScaleLabels, sliderTitle } from '@/widgets/price-slider/price-slider';
import { PRICE_STEP } from '@/widgets/price-slider/rules';
import { MARGIN } from '../../parts/sell-screen';
import { LeadRefusal } from '../lead/lead-refusal';
import { useSellLead } from '../lead/use-sell-lead';
import { MILEAGE_STEP, mileageScaleOf } from './rules';
import { usePriceForm } from './use-price-form';

const { colors, typography } = AppTheme;

/** Keeps a thumb at the end of its track clear of the screen's edge. */
const TRACK_INSET = 10;

export function PriceForm({ car }: { car: SellCarObject }) {
  // Must come before the form, which takes this submit as its last step. While the lead is
  // loading, the sliders, the price box and the button are disabled, so the values on screen stay
  // those that were sent.
  const lead = useSellLead(car);
  const form = usePriceForm(car, lead.submit);
  // The slider's maximum lies one step of 1000 above the top that the end label names: with a top
  // of 300000 it runs to 301000 and the label says "300k". The unit follows the car's specs, as
  // does the top.
  const { unit, max, endLabels } = mileageScaleOf(car);
  // Used both as the visible title and as the accessible name of the box, which has no label of
  // its own.
  const typedPriceTitle = `Enter asking price (${englishCurrency()})`;
  // The sliders need their length in points, so both insets are taken off on each side: on a
  // screen 400 wide, with a margin of 16, that leaves 400 - 2 * (16 + 10) = 348. It has to agree
  // with the padding of the slider style and of the scrolling column around this form.
  const width = ScreenDimensions.getScreenWidth() - 2 * (MARGIN + TRACK_INSET);

  return (
    <>
      <View style={styles.slider}>
        <SellerSlider
          isToolTipVisible
          sliderType="mileage"
          filterText="Mileage (approx)"
          filterTextStyle={sliderTitle()}
          min={0}
          max={max}
          stepsValue={MILEAGE_STEP}
          range={[Number(form.mileage)]}
          mileageUnit={unit}
          sliderLength={width}
          marginTop={22}
          marginBotttom={0}
          disabled={lead.isLoading}
          onMileageValueChange={form.setMileage}
        />
        <ScaleLabels labels={endLabels} />
      </View>

      <View style={[styles.slider, styles.price]}>
        {form.isFairPriceLoading ? (
          <Spinner />
        ) : (
          <PriceSlider
            title="Set your price"
            scale={form.scale}
            price={form.price}
            width={width}
            endLabels={[formatPrice('1k', 'en'), formatPrice('+190k', 'en')]}
            disabled={lead.isLoading}
            onChange={form.setPrice}
          />
        )}
      </View>

      {form.isTyped && (
        <View style={styles.typedPrice}>
          <Text style={[styles.typedPriceTitle, faces.medium]}>{typedPriceTitle}</Text>
          <InputWIthIncrementDecrement
            aria-label={typedPriceTitle}
            value={form.price}
            disabled={lead.isLoading}
            placeholder="Enter price"
            maxLength={9}
            errorMessage={form.priceError}
            inputBackgroundColor={colors.white}
            leftIcon={<Icon avoidTransform source={AppIcons.INPUT_PRICE_ICON} size={20} />}
            onChangeText={form.setPrice}
            onFocus={form.clearError}
            incrementPressed={() => form.stepPrice(PRICE_STEP)}
            decrementPressed={() => form.stepPrice(-PRICE_STEP)}
          />
        </View>
      )}

      <QZButton
        title="Continue"
        loading={lead.isLoading}
        disabled={lead.isLoading || form.isFairPriceLoading}
        containerStyle={styles.button}
        onPress={form.submit}
      />
      <LeadRefusal visible={lead.isRefused} onLeave={lead.leave} />
      {lead.updatePrompt}
    </>
  );
}

/**
 * The minimum height holds the place of the price slider while the spinner is there, which limits
 * how far the parts below jump. The automatic top margin pushes the button to the bottom when the
 * content is shorter than the page; this relies on the parent column growing to fill it.
 */
const styles = StyleSheet.create({
  slider: { paddingHorizontal: TRACK_INSET },
  price: { minHeight: 110, marginTop: 40 },
  typedPrice: { gap: 10, marginTop: 20, padding: MARGIN, borderRadius: 12, backgroundColor: colors.gray_200 },
  typedPriceTitle: { fontSize: typography.md },
  button: { marginTop: 'auto', paddingTop: 24 },
});
