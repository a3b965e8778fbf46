/*
 * Draws a slider with one thumb under a heading that shows its value. `useHeldRange` holds the
 * value that `range` supplies, and the text is derived from it on each render. A change on the
 * track goes to the owner's callback first, then into the held value, and then hides the tooltip.
 * The text and the track read `min`, `max` and `stepsValue` from the same props, so they agree on
 * the scale.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { logData } from '@/helpers/debug-helpers';
import { GlobalStyles } from '../layout/global-styles';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { type SellerScale, sellerSliderText } from './seller-slider-text';
import { SliderStyles } from './slider-styles';
import { SliderTrack } from './slider-track';
import { useHeldRange } from './use-held-range';
import { useTooltipMarker } from './use-tooltip-marker';

type HeadingProps = {
  /** Shown as given. */
  filterText?: string;
  /** The heading above the value, both centred. */
  isPriceBadge?: boolean;
  isCenterLabel?: boolean;
  showAsterisk?: boolean;
  /**
   * Black when missing. A colour in `topPriceTextStyle` is applied later and wins.
   */
  rangeColor?: string;
  filterTextStyle?: StyleProp<TextStyle>;
  topPriceTextStyle?: StyleProp<TextStyle>;
};

export type SellerSliderProps = SellerScale &
  HeadingProps & {
    /**
     * Only the first entry is used. If there is none, the thumb stands at `min`.
     */
    range: readonly number[];
    isToolTipVisible?: boolean;
    /** What a screen reader calls a slider that shows no heading. */
    label?: string;
    /**
     * Defaults to the screen's width less 80, so 310 on a screen of 390.
     */
    sliderLength?: number;
    marginTop?: number;
    marginBotttom?: number;
    allowOverlap?: boolean;
    disabled?: boolean;
    childComponentAboveSlider?: () => ReactNode;
    sliderContainerStyle?: StyleProp<ViewStyle>;
    onMileageValueChange?: (digits: string) => void;
    /**
     * Called for each `sliderType` other than a mileage, the badge included.
     */
    onPriceValueChange?: (digits: string) => void;
  };

const { colors, font_weights, typography } = AppTheme;

export function SellerSlider(props: SellerSliderProps) {
  const { sliderType, marginTop = 20, marginBotttom = 20 } = props;
  const translate = useTranslate();
  const [[value], hold] = useHeldRange(props.range);
  const { marker, hideTooltip } = useTooltipMarker(props, 500);
  const isMileage = sliderType === 'mileage';
  // For the heading, where a custom text may replace a buyer's amount. The track gets a text made
  // without it, and so the amount itself. At the top, a mileage with `max` 205000 and `stepsValue`
  // 5000 reads as 200000 with a plus.
  const valueText = sellerSliderText(value, props);

  // The owner is told before the value is held. If its callback throws, the error is logged, the
  // old value stays held and the tooltip stays up.
  function handleChange(next: number[]) {
    try {
      (isMileage ? props.onMileageValueChange : props.onPriceValueChange)?.(String(next[0]));
      hold(next);
      hideTooltip();
    } catch (error) {
      logData('SellerSlider', error);
    }
  }

  // The track's label is the first of `label`, `filterText` and a translated default that is not
  // empty, so an empty string counts as missing.
  return (
    <View style={{ marginBottom: marginBotttom }}>
      <Heading {...props} valueText={valueText} />
      {props.childComponentAboveSlider?.()}
      <SliderTrack
        values={[value ?? props.min]}
        min={props.min}
        max={props.max}
        step={props.stepsValue}
        allowOverlap={props.allowOverlap}
        disabled={props.disabled}
        sliderLength={props.sliderLength ?? ScreenDimensions.getScreenWidth() - 80}
        labels={[
          props.label || props.filterText || translate(isMileage ? 'filter_label_22' : 'filter_label_32'),
        ]}
        valueText={sellerSliderText(value, { ...props, sliderCustomText: null })}
        marker={marker}
        containerStyle={[SliderStyles.sliderStyle, { marginTop }, props.sliderContainerStyle]}
        onValuesChange={handleChange}
      />
    </View>
  );
}

/**
 * Has two layouts: a badge stacks title and value, and otherwise both share a row. The value's
 * text comes ready from `SellerSlider`, and only the asterisk is added here.
 */
function Heading({
  valueText,
  filterText,
  isPriceBadge,
  isCenterLabel,
  showAsterisk,
  rangeColor: color = colors.black,
  filterTextStyle,
  topPriceTextStyle,
}: HeadingProps & { valueText: string }) {
  const asterisk = showAsterisk ? '*' : '';

  if (isPriceBadge) {
    return (
      <View>
        <Text style={styles.badgeTitle}>{filterText}</Text>
        <Text style={[styles.badgeValue, faces.bold, { color }, topPriceTextStyle]}>
          {valueText + asterisk}
        </Text>
      </View>
    );
  }
  // Unless centred, the value takes all the free width, and its right-aligned text ends at the
  // edge. Centred, it keeps its own width, so that the row can centre it with the title.
  return (
    <View style={[styles.row, isCenterLabel && styles.centred]}>
      {!!filterText && (
        <Text style={[GlobalStyles.smallSectionHeadings, styles.title, filterTextStyle]}>{filterText}</Text>
      )}
      <Text style={[styles.value, !isCenterLabel && styles.atEnd, faces.bold, { color }, topPriceTextStyle]}>
        {isRTL() ? asterisk + valueText : valueText + asterisk}
      </Text>
    </View>
  );
}

/**
 * Only `title` may shrink, so a long heading gives way and the value keeps its width.
 */
const styles = StyleSheet.create({
  badgeTitle: {
    marginBottom: 5,
    color: colors.gray_700,
    fontWeight: font_weights.fw_400,
    textAlign: 'center',
  },
  badgeValue: { fontSize: typography.xlg, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centred: { justifyContent: 'center' },
  title: { flexShrink: 1 },
  value: { fontSize: typography.lg, textAlign: 'right' },
  atEnd: { flexGrow: 1 },
});
