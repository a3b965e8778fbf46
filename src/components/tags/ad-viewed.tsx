/*
 * Draws a small dark chip that lies over its parent at the bottom start corner, taking no room in
 * the layout; the caller's styles come last and win.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { Text } from '../texts/text';

export type AdViewedProps = {
  containerStyles?: StyleProp<ViewStyle>;
  txtStyles?: StyleProp<TextStyle>;
};

const { colors, font_weights, typography } = AppTheme;

/** The "Seen" chip on a car's photo. */
export function AdViewed({ containerStyles, txtStyles }: AdViewedProps) {
  return (
    <View style={[styles.chip, containerStyles]}>
      <Text isDynamic style={[styles.text, txtStyles]}>
        seen_car
      </Text>
    </View>
  );
}

/**
 * The offset and the margin add up, so the chip stands 7 + 5 = 12 from both edges. `start` changes
 * sides with the layout direction.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    start: 7,
    bottom: 7,
    margin: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.black_400,
  },
  text: {
    paddingTop: 2,
    paddingBottom: 3,
    color: colors.white,
    fontSize: typography.xs,
    fontWeight: font_weights.fw_400,
    textAlign: 'center',
  },
});
