/*
 * Shows a filter's heading, its present reading in words and a track below them. `filterText`
 * picks a mode, which writes the reading, tells whether it has changed and reports moves to the
 * owner's listeners. Each move is held here as well as reported, so the text and thumbs follow
 * even before the owner hands back a new range. Without a matching mode the thumbs still move, but
 * no reading is shown and no listener is called.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { withOwnCommas } from '@/helpers/text';
import type { ImageSource } from '../pictures/custom-image';
import { FilterLabel } from '../texts/filter-label';
import { Text } from '../texts/text';
import { downPayment, type Reading, SLIDER_MODES, type SliderListeners } from './slider-modes';
import { SliderStyles } from './slider-styles';
import { SliderTrack } from './slider-track';
import { useHeldRange } from './use-held-range';

/**
 * Props that `Slider` doesn't take by name are gathered as listeners and passed to the mode, so a
 * new prop has to be named there to stay out of them.
 */
export type SliderProps = SliderListeners & {
  /** The heading's translation key, which also chooses the mode: see `SLIDER_MODES`. */
  filterText: string;
  min: number;
  max: number;
  /** One value for each thumb, in the track's unit. */
  range: readonly number[];
  stepsValue?: number;
  optionsArray?: readonly number[];
  helperText?: string;
  /**
   * When false the heading shows `filterText` as given, though it still serves as the key for the
   * mode.
   */
  translateText?: boolean;
  headingIcon?: ImageSource;
  /** Keeps `helperText` at the lowest down payment, where the banks' minimum would be named. */
  allowZeroDown?: boolean;
  allowOverlap?: boolean;
  /**
   * Defaults to 77.5% of the screen's width: 310 on a screen 400 wide.
   */
  sliderLength?: number;
  marginEnd?: number;
  filterTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  topContainerStyle?: StyleProp<ViewStyle>;
  sliderContainerStyle?: StyleProp<ViewStyle>;
  /** At the end of every move. */
  onPostChange?: () => void;
};

const { colors, font_weights } = AppTheme;

export function Slider({
  filterText,
  min,
  max,
  range,
  stepsValue,
  optionsArray,
  helperText = '',
  translateText = true,
  headingIcon,
  allowZeroDown = false,
  allowOverlap,
  sliderLength = ScreenDimensions.getScreenWidth() * 0.775,
  marginEnd = 10,
  filterTextStyle,
  rightTextStyle,
  topContainerStyle,
  sliderContainerStyle,
  onPostChange,
  ...listeners
}: SliderProps) {
  const translate = useTranslate();
  // A new array resets the thumbs, even one with equal numbers, so an owner that builds `range`
  // anew on each render puts them back each time. Changing the old array in place resets nothing.
  const [values, hold] = useHeldRange(range);
  const mode = SLIDER_MODES.get(filterText);
  // A single value stands for both ends, so [5] reads as 5 to 5. An empty range reads as `min` to
  // `min`.
  const read = ([lower = min, upper = lower]: readonly number[]): Reading => ({ lower, upper, min, max });

  const reading = read(values);
  const title = translateText ? translate(filterText) : filterText;
  const valueText = mode?.text(reading);
  const color = mode?.isChanged(reading) ? colors.primary_400 : colors.gray_700;
  // Compares the mode itself rather than the key, so it holds for whichever key leads to
  // `downPayment`. The lower value has to equal `min` exactly; one step up brings `helperText`
  // back.
  const isAtBankMinimum = mode === downPayment && reading.lower === min && !allowZeroDown;
  const helper = isAtBankMinimum ? translate('most_banks_need_min_20_down') : helperText;
  // Two thumbs under one heading would sound alike to a screen reader, so each name gets its end
  // added; a lone thumb needs only the title.
  const labels =
    values.length > 1
      ? ['slider_from', 'slider_to'].map((end) => withOwnCommas(`${title}, ${translate(end)}`))
      : [title];

  return (
    <View style={styles.slider}>
      <View style={[styles.heading, topContainerStyle]}>
        <FilterLabel title={title} icon={headingIcon} titleStyle={filterTextStyle} />
        <View style={styles.reading}>
          <Text style={[styles.value, { color }, rightTextStyle]}>{valueText}</Text>
          {!!helper && <Text style={styles.helper}>{helper}</Text>}
        </View>
      </View>
      <SliderTrack
        values={values}
        min={min}
        max={max}
        step={stepsValue}
        optionsArray={optionsArray}
        allowOverlap={allowOverlap}
        sliderLength={sliderLength}
        labels={labels}
        valueText={valueText}
        containerStyle={[SliderStyles.sliderStyle, { marginEnd }, sliderContainerStyle]}
        onValuesChange={(next) => {
          hold(next);
          mode?.report(listeners, read(next));
        }}
        onValuesChangeFinish={() => onPostChange?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flexGrow: 1, flexShrink: 1, marginBottom: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  reading: { flexShrink: 1 },
  value: { fontWeight: font_weights.fw_400, lineHeight: 20, textAlign: 'right' },
  helper: { color: colors.gray, textAlign: 'right' },
});
