/*
 * Lays out a pressable row with the caller's icon, a title and an arrow. It keeps no state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type FinanceRowCardProps = {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  /**
   * Comes last in the style list, so it can override the card's own height and padding.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Exported for callers to size the icon they pass in, because the row draws it as given.
 */
export const FINANCE_ICON_SIZE = 25;

export function FinanceRowCard({ icon, title, onPress, style }: FinanceRowCardProps) {
  return (
    <PressArea onPress={onPress} style={[GlobalStyles.card, styles.card, style]}>
      {icon}
      <Text numberOfLines={2} style={[faces.medium, styles.title]}>
        {title}
      </Text>
      <Icon source={AppIcons.AAQ_RIGHT_ARROW_ICON} size={18} />
    </PressArea>
  );
}

/**
 * Two title lines of 18 take 36 of the 48 in height. `flex: 1` gives the title the free width,
 * which pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  card: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  title: { flex: 1, fontSize: AppTheme.typography.sm + 1, lineHeight: 18 },
});
