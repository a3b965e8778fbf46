/*
 * Draws the title bar of a sheet: an optional icon, a title of up to two lines and a cross, with a
 * divider underneath. The title and the cross's spoken label both go through `useTranslation`. The
 * bar does not know whether the sheet is open, and a press on the cross is only passed on to
 * `onPressClose`.
 */
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Pressable } from '../buttons/pressable';
import { VerticalDivider } from '../layout/dividers';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { useTranslation } from '../texts/use-translation';

export type BottomSheetHeaderProps = {
  /** A translation key, unless `isDynamic` is false. */
  text?: string;
  /**
   * A sheet that has translated the title already passes false, so that the result is not looked
   * up as a key again.
   */
  isDynamic?: boolean;
  /**
   * Without it the cross is still drawn, and pressing it does nothing.
   */
  onPressClose?: () => void;
  headerIcon?: ImageSource;
  /**
   * Comes after the default style, so a `marginEnd` here replaces the 10 points between icon and
   * title.
   */
  headerIconStyles?: StyleProp<ImageStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  dividerStyle?: StyleProp<ViewStyle>;
};

const { colors, styleConstants, typography } = AppTheme;

export function BottomSheetHeader({
  text,
  isDynamic = true,
  onPressClose,
  headerIcon,
  headerIconStyles,
  headerStyle,
  textStyle,
  dividerStyle,
}: BottomSheetHeaderProps) {
  // When this is empty the heading role is left off. The empty `Text` stays, because its `flex: 1`
  // is what pushes the cross to the far end.
  const title = useTranslation(text, isDynamic);
  const closeLabel = useTranslation('close_label');

  return (
    <View style={styles.header}>
      <View style={[styles.row, headerStyle]}>
        {!!headerIcon && (
          <Icon
            avoidTransform
            source={headerIcon}
            size={30}
            height={33}
            style={[styles.icon, headerIconStyles]}
          />
        )}
        <Text
          role={title ? 'heading' : undefined}
          numberOfLines={2}
          style={[styles.title, faces.bold, textStyle]}
        >
          {title}
        </Text>
        <Pressable
          role="button"
          aria-label={closeLabel}
          hitSlop={10}
          onPress={() => onPressClose?.()}
          style={styles.close}
        >
          <Icon source={AppIcons.IC_BLACK_CROSS} size={24} />
        </Pressable>
      </View>
      <VerticalDivider containerStyle={[styles.divider, dividerStyle]} />
    </View>
  );
}

/**
 * Two title lines of 26 take 52 points and fit the row's 55. A larger `lineHeight` needs a higher
 * row.
 */
const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', backgroundColor: colors.white },
  row: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styleConstants.universal_padding,
  },
  icon: { marginEnd: 10 },
  title: { flex: 1, fontSize: typography.lg, lineHeight: 26 },
  close: { width: 33, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  divider: { marginBottom: 10 },
});
