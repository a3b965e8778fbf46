/*
 * Draws an outlined text button that stretches across its parent. The PressArea carries the border
 * and the press, so without `onPress` the same box stays visible as a plain view.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { setsTextLow } from '../texts/faces';
import { Text } from '../texts/text';
import { PressArea } from './press-area';

export type ButtonProps = {
  children: string;
  isDynamic?: boolean;
  onPress?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
};

const { colors, styleConstants, typography } = AppTheme;

/**
 * Where `setsTextLow()` is true the label gets 2 of top padding, otherwise 0. The caller's
 * `txtStyle` comes after it and can still replace it.
 */
export function Button({ children, isDynamic, onPress, btnStyle, txtStyle }: ButtonProps) {
  return (
    <PressArea onPress={onPress} style={[styles.button, btnStyle]}>
      <Text isDynamic={isDynamic} style={[styles.label, { paddingTop: setsTextLow() ? 2 : 0 }, txtStyle]}>
        {children}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginHorizontal: 5,
    borderRadius: 5,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_500,
    backgroundColor: colors.white,
  },
  label: { color: colors.primary_500, fontSize: typography.lg, textAlign: 'center' },
});
