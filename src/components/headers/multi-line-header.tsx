/*
 * Stacks two single lines of white text in a box of fixed height, for use inside a header. Both
 * texts are shown as given, and each line has its own style from the caller.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';

export type MultiLineHeaderProps = {
  upperLineText?: string;
  lowerLineText?: string;
  containerStyles?: StyleProp<ViewStyle>;
  upperTextStyles?: StyleProp<TextStyle>;
  lowerTextStyles?: StyleProp<TextStyle>;
};

const { colors, typography } = AppTheme;

export function MultiLineHeader({
  upperLineText,
  lowerLineText,
  containerStyles,
  upperTextStyles,
  lowerTextStyles,
}: MultiLineHeaderProps) {
  // Placed last in both style lists, so the callers' text styles cannot change the font family or
  // set a weight.
  const face = { ...faces.medium, fontWeight: undefined };
  // Leaves 140 for what stands beside the box: a screen 390 wide gives 250, unless
  // `containerStyles` sets another width.
  return (
    <View style={[styles.box, { width: ScreenDimensions.getScreenWidth() - 140 }, containerStyles]}>
      <Text numberOfLines={1} style={[styles.line, upperTextStyles, face]}>
        {upperLineText}
      </Text>
      <Text numberOfLines={1} style={[styles.line, lowerTextStyles, face]}>
        {lowerLineText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 45, justifyContent: 'center' },
  line: { color: colors.white, fontSize: typography.md, lineHeight: 21 },
});
