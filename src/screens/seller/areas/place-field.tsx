/*
 * Draws a one-line pressable row in the shape of a text field, and the bold label that stands over
 * such a row. Neither keeps any state: the caller passes the text to show and is told of a press,
 * so a new choice appears only when the caller renders with a new value.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

/**
 * An empty `value` counts as nothing chosen and gives way to the grey placeholder; `placeholder`
 * is a translation key, whereas `value` is shown as given.
 */
type Props = { value: string; placeholder: TranslationKey; icon?: ImageSource; onPress: () => void };

const { colors, styleConstants, typography } = AppTheme;

/** Looks like a text field, and opens the list that its city or area is chosen from. */
export function PlaceField({ value, placeholder, icon, onPress }: Props) {
  const translate = useTranslate();
  return (
    <PressArea onPress={onPress} style={styles.field}>
      {!!icon && <Icon avoidTransform source={icon} size={20} />}
      <Text numberOfLines={1} style={[styles.text, value ? faces.medium : styles.placeholder]}>
        {value || translate(placeholder)}
      </Text>
      <Icon avoidTransform source={AppIcons.ARROW_DOWN} size={16} />
    </PressArea>
  );
}

export function FieldLabel({ children }: { children: string }) {
  return <Text style={[styles.label, faces.bold]}>{children}</Text>;
}

/**
 * The radius is half the height of 48, which rounds the ends fully, and `flex: 1` on the text
 * pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_500,
  },
  text: { flex: 1, fontSize: typography.md },
  placeholder: { color: colors.gray_600 },
  label: { fontSize: typography.md },
});
