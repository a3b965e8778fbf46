/*
 * Fills a `HeaderRow` with an icon, then a title over an optional subtitle, and chooses the arrow
 * for the open or closed state. The remaining props pass through `row` untouched.
 */
import { StyleSheet } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { HeaderRow, type SubtitledHeaderProps, TitleBlock } from './header-row';

const { colors, typography } = AppTheme;

/** Its `title` is always a translation key, its subtitle never. */
export function PostPublishScreenSectionHeader({
  title,
  subtitleText,
  txtStyles,
  leftIcon,
  ...row
}: SubtitledHeaderProps) {
  // The closed arrow goes without `avoidTransform`, so in Arabic it is mirrored and points the way
  // the text runs.
  const indicator = row.expanded ? (
    <Icon source={AppIcons.IC_ARROW_UP_BLUE} size={14} height={9} />
  ) : (
    <Icon source={AppIcons.AAQ_RIGHT_ARROW_ICON} size={18} />
  );

  return (
    <HeaderRow {...row} indicator={indicator} style={styles.row}>
      {!!leftIcon && (
        <Icon avoidTransform source={leftIcon} size={24} tintColor={colors.black} style={styles.icon} />
      )}
      <TitleBlock subtitleText={subtitleText}>
        <Text isDynamic style={[styles.title, faces.medium, txtStyles]}>
          {title}
        </Text>
      </TitleBlock>
    </HeaderRow>
  );
}

/**
 * A minimum height and not a fixed one, so the row can grow when a subtitle is shown or the title
 * wraps.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, paddingVertical: 8 },
  title: { fontSize: typography.md },
  icon: { marginEnd: 16 },
});
