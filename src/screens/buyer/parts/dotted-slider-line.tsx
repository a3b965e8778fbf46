/*
 * Puts a `SellerSlider` in a bordered box, with the two ends of its scale written below. The
 * amount belongs to the parent: it comes in as `range`, and a move of the slider goes out through
 * `handleValueChange` as plain digits, to return as a new `range`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DottedLineView } from '@/components/slider/dotted-line-view';
import { SellerSlider } from '@/components/slider/seller-slider';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppTheme } from '@/constants/app-theme';
import { formatThousands } from '@/helpers/amounts';
import { PRICE_STEP } from './price-step';

type Props = {
  min: number;
  max: number;
  /**
   * Falls back to `PRICE_STEP`, 500, the step that `shareInSteps` rounds to, so a bound computed
   * there lies on a whole step.
   */
  step?: number;
  /**
   * One amount in a tuple, not a low and a high one.
   */
  range: readonly [amount: number];
  /**
   * Gets the digits 0 to 9 with all else stripped: "45,500" arrives as "45500". A text without
   * digits arrives empty, which `Number` turns into 0.
   */
  handleValueChange: (digits: string) => void;
  /** What a screen reader calls the slider. */
  label: TranslationKey;
  /** Shown in place of the amount. */
  sliderCustomText?: TranslationKey;
};

const { colors, styleConstants, typography } = AppTheme;

/** The boxed slider on which a buyer picks an amount. */
export function DottedSliderLine({ step = PRICE_STEP, label, handleValueChange, ...scale }: Props) {
  // Follows the window, so the track gets a new length when the device is turned.
  const { width } = useWindowDimensions();

  // The ends are divided by 1000 before they are formatted: a `min` of 36,500 is handed on as
  // 36.5.
  return (
    <View style={styles.box}>
      <SellerSlider
        {...scale}
        label={useTranslation(label)}
        isCenterLabel
        isToolTipVisible
        sliderType="buyerPrice"
        stepsValue={step}
        sliderLength={width - 94}
        marginTop={26}
        marginBotttom={0}
        topPriceTextStyle={styles.amount}
        sliderContainerStyle={styles.track}
        onPriceValueChange={(amount) => handleValueChange(amount.replace(/\D/g, ''))}
      />
      <View style={styles.bounds}>
        <DottedLineView bottomText={formatThousands(scale.min / 1000)} bottomTextStyles={styles.bound} />
        <DottedLineView bottomText={formatThousands(scale.max / 1000)} bottomTextStyles={styles.bound} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingTop: 20,
    paddingBottom: 16,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_400,
  },
  amount: { fontSize: typography.xlg24, lineHeight: 32 },
  track: { alignItems: 'center' },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 14 },
  bound: { marginTop: 4, color: colors.gray_700 },
});
