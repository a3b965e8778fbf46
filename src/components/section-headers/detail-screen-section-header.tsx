/*
 * Fills a `HeaderRow` with a title, an optional subtitle and an icon after them, and chooses the
 * arrow for the open or closed state. What it does not use itself travels on in `row`, so
 * `expanded` both picks the arrow here and reaches the row.
 */
import { StyleSheet } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { HeaderRow, type SubtitledHeaderProps, TitleBlock } from './header-row';

export type DetailScreenSectionHeaderProps = SubtitledHeaderProps & {
  /**
   * Applies to the title and the subtitle alike.
   */
  isDynamic?: boolean;
  /** A closed section points down instead of forward. */
  showDownRightArrow?: boolean;
};

const { colors, typography } = AppTheme;

export function DetailScreenSectionHeader({
  title,
  subtitleText,
  isDynamic,
  txtStyles,
  leftIcon,
  showDownRightArrow,
  ...row
}: DetailScreenSectionHeaderProps) {
  const closedArrow = showDownRightArrow ? AppIcons.IC_ARROW_DOWN_BLUE : AppIcons.IC_ARROW_FORWARD_BLUE;
  const indicator = row.expanded ? (
    <Icon source={AppIcons.IC_ARROW_UP_BLUE} size={10} tintColor={colors.black} />
  ) : (
    <Icon source={closedArrow} size={10} tintColor={colors.gray_500} />
  );

  // The title is a heading only while the row cannot be toggled; with `toggle` the row itself is
  // what a user presses. The fixed height goes in as `style`, which the row places before
  // `containerStyle`, so a caller can still change it.
  return (
    <HeaderRow {...row} indicator={indicator} style={styles.row}>
      <TitleBlock subtitleText={subtitleText} isSubtitleDynamic={isDynamic}>
        <Text
          role={row.toggle ? undefined : 'heading'}
          isDynamic={isDynamic}
          style={[styles.title, faces.medium, txtStyles]}
        >
          {title}
        </Text>
      </TitleBlock>
      {!!leftIcon && <Icon source={leftIcon} size={21} style={styles.icon} />}
    </HeaderRow>
  );
}

const styles = StyleSheet.create({
  row: { height: 55 },
  title: { fontSize: typography.md },
  icon: { marginStart: 20 },
});
