import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { useNativeDriver } from '../motion';

type LoaderProps = {
  /** In percent of the room there is. */
  width?: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};

const PULSE_MS = 700;
const FAINT = 0.45;

// One pulse for all bars: they keep time, and a screen full of them costs no more than one.
const opacity = new Animated.Value(FAINT);
let pulse: Animated.CompositeAnimation | undefined;
let barCount = 0;

function fadeTo(toValue: number) {
  return Animated.timing(opacity, { toValue, duration: PULSE_MS, useNativeDriver, isInteraction: false });
}

function joinPulse() {
  if (barCount === 0) {
    pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
  }
  barCount += 1;
  return () => {
    barCount -= 1;
    if (barCount === 0) pulse?.stop();
  };
}

/** A pulsing grey bar in the place of something that is on its way. */
export function Loader({ width = 100, height, style }: LoaderProps) {
  useEffect(joinPulse, []);
  return <Animated.View style={[styles.bar, { width: `${width}%`, height, opacity }, style]} />;
}

const styles = StyleSheet.create({
  bar: { borderRadius: 6, backgroundColor: AppTheme.colors.content_loader_secondary },
});
