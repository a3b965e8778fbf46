/*
 * Draws a header of fixed height on a stretched background picture, with the title block, an icon
 * and the caller's own component centred in a row. It takes no press and has no open state; what
 * can be pressed has to come from `rightComponent`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { ImageBackground } from '../pictures/image-background';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import type { TitleProps } from './header-row';

export type InspectionSectionHeaderProps = TitleProps & {
  isDynamic?: boolean;
  /** Shown as given, and only with `showInspection`. */
  subtitleText?: string;
  /**
   * Does nothing by itself: without a `subtitleText` there is still no second text.
   */
  showInspection?: boolean;
  leftIcon?: ImageSource;
  /**
   * A function, where `HeaderRow` takes a finished node. It is called during render and not
   * mounted as a component, so a hook inside it would count as one of this header's own.
   */
  rightComponent?: () => ReactNode;
};

const { colors, typography } = AppTheme;

export function InspectionSectionHeader({
  title,
  isDynamic,
  subtitleText,
  showInspection,
  leftIcon,
  rightComponent,
  txtStyles,
  containerStyle,
}: InspectionSectionHeaderProps) {
  // The icon keeps its direction in Arabic, like the background behind it.
  return (
    <ImageBackground source={AppImages.HEADER_BG} resizeMode="stretch" style={[styles.row, containerStyle]}>
      <View style={styles.block}>
        <Text role="heading" isDynamic={isDynamic} style={[styles.title, faces.medium, txtStyles]}>
          {title}
        </Text>
        {!!subtitleText && showInspection && (
          <Text numberOfLines={2} style={styles.subtitle}>
            {subtitleText}
          </Text>
        )}
      </View>
      {!!leftIcon && <Icon avoidTransform source={leftIcon} size={21} style={styles.icon} />}
      {rightComponent?.()}
    </ImageBackground>
  );
}

/**
 * `overflow` cuts the picture to the rounded corners, and the background colour keeps the white
 * text readable while the picture has not come. The height does not grow: two lines of subtitle
 * take 36 of the 72, which leaves 36 for the title.
 */
const styles = StyleSheet.create({
  row: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderTopLeftRadius: 13,
    borderTopRightRadius: 13,
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
  block: { flexShrink: 1 },
  title: { color: colors.white, fontSize: typography.lg, textAlign: 'center' },
  subtitle: { color: colors.white, lineHeight: 18, textAlign: 'center' },
  icon: { marginStart: 20 },
});
