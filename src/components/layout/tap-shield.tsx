import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTimeout } from '@/helpers/use-timeout';

const DOUBLE_TAP_MS = 400;

/** Takes no touches at first: the second half of a double tap lands on the screen that the first has opened. */
export function TapShield({ style, ...rest }: ViewProps) {
  const [isUp, setUp] = useState(true);
  useTimeout(() => setUp(false), DOUBLE_TAP_MS);
  return <View {...rest} style={[style, isUp && styles.up]} />;
}

const styles = StyleSheet.create({ up: { pointerEvents: 'none' } });
