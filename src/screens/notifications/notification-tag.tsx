/*
 * Draws one tag as a pill-shaped radio button. It keeps no state: HistoryHeader decides which chip
 * is selected and wraps the chips in a radiogroup.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type Props = { label: string; selected?: boolean; onPress: () => void };

export function NotificationTag({ label, selected = false, onPress }: Props) {
  return (
    <PressArea
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.chip, selected && styles.selected]}
    >
      <Text style={[styles.label, faces.medium, selected && styles.selectedLabel]}>{label}</Text>
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * Side padding drops from 17 to 16 when selected, which keeps the width only while
 * selected_border_width is 1 more than border_width. The height stays 38 either way, since React
 * Native counts borders inside it.
 */
const styles = StyleSheet.create({
  chip: {
    height: 38,
    justifyContent: 'center',
    paddingHorizontal: 17,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
    borderRadius: 19,
  },
  // The thicker border is made up for, so that a tap moves no neighbour.
  selected: {
    paddingHorizontal: 16,
    borderWidth: styleConstants.selected_border_width,
    borderColor: colors.primary_400,
  },
  label: { color: colors.gray_700, fontSize: typography.md, lineHeight: 20 },
  selectedLabel: { color: colors.black },
});
