/*
 * Draws a small white chip with an optional icon and a label of one line, and animates the layout
 * when `isExpanded` changes. The flag alters nothing else here: the owner has to change the label
 * or the styles in the same render for there to be something to animate.
 */
import { useRef } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { animateNextLayout } from '../motion';
import { Icon } from '../pictures/icon';
import { Text } from '../texts/text';
import { type TagImage, tagLabelStyle } from './tag-item';

export type CollapsableTagItemProps = {
  label?: string;
  isDynamicText?: boolean;
  imageInfo?: TagImage;
  imageStyleCustom?: StyleProp<ImageStyle>;
  /**
   * Despite the name, this border goes round the whole chip.
   */
  textBorderWidth?: number;
  textBorderColor?: string;
  marginTop?: number;
  /** A change of it animates the layout change that comes with it. */
  isExpanded?: boolean;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const { colors, typography } = AppTheme;

export function CollapsableTagItem({
  label,
  isDynamicText,
  imageInfo = {},
  imageStyleCustom,
  textBorderWidth = 0,
  textBorderColor = colors.transparent,
  marginTop = 0,
  isExpanded,
  innerContainerStyle,
  textStyle,
}: CollapsableTagItemProps) {
  // While drawing, not in an effect: by then the new layout would already stand.
  const wasExpanded = useRef(isExpanded);
  // The ref starts with the first value, so nothing animates on mount. It has to be updated after
  // the comparison, or each later render would animate again.
  if (wasExpanded.current !== isExpanded) animateNextLayout();
  wasExpanded.current = isExpanded;

  // With a source the label starts 4 + 20 + 2 = 26 inside the border, from padding, icon box and
  // gap; without one it starts at 9.
  const { source, imageStyle } = imageInfo;
  return (
    <View
      style={[
        styles.chip,
        {
          marginTop,
          paddingStart: source ? 4 : 9,
          borderWidth: textBorderWidth,
          borderColor: textBorderColor,
        },
        innerContainerStyle,
      ]}
    >
      {!!source && (
        <View style={styles.iconBox}>
          <Icon avoidTransform source={source} size={14} style={[imageStyle, imageStyleCustom]} />
        </View>
      )}
      <Text isDynamic={isDynamicText} numberOfLines={1} style={[styles.label, tagLabelStyle(), textStyle]}>
        {label}
      </Text>
    </View>
  );
}

/**
 * A minimum height lets the chip grow with larger text.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 22,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    paddingEnd: 9,
    borderRadius: 13,
    backgroundColor: colors.white,
  },
  iconBox: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: typography.xs },
});
