/*
 * Draws a text and a confirming button over a picture that stretches to the size they need.
 * Closing is up to the caller: a press only calls `onPress`, and no state is kept here.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from '../buttons/press-area';
import type { ImageSource } from '../pictures/custom-image';
import { ImageBackground } from '../pictures/image-background';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';

export type BlueTooltipProps = {
  description: string;
  /** The bubble behind the text, with its pointer on top. */
  icon: ImageSource;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function BlueTooltip({ description, icon, onPress, style }: BlueTooltipProps) {
  // `ok_button` is a translation key: JSX trims the line breaks around it, so `Text` gets a plain
  // string to look up. The description is shown as it is given.
  return (
    <ImageBackground source={icon} resizeMode="stretch" style={[styles.bubble, style]}>
      <Text style={styles.description}>{description}</Text>
      <PressArea hitSlop={10} onPress={onPress} style={styles.button}>
        <Text isDynamic style={[styles.ok, faces.bold]}>
          ok_button
        </Text>
      </PressArea>
    </ImageBackground>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: styleConstants.universal_padding, paddingTop: 24, paddingBottom: 6 },
  description: { fontSize: typography.md, lineHeight: 20 },
  button: { alignSelf: 'flex-end', padding: 8 },
  ok: { color: colors.primary_500, fontSize: typography.md },
});
