/*
 * Draws a pill-shaped button with an icon at each end and a label, with an optional second line,
 * between them. The caller supplies both colours and both pictures, and the press handler goes
 * straight to the press area around the whole pill.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type Props = {
  label: string;
  subtitle?: string;
  leftIcon: ImageSource;
  rightIcon: ImageSource;
  btnColor: string;
  /** Of the texts and of both icons. */
  labelColor: string;
  onPress: () => void;
};

/**
 * The words take the width that the icons leave, which keeps the right icon at the far edge. An
 * empty subtitle counts as none, so no blank second line is drawn.
 */
export function QZLightBGButton({
  label,
  subtitle,
  leftIcon,
  rightIcon,
  btnColor,
  labelColor,
  onPress,
}: Props) {
  return (
    <PressArea onPress={onPress} style={[styles.pill, { backgroundColor: btnColor }]}>
      <Icon avoidTransform source={leftIcon} size={22} tintColor={labelColor} />
      <View style={styles.words}>
        <Text style={[styles.label, faces.bold, { color: labelColor }]}>{label}</Text>
        {!!subtitle && <Text style={[styles.subtitle, { color: labelColor }]}>{subtitle}</Text>}
      </View>
      <Icon source={rightIcon} size={14} tintColor={labelColor} />
    </PressArea>
  );
}

/**
 * The radius is half of the minimum height, 25 of 50. `minHeight` rather than a fixed height lets
 * the pill grow when its words wrap.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 25,
  },
  words: { flex: 1, alignItems: 'flex-start' },
  label: { fontSize: 13, lineHeight: 17 },
  subtitle: { fontSize: AppTheme.typography.xs, lineHeight: 14 },
});
