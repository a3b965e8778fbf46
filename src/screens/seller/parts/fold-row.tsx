/*
 * Draws a pressable heading with a chevron that shows whether the part below is open. It holds no
 * open state: the owner passes `isOpen` and changes it in `onPress`.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type Props = { title: string; fontSize?: number; isOpen: boolean; onPress(): void };

const { colors, typography } = AppTheme;

/** The heading of a part that folds away. */
export function FoldRow({ title, fontSize = typography.lg, isOpen, onPress }: Props) {
  // The right-pointing chevron is turned by 90 degrees to point down when closed, and by 270 to
  // point up when open. `aria-expanded` tells screen readers the same.
  return (
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <Text style={[styles.title, faces.bold, { fontSize }]}>{title}</Text>
      <Icon
        avoidTransform
        source={AppIcons.CHEVRON_RIGHT}
        size={18}
        tintColor={isOpen ? colors.black : colors.gray_700}
        style={{ transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
