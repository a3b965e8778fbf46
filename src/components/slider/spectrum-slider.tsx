/*
 * Draws a title, the present amount and a track with one thumb. With the type "price" a move
 * updates the amount at once and goes to the owner as text; with another type the thumb goes back
 * to the owner's value when it is let go. The first move of either kind removes the tooltip, and
 * the track then draws its default marker.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { formatPrice } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import { GlobalStyles } from '../layout/global-styles';
import { CurrencyText } from '../texts/currency-text';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { SliderTrack } from './slider-track';
import { useHeldRange } from './use-held-range';
import { useTooltipMarker } from './use-tooltip-marker';

export type SpectrumSliderProps = {
  /** Only "price" holds and reports a value. */
  sliderType: string;
  min: number;
  max: number;
  range: readonly number[];
  stepsValue?: number;
  /** Shown as given. */
  filterText?: string;
  isToolTipVisible?: boolean;
  sliderLength?: number;
  /**
   * Passed on undefined when left out, so the track's own default applies; the same goes for
   * `disabled`.
   */
  allowOverlap?: boolean;
  disabled?: boolean;
  /**
   * Colours the amount in the heading, not the track.
   */
  rangeColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  innerSliderStyles?: StyleProp<ViewStyle>;
  onPriceValueChange: (digits: string) => void;
};

const { colors, font_weights, typography } = AppTheme;

/** The price slider under which a screen draws the market's spectrum. */
export function SpectrumSlider(props: SpectrumSliderProps) {
  const { filterText, rangeColor = colors.black } = props;
  const translate = useTranslate();
  // Only the first entry of `range` counts. An empty range leaves `price` undefined, and the thumb
  // then stands at `min`.
  const [[price], hold] = useHeldRange(props.range);
  // The 1000 is a distance in the slider's own values: with `min` 5000 and `max` 80,000, the
  // tooltip counts as close to the start up to 6000 and close to the end from 79,000.
  const { marker, hideTooltip } = useTooltipMarker(props, 1000);

  function handleChange(next: number[]) {
    if (props.sliderType === 'price') {
      hold(next);
      // Plain digits without separators, such as "45500"; the grouped form is for display only.
      props.onPriceValueChange(String(next[0]));
    }
    hideTooltip();
  }

  return (
    <View style={[styles.slider, props.containerStyle]}>
      <View style={styles.heading}>
        <Text style={[GlobalStyles.smallSectionHeadings, faces.medium, styles.title]}>{filterText}</Text>
        <CurrencyText
          amountToShow={formatNumber(price)}
          style={[styles.price, faces.bold, { color: rangeColor }]}
        />
      </View>
      <SliderTrack
        values={[price ?? props.min]}
        min={props.min}
        max={props.max}
        step={props.stepsValue}
        allowOverlap={props.allowOverlap}
        disabled={props.disabled}
        sliderLength={props.sliderLength ?? ScreenDimensions.getScreenWidth() * 0.8}
        labels={[filterText || translate('filter_label_32')]}
        valueText={formatPrice(price ?? 0)}
        marker={marker}
        containerStyle={[styles.track, props.innerSliderStyles]}
        selectedStyle={isRTL() && styles.turned}
        onValuesChange={handleChange}
      />
    </View>
  );
}

/**
 * `turned` rotates the selected bar about its own centre, so its place and width on the rail stay
 * the same.
 */
const styles = StyleSheet.create({
  slider: { marginBottom: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, color: colors.black, fontWeight: font_weights.fw_500 },
  price: { fontSize: typography.lg, textAlign: 'right' },
  track: { alignSelf: 'center', marginStart: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
});
