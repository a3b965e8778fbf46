/*
 * Fills a `HeaderRow` with an icon, then a bold title over an optional subtitle, and an arrow that
 * points up when open and down when closed. The title goes to `Text` without `isDynamic`.
 */
import { StyleSheet } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { HeaderRow, type SubtitledHeaderProps, TitleBlock } from './header-row';

export function SectionHeaderWithDownArrow({
  title,
  subtitleText,
  txtStyles,
  leftIcon,
  ...row
}: SubtitledHeaderProps) {
  const arrow = row.expanded ? AppIcons.IC_ARROW_UP_BLUE : AppIcons.IC_ARROW_DOWN_BLUE;

  // `indicator` and `style` come after the spread, so nothing in `row` can replace them; a caller
  // changes the box through `containerStyle`.
  return (
    <HeaderRow
      {...row}
      indicator={<Icon avoidTransform source={arrow} size={14} height={9} />}
      style={styles.row}
    >
      {!!leftIcon && <Icon avoidTransform source={leftIcon} size={24} style={styles.icon} />}
      <TitleBlock subtitleText={subtitleText}>
        <Text style={[styles.title, faces.bold, txtStyles]}>{title}</Text>
      </TitleBlock>
    </HeaderRow>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, paddingVertical: 8 },
  title: { fontSize: AppTheme.typography.lg },
  icon: { marginEnd: 16 },
});
