/*
 * Draws one section header as a card: an optional icon beside the title, an optional view below
 * that line, and a round chevron handed to `HeaderRow` as its indicator. It keeps no state.
 * `expanded` comes in with the row's props, turns the chevron and squares the lower corners, and
 * then goes on to `HeaderRow` with the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { GlobalStyles } from '../layout/global-styles';
import { Icon } from '../pictures/icon';
import { Text } from '../texts/text';
import { HeaderRow, TitleBlock, type TitleProps, type ToggleProps } from './header-row';

export type SingleInspectionItemHeaderProps = TitleProps &
  ToggleProps & {
    /** A key of `INSPECTION_DICT`. */
    iconLabel: string;
    subView?: ReactNode;
    /** The scratches section has entries. */
    isStraches?: boolean | number;
  };

const { colors, typography } = AppTheme;

/**
 * `isStraches` may be a count, so it is made a boolean before use: 0 leaves the title line where
 * it is, and 4 lowers it by the same 3 points as `true`.
 */
export function SingleInspectionItemHeader({
  title,
  txtStyles,
  iconLabel,
  subView,
  isStraches,
  ...row
}: SingleInspectionItemHeaderProps) {
  // A key without an entry gives no icon, and the title then stands alone.
  const icon = AppConstants.INSPECTION_DICT[iconLabel];
  // The chevron points right by itself. A clockwise turn of 90 degrees makes it point down while
  // collapsed, and 270 degrees up while expanded.
  const indicator = (
    <View style={styles.circle}>
      <Icon
        avoidTransform
        source={AppIcons.CHEVRON_RIGHT}
        size={20}
        tintColor={colors.primary_400}
        style={{ transform: [{ rotate: row.expanded ? '270deg' : '90deg' }] }}
      />
    </View>
  );

  return (
    <HeaderRow
      {...row}
      indicator={indicator}
      style={[GlobalStyles.newCardShadow, styles.card, row.expanded && styles.joined]}
    >
      <TitleBlock>
        <View style={[styles.line, !!isStraches && styles.lowered]}>
          {!!icon && <Icon avoidTransform source={icon} size={18} />}
          <Text style={[styles.title, txtStyles]}>{title}</Text>
        </View>
        {subView}
      </TitleBlock>
    </HeaderRow>
  );
}

/**
 * `joined` undoes just the two lower corners of `card`, and the upper ones keep their radius of 6.
 * The radius of `circle` is half its side, so change 34 and 17 together.
 */
const styles = StyleSheet.create({
  card: { height: 66, borderRadius: 6 },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lowered: { top: 3 },
  title: { flexShrink: 1, fontSize: typography.md },
  circle: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: colors.primary_100,
  },
});
