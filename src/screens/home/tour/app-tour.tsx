/*
 * Lays a veil with one hole over the app and keeps the hole open to touches. `AppTour` mounts
 * `Veil` in the top layer only while visible. `Veil` measures its layer, derives the hole from
 * that size, and uses the hole twice: as SVG outlines for what is seen and as plain boxes for what
 * is touched. Both must come from the same hole, or taps would not match the picture.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useOverlayChange } from '@/components/buttons/double-tap';
import { Pressable } from '@/components/buttons/pressable';
import { TopLayer } from '@/components/dialogs/top-layer';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions, type Size } from '@/constants/dimensions';
import { back } from '@/platform/device/back';
import { boxesAround, defaultHole, type Hole, outlineOf, ringAround } from './hole';

type AppTourProps = {
  visible: boolean;
  /** What differs from the default hole, in a layer of this size. */
  holeObject?: (layer: Size) => Partial<Hole>;
  innerContent?: ReactNode;
  /** A tap outside the hole, or Back. */
  onPress?: () => void;
};

/** Dims the whole app, tab bar included, but for one hole, through which the user sees and taps. */
export function AppTour({ visible, ...rest }: AppTourProps) {
  // Unmounting `Veil`, rather than hiding it, also ends its Back subscription and drops the
  // measured size.
  if (!visible) return null;
  return (
    <TopLayer>
      <Veil {...rest} />
    </TopLayer>
  );
}

function Veil({ holeObject, innerContent, onPress }: Omit<AppTourProps, 'visible'>) {
  // The screen size serves the first render; `onLayout` then replaces it with the layer's real
  // size, and hole, drawing and boxes follow.
  const [layer, setLayer] = useState(ScreenDimensions.getDimentions);
  useOverlayChange();
  // Fields that `holeObject` leaves out keep their defaults. A layer of 390 by 844 gives a default
  // hole of 150 by 150 at x 280, y 734, partly beyond the corner.
  const hole = { ...defaultHole(layer), ...holeObject?.(layer) };

  // An effect event reads the latest `onPress`, so the subscription below can be made once and
  // still call the current handler. It returns true even when there is no handler.
  const onBack = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useEffect(() => back.onPress(() => onBack()), []);

  // With `evenodd`, the area inside both outlines stays unpainted: the hole in the veil, and the
  // middle of the ring. The layer is `box-none` and the drawing takes no touches, so only children
  // such as the boxes catch a tap, which then reaches this `Pressable`. `collapsable={false}`
  // keeps the empty boxes as native views. Boxes count x from the left but `start` from the right
  // in RTL: in a layer 390 wide, a box at x 0 and 265 wide gets start 125.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.layer}
      onLayout={({ nativeEvent: { layout } }) => setLayer({ width: layout.width, height: layout.height })}
      onPress={() => onPress?.()}
    >
      <View style={styles.drawing}>
        <Svg width={layer.width} height={layer.height}>
          <Defs>
            <LinearGradient id="tour-veil" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={colors.primary} stopOpacity={0.8} />
              <Stop offset="1" stopColor={colors.primary} />
            </LinearGradient>
          </Defs>
          <Path
            d={`M0 0H${layer.width}V${layer.height}H0z${outlineOf(hole)}`}
            fill="url(#tour-veil)"
            fillRule="evenodd"
          />
          <Path
            d={outlineOf(ringAround(hole)) + outlineOf(hole)}
            fill={colors.primary_500}
            fillRule="evenodd"
          />
        </Svg>
      </View>
      {boxesAround(hole, layer).map(({ x, y, width, height }) => (
        <View
          key={`${x},${y}`}
          collapsable={false}
          style={[styles.box, { top: y, start: isRTL() ? layer.width - x - width : x, width, height }]}
        />
      ))}
      {innerContent}
    </Pressable>
  );
}

const { colors } = AppTheme;

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  drawing: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  box: { position: 'absolute' },
});
