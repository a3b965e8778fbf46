import { useEffect, useState } from 'react';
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

/** A pulsing grey bar in the place of something that is on its way. */
export function Loader({ width = 100, height, style }: LoaderProps) {
  const [opacity] = useState(() => new Animated.Value(0.45));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: PULSE_MS, useNativeDriver, isInteraction: false });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.45)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return <Animated.View style={[styles.bar, { width: `${width}%`, height, opacity }, style]} />;
}

const styles = StyleSheet.create({
  bar: { borderRadius: 6, backgroundColor: AppTheme.colors.content_loader_secondary },
});
