import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

export type FilterItemProps = {
  /** A translation key, unless `isDynamic` is false. */
  title: string;
  isDynamic?: boolean;
  /** Left out, the chip is a plain button. */
  selected?: boolean;
  /** What a screen reader says in place of the title. */
  label?: string;
  onPress: () => void;
  LeftIcon?: ReactNode;
  RightIcon?: ReactNode;
};

export function FilterItem({
  title,
  isDynamic = true,
  selected,
  label,
  onPress,
  LeftIcon,
  RightIcon,
}: FilterItemProps) {
  // The thicker border comes out of the padding, so that a tap moves no neighbour.
  const padding = (hasIcon: boolean) => (hasIcon ? 8 : 12) - (selected ? 1 : 0);

  return (
    <PressArea
      role={selected === undefined ? 'button' : 'checkbox'}
      aria-checked={selected}
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      style={[
        styles.chip,
        selected && styles.selected,
        { paddingStart: padding(!!LeftIcon), paddingEnd: padding(!!RightIcon) },
      ]}
    >
      {LeftIcon}
      <Text
        addFontPadding
        isDynamic={isDynamic}
        numberOfLines={1}
        style={[styles.title, faces.medium, isDynamic ? !selected && styles.unselectedTitle : styles.name]}
      >
        {title}
      </Text>
      {RightIcon}
    </PressArea>
  );
}

const { colors, styleConstants } = AppTheme;

const styles = StyleSheet.create({
  chip: {
    height: 32,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 25,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  selected: { borderWidth: styleConstants.selected_border_width, borderColor: colors.primary_400 },
  title: { flexShrink: 1, textAlign: 'center' },
  // What was typed as a make or model is not always one that we know to spell.
  name: { textTransform: 'capitalize' },
  unselectedTitle: { color: colors.gray_700 },
});
