/*
 * Draws the slider's thumb with a hint bubble above it. Whether the bubble shows is state kept
 * here, which starts from a prop and is then changed through the `toggleTooltip` handle. The
 * bubble and its pointer are placed absolutely, so showing or hiding them does not shift the
 * thumb.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { CustomSliderMarker, THUMB_SIZE } from './custom-slider-marker';

export type TooltipHandle = { toggleTooltip(isVisible: boolean): void };

/** All three flags are read once, when the thumb is made. */
export type CustomSliderMarkerWithTooltipProps = {
  ref?: Ref<TooltipHandle>;
  toolTipVisible: boolean;
  isTooltipCloseToStart?: boolean;
  isTooltipCloseToEnd?: boolean;
};

const { colors, typography } = AppTheme;
const POINTER_SIZE = 11;

// Near an end the bubble reaches into the track, so that the screen's edge does not cut it.
function bubbleStart(isCloseToStart = false, isCloseToEnd = false) {
  // Offsets count from the thumb's start. The bubble is 100 wide and the thumb 20, so -40 centres
  // it, -75 leaves 5 points beyond the thumb and -15 leaves 65. When both flags are set, the end
  // wins.
  if (isCloseToEnd) return -75;
  return isCloseToStart ? -15 : -40;
}

export function CustomSliderMarkerWithTooltip({
  ref,
  toolTipVisible,
  isTooltipCloseToStart,
  isTooltipCloseToEnd,
}: CustomSliderMarkerWithTooltipProps) {
  const [isVisible, setVisible] = useState(toolTipVisible);
  // Later renders work out the argument again, but the state keeps the first result.
  const [start] = useState(bubbleStart(isTooltipCloseToStart, isTooltipCloseToEnd));
  // A state setter never changes, so the handle can be made once.
  useImperativeHandle(ref, () => ({ toggleTooltip: setVisible }), []);

  return (
    <View>
      {isVisible && (
        <>
          <View style={styles.pointer} />
          <View style={[styles.bubble, { start }]}>
            <Text isDynamic numberOfLines={1} style={[styles.text, faces.medium]}>
              drag_to_change
            </Text>
          </View>
        </>
      )}
      <CustomSliderMarker />
    </View>
  );
}

/**
 * The pointer starts at (20 - 11) / 2 = 4.5, which puts its middle over the thumb's. The bubble
 * ends 8 points above the thumb's slot, and the turned square sticks out below it as a tip.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: -28,
    width: 100,
    height: 20,
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.primary_500,
  },
  pointer: {
    position: 'absolute',
    top: -15,
    start: (THUMB_SIZE - POINTER_SIZE) / 2,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    backgroundColor: colors.primary_500,
    transform: [{ rotate: '-45deg' }],
  },
  text: { color: colors.white, fontSize: typography.xs, textAlign: 'center' },
});
