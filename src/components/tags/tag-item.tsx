/*
 * Draws a pill that can be pressed, with an optional icon and a label of one line, in a short or a
 * regular size. The outer area takes the press, the margins and the selected state, while the
 * inner view has the height, border and padding, so the two container styles reach different
 * boxes. Selection is only announced: an owner that wants it seen has to pass other colours or
 * styles.
 */
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from '../buttons/press-area';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { faces, setsTextLow } from '../texts/faces';
import { Text } from '../texts/text';

export type TagImage = { source?: ImageSource; imageStyle?: StyleProp<ImageStyle> };

export type TagItemProps = {
  label?: string;
  isDynamic?: boolean;
  imageInfo?: TagImage;
  onPress?: () => void;
  /** Makes it a toggle to screen readers. */
  isSelected?: boolean;
  shortVariant?: boolean;
  textColor?: string;
  textBorderWidth?: number;
  tagBorderColor?: string;
  marginTop?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const { colors, tempConstant, typography } = AppTheme;

/**
 * The touch area adds 6 above and 6 below, so a regular pill can be pressed over a height of 32 +
 * 12 = 44 and a short one over 33.
 */
const SIZES = {
  short: { height: 21, fontSize: typography.xs, icon: 12 },
  regular: { height: 32, fontSize: typography.sm, icon: 16 },
};

/** Chips stand close to their neighbours, so it reaches only up and down. */
const ABOVE_AND_BELOW = { top: 6, bottom: 6 };

/**
 * A function, so that `setsTextLow` is asked at each drawing and not once at load. The larger
 * bottom padding lifts text that sits low. `CollapsableTagItem` uses it too, so a change here
 * shows in both chips.
 */
export const tagLabelStyle = () => ({ ...faces.medium, paddingBottom: setsTextLow() ? 2 : 1 });

export function TagItem({
  label,
  isDynamic,
  imageInfo = {},
  onPress,
  isSelected,
  shortVariant,
  textColor = tempConstant.kNavyColor,
  textBorderWidth = 0,
  tagBorderColor = colors.transparent,
  marginTop = 0,
  marginBottom = 0,
  containerStyle,
  innerContainerStyle,
  textStyle,
}: TagItemProps) {
  const { height, fontSize, icon } = shortVariant ? SIZES.short : SIZES.regular;
  const { source, imageStyle } = imageInfo;

  return (
    <PressArea
      hitSlop={ABOVE_AND_BELOW}
      onPress={onPress}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      style={[styles.tag, { marginTop, marginBottom }, containerStyle]}
    >
      <View
        style={[
          styles.pill,
          { height, borderWidth: textBorderWidth, borderColor: tagBorderColor },
          innerContainerStyle,
        ]}
      >
        {!!source && <Icon avoidTransform source={source} size={icon} style={imageStyle} />}
        <Text
          isDynamic={isDynamic}
          numberOfLines={1}
          style={[tagLabelStyle(), { marginStart: source ? 9 : 2, color: textColor, fontSize }, textStyle]}
        >
          {label}
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * Without an icon the label's own margin of 2 makes the start 10 + 2 = 12, equal to `paddingEnd`,
 * which keeps the text centred.
 */
const styles = StyleSheet.create({
  tag: { flexDirection: 'row' },
  pill: { flexDirection: 'row', alignItems: 'center', paddingStart: 10, paddingEnd: 12, borderRadius: 27 },
});
