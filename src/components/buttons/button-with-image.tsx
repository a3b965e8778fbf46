/*
 * Draws a pressable icon with an optional dot at its corner, which can carry a number. The counter
 * drives both the dot and the label a screen reader hears, so the two agree. Press behaviour is
 * passed through to PressArea.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { withOwnCommas } from '@/helpers/text';
import { CustomImage, type ImageSource, type ResizeMode } from '../pictures/custom-image';
import { Text } from '../texts/text';
import { PressArea, type PressAreaProps } from './press-area';

export type ButtonWithImageProps = Pick<PressAreaProps, 'onPress' | 'hitSlop'> & {
  source?: ImageSource;
  /** What a screen reader calls the button, which has no words of its own. */
  accessibilityLabel: string;
  resizeMode?: ResizeMode;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  counter?: number;
  /**
   * Shows an empty dot while the counter is 0. With any other counter the dot appears anyway,
   * number included.
   */
  showDotWithoutCount?: boolean;
};

const { colors, fonts, typography } = AppTheme;
const DOT_SIZE = 14;

export function ButtonWithImage({
  source,
  accessibilityLabel,
  resizeMode = 'center',
  imageStyle,
  containerStyle,
  counter = 0,
  showDotWithoutCount,
  ...press
}: ButtonWithImageProps) {
  // A boolean, not the counter itself, because React Native cannot render a bare 0 outside a Text.
  // With the label 'Alerts', a counter of 3 is read with the number after a comma; 0 leaves
  // 'Alerts' alone.
  const hasCount = counter !== 0;
  return (
    <PressArea
      aria-label={hasCount ? withOwnCommas(`${accessibilityLabel}, ${counter}`) : accessibilityLabel}
      style={containerStyle}
      {...press}
    >
      <CustomImage avoidTransform source={source} resizeMode={resizeMode} style={[styles.icon, imageStyle]} />
      {(hasCount || showDotWithoutCount) && (
        <View style={styles.dot}>{hasCount && <Text style={styles.count}>{counter}</Text>}</View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  dot: {
    position: 'absolute',
    end: 0,
    bottom: 23,
    width: DOT_SIZE,
    height: DOT_SIZE,
    justifyContent: 'center',
    borderRadius: DOT_SIZE / 2,
    backgroundColor: colors.white,
  },
  count: {
    color: colors.primary,
    fontFamily: fonts.font_family_medium,
    fontSize: typography.xxs,
    textAlign: 'center',
  },
});
