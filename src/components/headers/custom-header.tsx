/*
 * Lays out a header over a background image: the back button and the title at the start, an action
 * at the end. The owner can replace title and action with functions of its own; otherwise they are
 * built here from plain strings and left out when the string is empty. Presses go straight to the
 * owner's handlers, and no state is kept.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { system } from '@/platform/device/system';
import { PressArea } from '../buttons/press-area';
import { ImageBackground } from '../pictures/image-background';
import { faces, setsTextLow } from '../texts/faces';
import { Text } from '../texts/text';
import { BackButton } from './back-button';

export type CustomHeaderProps = {
  /** Shown as given. */
  title?: string;
  /** A title that is a whole sentence may take two. */
  titleLines?: 1 | 2;
  titleStyles?: StyleProp<TextStyle>;
  hideBackButton?: boolean;
  onBackPress?: () => void;
  whiteback?: boolean;
  /** A translation key. */
  rightButtonText?: string;
  onRightButton?: () => void;
  /**
   * Wins over `title`. It is called as a plain function while the header renders, not mounted as a
   * component, so hooks inside it would count as the header's own.
   */
  customTitleComponent?: () => ReactNode;
  customRightButtonComponent?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

// Each text engine sets the line at another height; this brings it level with the arrow.
function levelled(): TextStyle {
  if (system.isBrowser) return {};
  // The shift is relative, so the row keeps its layout: a negative `top` lifts the text, a
  // positive one lowers it.
  return { top: setsTextLow() ? -3.8 : 1 };
}

export function CustomHeader({
  title,
  titleLines = 1,
  titleStyles,
  hideBackButton,
  onBackPress,
  whiteback,
  rightButtonText,
  onRightButton,
  customTitleComponent,
  customRightButtonComponent,
  containerStyle,
}: CustomHeaderProps) {
  // Later styles win. `titleStyles` can change colour, size or the levelling, but not the face:
  // `faces.bold` follows it, and the undefined weight clears one given there.
  const ownTitle = !!title && (
    <Text
      role="heading"
      numberOfLines={titleLines}
      style={[styles.title, levelled(), titleStyles, faces.bold, { fontWeight: undefined }]}
    >
      {title}
    </Text>
  );
  const ownAction = !!rightButtonText && (
    <PressArea hitSlop={8} onPress={onRightButton} style={styles.action}>
      <Text isDynamic style={[styles.actionText, levelled(), faces.bold]}>
        {rightButtonText}
      </Text>
    </PressArea>
  );

  // The back button carries the screen's margin itself. When it is hidden, the start box has to
  // add `MARGIN`, or the title would touch the edge.
  return (
    <ImageBackground source={AppImages.HEADER_BG} style={[styles.header, containerStyle]}>
      <View style={styles.row}>
        <View style={[styles.start, hideBackButton && { paddingStart: MARGIN }]}>
          {!hideBackButton && <BackButton whiteback={whiteback} onPress={onBackPress} />}
          {customTitleComponent ? customTitleComponent() : ownTitle}
        </View>
        {customRightButtonComponent ? customRightButtonComponent() : ownAction}
      </View>
    </ImageBackground>
  );
}

/**
 * The row of 56 sits at the bottom of the 96, which leaves 40 above it. `start` takes the width
 * the action leaves, and `title` may shrink inside it, so a long title is cut before it pushes the
 * action out.
 */
const styles = StyleSheet.create({
  header: { height: 96, justifyContent: 'flex-end', backgroundColor: colors.primary },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  start: { flex: 1, height: 40, flexDirection: 'row', alignItems: 'center', paddingEnd: MARGIN },
  title: { flexShrink: 1, color: colors.white, fontSize: typography.lg },
  action: { height: 40, justifyContent: 'center', paddingEnd: MARGIN },
  actionText: { color: colors.white, fontSize: typography.sm },
});
