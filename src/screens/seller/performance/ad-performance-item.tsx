/*
 * Draws one tile of figures about an ad: a round picture, a title over a subtitle, and a button
 * when the caller passes an action.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { GlobalStyles } from '@/components/layout/global-styles';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

/**
 * Without an action there is no button, and ctaTitle then goes unused.
 */
type Props = {
  pinImage: ImageSource;
  title: string;
  subtitle: string;
  action?: () => void;
  ctaTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, typography } = AppTheme;

/**
 * Memoised by shallow comparison, so an action or containerStyle made anew on each render of the
 * parent would render the tile again. The button's spoken label joins the tile's title to
 * ctaTitle, since tiles side by side may carry the same button text.
 */
export const AdPerformanceItem = memo(function AdPerformanceItem({
  pinImage,
  title,
  subtitle,
  action,
  ctaTitle,
  containerStyle,
}: Props) {
  return (
    <View style={[GlobalStyles.outlinedRow, styles.tile, containerStyle]}>
      <Icon avoidTransform source={pinImage} size={48} style={styles.pin} />
      <View style={styles.texts}>
        <Text style={[styles.title, faces.bold]}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {action && (
        <QZButton
          type="outline"
          title={ctaTitle}
          aria-label={`${ctaTitle}: ${title}`}
          hitSlop={6}
          onPress={action}
          btnContainerStyles={styles.action}
          buttonStyle={styles.button}
          titleStyles={styles.buttonTitle}
        />
      )}
    </View>
  );
});

/**
 * The radii are half the sizes: 24 for the pin of 48 makes a circle, and 16 for the button of 32
 * gives round ends.
 */
const styles = StyleSheet.create({
  tile: { padding: 12 },
  pin: { borderRadius: 24 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: typography.md },
  subtitle: { color: colors.gray_700 },
  action: { flex: 0 },
  button: { height: 32, borderRadius: 16 },
  buttonTitle: { fontSize: typography.sm },
});
