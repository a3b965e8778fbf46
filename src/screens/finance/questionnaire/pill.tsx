/*
 * Draws a rounded button with a bold label in one of four colour looks, with an optional icon
 * after the label. It keeps no state: press handling, role and disabled state pass straight
 * through to `PressArea`. That lets the same pill serve as a radio option or as a plain button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea, type PressAreaProps } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type PillProps = PressAreaProps & { label: string; look: keyof typeof LOOKS; icon?: ReactNode };

const { colors, typography } = AppTheme;

const LOOKS = {
  quiet: { backgroundColor: colors.white, borderColor: colors.gray_500, color: colors.gray_700 },
  chosen: { backgroundColor: colors.primary_100, borderColor: colors.primary_400, color: colors.primary_400 },
  solid: { backgroundColor: colors.primary_500, borderColor: colors.primary_500, color: colors.white },
  white: { backgroundColor: colors.white, borderColor: colors.white, color: colors.black },
};

/**
 * `rest` is spread after `style`, so a `style` passed in would replace the pill's own and not add
 * to it.
 */
export function Pill({ label, look, icon, ...rest }: PillProps) {
  // The text takes `color`; whatever else a look holds goes to the surface.
  const { color, ...surface } = LOOKS[look];
  return (
    <PressArea style={[styles.pill, surface]} {...rest}>
      <Text isDynamic addFontPadding style={[faces.bold, styles.label, { color }]}>
        {label}
      </Text>
      {icon}
    </PressArea>
  );
}

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 112,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    borderWidth: 1,
  },
  label: { fontSize: typography.md },
});
