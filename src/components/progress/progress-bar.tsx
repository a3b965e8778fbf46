/*
 * Draws a bar whose fill follows a percentage. The progress takes two ways: rounded, straight to
 * screen readers, and through an animated value that is mapped to a width for the fill.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { useTranslation } from '../texts/use-translation';

export type ProgressBarProps = {
  /** From 0 to 100. */
  currentProgress: number;
  width?: number;
  height?: number;
  borderRadius?: number;
  color?: string;
  /** How long the fill takes to follow a change, in milliseconds. */
  duration?: number;
};

const { colors } = AppTheme;

export function ProgressBar({
  currentProgress,
  width,
  height = 5,
  borderRadius = 0,
  color = colors.primary_500,
  duration = 0,
}: ProgressBarProps) {
  const label = useTranslation('progress_label');
  // Starts at the first progress given, so a bar that appears half full does not run up from zero.
  const [shown] = useState(() => new Animated.Value(currentProgress));
  // The native driver cannot animate a width, so this runs in JavaScript. A new timing on the same
  // value takes over from the one before, wherever that has got to.
  useEffect(() => {
    Animated.timing(shown, { toValue: currentProgress, duration, useNativeDriver: false }).start();
  }, [shown, currentProgress, duration]);

  // A width of 0 falls back to the screen's width too, not only a missing one.
  const length = width || ScreenDimensions.getScreenWidth();
  // With a length of 200, a progress of 25 gives a fill of 50; the clamp holds 120 at 200 and -5
  // at 0.
  const filled = shown.interpolate({ inputRange: [0, 100], outputRange: [0, length], extrapolate: 'clamp' });

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(currentProgress)}
      style={[styles.track, { width: length, height, borderRadius }]}
    >
      <Animated.View style={[styles.fill, { width: filled, borderRadius, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: colors.gray_200 },
  fill: { height: '100%' },
});
