import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from './press-area';

type Props = {
  /** "checkbox" where several may be chosen. */
  role?: 'radio' | 'checkbox';
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const { colors, styleConstants } = AppTheme;

/** One of several, with a stronger border while it is the chosen one. */
export function Choice({ role = 'radio', isChosen, disabled, onPress, style, children }: Props) {
  return (
    <PressArea
      role={role}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.choice, style, isChosen ? styles.chosen : styles.plain]}
    >
      {children}
    </PressArea>
  );
}

export const choiceColor = (isChosen: boolean) => ({ color: isChosen ? colors.black : colors.gray_700 });

// The padding makes up for the thinner border, so that choosing moves nothing.
const styles = StyleSheet.create({
  choice: { alignItems: 'center', borderRadius: 12 },
  plain: { padding: 9, borderWidth: styleConstants.border_width, borderColor: colors.gray_500 },
  chosen: { padding: 8, borderWidth: styleConstants.selected_border_width, borderColor: colors.primary_400 },
});
