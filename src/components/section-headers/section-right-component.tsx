/*
 * Draws a small rounded label with centred text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';

export type SectionRightComponentProps = {
  /**
   * Drawn without a test for emptiness, so a count of 0 is shown as well.
   */
  title: string | number;
  isDynamic?: boolean;
  bgColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
  txtStyles?: StyleProp<TextStyle>;
};

/** The pill at the end of a section header: a count, an amount, on or off. */
export function SectionRightComponent({
  title,
  isDynamic,
  bgColor = AppTheme.tempConstant.kLightBlueBG,
  containerStyles,
  txtStyles,
}: SectionRightComponentProps) {
  // The background comes last, so a colour in `containerStyles` has no effect and has to be given
  // as `bgColor`.
  return (
    <View style={[styles.pill, containerStyles, { backgroundColor: bgColor }]}>
      <Text addFontPadding isDynamic={isDynamic} style={[styles.text, faces.medium, txtStyles]}>
        {title}
      </Text>
    </View>
  );
}

/**
 * The radius is half the height, 16 of 32, which makes the ends round; a caller who changes the
 * height has to change both.
 */
const styles = StyleSheet.create({
  pill: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 16,
  },
  text: { textAlign: 'center' },
});
