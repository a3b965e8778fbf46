/*
 * Fills a `HeaderRow` with a single title, an icon after it and an arrow for the open or closed
 * state; it has no subtitle.
 */
import { StyleSheet } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { HeaderRow, type SectionHeaderProps } from './header-row';

const { colors, typography } = AppTheme;

export function SectionHeader({ title, txtStyles, leftIcon, ...row }: SectionHeaderProps) {
  const indicator = row.expanded ? (
    <Icon avoidTransform source={AppIcons.IC_ARROW_UP_BLUE} size={14} height={9} />
  ) : (
    <Icon source={AppIcons.IC_ARROW_FORWARD_BLUE} size={9} height={14} />
  );

  // The order of the styles is the rule here: `txtStyles` may change the size, but the face and
  // the black come after it and win, and the undefined weight clears one that a caller has set.
  return (
    <HeaderRow {...row} indicator={indicator} style={styles.row}>
      <Text style={[styles.title, txtStyles, faces.medium, { color: colors.black, fontWeight: undefined }]}>
        {title}
      </Text>
      {!!leftIcon && <Icon avoidTransform source={leftIcon} size={21} style={styles.icon} />}
    </HeaderRow>
  );
}

const styles = StyleSheet.create({
  row: { height: 55 },
  title: { flexShrink: 1, fontSize: typography.lg },
  icon: { marginStart: 20 },
});
