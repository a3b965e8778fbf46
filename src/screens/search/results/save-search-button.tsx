/*
 * Draws a pill with a bell and a label at the foot of its parent, and hands a press on to the
 * caller. It has no state and does not decide when it is shown; whoever renders it does.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

/** Floats over the foot of the list, once the alert card has been scrolled away. */
export function SaveSearchButton({ onPress }: { onPress: () => void }) {
  return (
    <PressArea style={styles.pill} onPress={onPress}>
      <Icon avoidTransform source={AppIcons.SMALL_BELL_ICON} size={18} tintColor={colors.white} />
      <Text isDynamic addFontPadding style={[styles.label, faces.bold]}>
        save_search_label_alert
      </Text>
    </PressArea>
  );
}

const { colors, typography } = AppTheme;

/**
 * The absolute position takes the pill out of the layout, so the list beside it keeps its full
 * height. The radius is half the height, 22 of 44, which makes the ends round; change the two
 * together.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: colors.primary_500,
    boxShadow: `0 4px 12px ${colors.black_200}`,
  },
  label: { color: colors.white, fontSize: typography.md, lineHeight: 19 },
});
