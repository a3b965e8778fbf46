/*
 * Draws a rail with one or two thumbs and turns touches, keys and screen reader actions into new
 * values. A scale made from the options translates between values and stops, and `useThumbs` works
 * on that scale, returns the values to draw and calls the owner's callbacks. Outside a drag the
 * thumbs stand at `values`, so an owner that doesn't take over the reported change sees them go
 * back. A disabled track gets neither touch nor key handlers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { layoutDirection } from '@/platform/device/layout-direction';
import { leaveToBrowser } from '@/platform/views/touch-style';
import { CustomSliderMarker, THUMB_DROP, THUMB_SIZE } from './custom-slider-marker';
import { createScale, type ScaleOptions } from './scale';
import { useThumbs } from './use-thumbs';

export type SliderTrackProps = ScaleOptions & {
  /** One value for each thumb, the lower first. */
  values: readonly number[];
  /**
   * Must be larger than `THUMB_SIZE`: the thumbs' centres travel over the difference, and
   * `useThumbs` divides by it.
   */
  sliderLength: number;
  allowOverlap?: boolean;
  disabled?: boolean;
  /** What a screen reader calls each thumb, and says for the present value. */
  labels: readonly string[];
  valueText?: string;
  marker?: ReactNode;
  /**
   * Called during a drag each time the held thumb reaches another value, and once for a tap or key
   * that changes the value.
   */
  onValuesChange?: (values: number[]) => void;
  /**
   * Follows the change at once for a tap or key. After a drag it comes when the finger lets go or
   * the touch is taken away, even if the thumb ended where it began.
   */
  onValuesChangeFinish?: (values: number[]) => void;
  containerStyle?: StyleProp<ViewStyle>;
  selectedStyle?: StyleProp<ViewStyle>;
};

const { colors } = AppTheme;
const HEIGHT = 44;
const RAIL_HEIGHT = 4;
/**
 * Leaves `THUMB_DROP` on either side of a thumb. Half of it is taken off the centre to place the
 * slot, so the two have to change together.
 */
const SLOT_SIZE = THUMB_SIZE + 2 * THUMB_DROP;
/**
 * React keys by position, because two thumbs may have the same value.
 */
const THUMBS = ['lower', 'upper'];

/** For a key, or an action that a screen reader offers. */
function stopsFor(name: string, lastStop: number): number | undefined {
  // In a right-to-left layout the track rises to the left, so the right arrow has to lower the
  // value.
  const rightwards = layoutDirection.isRTL ? -1 : 1;
  // A tenth of the track, rounded up so that a short scale still moves: 45 stops give 5, and 4
  // give 1.
  const page = Math.ceil(lastStop / 10);
  // These are distances from the present stop, not targets, and aren't limited here: End from stop
  // 3 of 20 asks for stop 23.
  const stops: Record<string, number> = {
    ArrowRight: rightwards,
    ArrowLeft: -rightwards,
    ArrowUp: 1,
    ArrowDown: -1,
    PageUp: page,
    PageDown: -page,
    End: lastStop,
    Home: -lastStop,
    increment: 1,
    decrement: -1,
  };
  return stops[name];
}

/** The control under every slider: one or two thumbs on a track that rises in the reading direction. */
export function SliderTrack({
  values,
  sliderLength: length,
  allowOverlap = true,
  disabled = false,
  labels,
  valueText,
  marker = <CustomSliderMarker />,
  onValuesChange,
  onValuesChangeFinish,
  containerStyle,
  selectedStyle,
  ...scaleOptions
}: SliderTrackProps) {
  const translate = useTranslate();
  const scale = createScale(scaleOptions);
  const { shown, centreOf, touchHandlers, stepBy } = useThumbs({
    scale,
    values,
    length,
    allowOverlap,
    onValuesChange,
    onValuesChangeFinish,
  });

  // The action names are also entries in `stopsFor`, so keys and screen reader actions share one
  // table.
  const keyHandlers = (thumb: number): ViewProps => ({
    tabIndex: 0,
    accessibilityActions: [
      { name: 'increment' },
      { name: 'decrement' },
      { name: 'PageUp', label: translate('increase_more_label') },
      { name: 'PageDown', label: translate('decrease_more_label') },
    ],
    onAccessibilityAction: ({ nativeEvent: { actionName } }) =>
      stepBy(thumb, stopsFor(actionName, scale.lastStop) ?? 0),
    onKeyDown: (event) => {
      const stops = stopsFor(event.nativeEvent.key, scale.lastStop);
      // Tab and other unlisted keys leave before `preventDefault`, so they keep their usual
      // effect; the listed ones must not scroll the page as well.
      if (stops === undefined) return;
      event.preventDefault();
      stepBy(thumb, stops);
    },
  });

  // A single thumb fills the rail from its start, two fill the part between them: centres 60 and
  // 200 give start 60 and width 140.
  const [first = 0, second] = shown.map(centreOf);
  const selected =
    second === undefined ? { start: 0, width: first } : { start: first, width: second - first };

  return (
    <View style={containerStyle}>
      <View
        {...(!disabled && touchHandlers)}
        style={[styles.track, { width: length }, !disabled && styles.movable, leaveToBrowser('pan-y')]}
      >
        <View style={[styles.rail, styles.unselected]} />
        <View style={[styles.rail, styles.selected, selected, selectedStyle]} />
        {shown.map((value, thumb) => (
          <View
            key={THUMBS[thumb]}
            accessible
            role="slider"
            aria-label={labels[thumb]}
            aria-disabled={disabled}
            aria-valuemin={scale.valueAt(0)}
            aria-valuemax={scale.valueAt(scale.lastStop)}
            aria-valuenow={value}
            aria-valuetext={valueText}
            {...(!disabled && keyHandlers(thumb))}
            style={[styles.slot, { start: centreOf(value) - SLOT_SIZE / 2 }]}
          >
            {marker}
          </View>
        ))}
      </View>
    </View>
  );
}

// Only the track takes touches, so that every place is measured from the same edge.
const styles = StyleSheet.create({
  track: { height: HEIGHT, pointerEvents: 'box-only' },
  movable: { cursor: 'pointer' },
  rail: {
    position: 'absolute',
    top: (HEIGHT - RAIL_HEIGHT) / 2,
    height: RAIL_HEIGHT,
    borderRadius: RAIL_HEIGHT / 2,
  },
  unselected: { width: '100%', backgroundColor: colors.primary_200 },
  selected: { backgroundColor: colors.primary_500 },
  slot: {
    position: 'absolute',
    top: (HEIGHT - SLOT_SIZE) / 2,
    width: SLOT_SIZE,
    height: SLOT_SIZE,
    alignItems: 'center',
    borderRadius: SLOT_SIZE / 2,
  },
});
