/*
 * Shows that something is loading, either in the flow, over the parent or in an overlay. The three
 * share one drawing: two discs scaled by a single looping value, which `Spinner` centres in its
 * box.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { Overlay } from '../dialogs/overlay';
import { useInsets } from '../layout/use-insets';
import { useNativeDriver } from '../motion';
import { useTranslation } from '../texts/use-translation';

const { colors } = AppTheme;
const SIZE = 40;

/** Two discs that swell and shrink in turn. */
function Bounce({ size = SIZE }: { size?: number }) {
  const label = useTranslation('loading');
  const [phase] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Each round runs from 0 to 1 and then jumps back to 0. `isInteraction: false` matters because
    // the loop has no end: work that waits for interactions to finish would otherwise be held up
    // as long as a spinner is shown.
    const beat = Animated.loop(
      Animated.timing(phase, { toValue: 1, duration: 1000, isInteraction: false, useNativeDriver }),
    );
    beat.start();
    return () => beat.stop();
  }, [phase]);

  // At a phase of 0.25 one disc has a scale of 0.25 and the other 0.75. At the end they stand at 1
  // and 0, and the next round opens with 0 and 1, which looks the same.
  const disc = (outputRange: number[]) => [
    styles.disc,
    {
      borderRadius: size / 2,
      transform: [{ scale: phase.interpolate({ inputRange: [0, 1], outputRange }) }],
    },
  ];

  // The discs are alike, so each beat can start over where the other disc stood.
  return (
    <View accessible role="progressbar" aria-label={label} style={{ width: size, height: size }}>
      <Animated.View style={disc([0, 1])} />
      <Animated.View style={disc([1, 0])} />
    </View>
  );
}

export function Spinner({ size, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.centre, style]}>
      <Bounce size={size} />
    </View>
  );
}

/** Covers its parent, and so keeps taps from it. */
export function AbsoluteSpinner({ isVisible }: { isVisible?: boolean }) {
  // Hiding it unmounts the discs, and with them the loop is stopped.
  return isVisible ? <Spinner style={styles.cover} /> : null;
}

type FullScreenSpinnerProps = { isVisible?: boolean; marginTop?: number; backgroundColor?: string };

export function FullScreenSpinner({
  isVisible = false,
  marginTop = 0,
  backgroundColor = colors.transparent,
}: FullScreenSpinnerProps) {
  const { top, bottom } = useInsets();
  // The label's hook is called on each render, whatever `isVisible` says, so the order of hooks
  // holds. `marginTop` lowers the upper edge of the background, not the discs: with 50, the box
  // starts 50 lower and its bottom padding lifts the centre by the same amount, so they stay in
  // the middle between the insets.
  return (
    <Overlay visible={isVisible} label={useTranslation('loading')}>
      <Spinner
        style={{
          marginTop: top + marginTop,
          marginBottom: bottom,
          paddingBottom: marginTop,
          backgroundColor,
        }}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  cover: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, zIndex: 10 },
  disc: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    opacity: 0.6,
    backgroundColor: colors.primary_400,
  },
});
