/*
 * Draws a tappable chip with a person icon and one line of text, and leaves what a press does to
 * the caller's `onPress`. It keeps no state. The text child is a translation key, which
 * `isDynamic` marks as such.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

/** Invites somebody who is signed out. */
export function LoginComponent({ onPress }: { onPress: () => void }) {
  return (
    <PressArea hitSlop={6} style={styles.chip} onPress={onPress}>
      <Icon avoidTransform source={AppImages.PERSON_ICON} size={20} tintColor={colors.primary_200} />
      <Text isDynamic numberOfLines={1} style={[styles.text, faces.bold]}>
        login_for_customized_experience
      </Text>
    </PressArea>
  );
}

const { colors, styleConstants } = AppTheme;

/**
 * The radius is half of the fixed height (16 of 32), which makes the ends round. `maxWidth` with
 * `flexShrink` on the text keeps a long translation inside the chip.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '94%',
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 5,
    marginBottom: 24,
    paddingHorizontal: 18,
    borderRadius: 16,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
  },
  text: { flexShrink: 1, color: colors.primary_200 },
});
