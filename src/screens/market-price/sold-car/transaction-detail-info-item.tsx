/*
 * Draws one attribute of a sold car, its name at the start of the row and its value at the end;
 * the name can be pressed only when infoIcon is set.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type InfoItemProps = {
  /**
   * Handed back unchanged on a press, so one handler can serve all rows.
   */
  id: number;
  title: string;
  value: string;
  infoIcon: boolean;
  onInfoPressed: (id: number) => void;
};

const { colors, typography } = AppTheme;

export function TransasctionDetailInfoItem({ id, title, value, infoIcon, onInfoPressed }: InfoItemProps) {
  // The hit slop of 12 above and below a 20-high line gives a target 44 high, which matches the
  // row's own padding.
  return (
    <View style={styles.row}>
      <PressArea hitSlop={12} onPress={infoIcon ? () => onInfoPressed(id) : undefined} style={styles.name}>
        <Text style={[faces.medium, styles.text, styles.title]}>{title}</Text>
        {infoIcon && <Icon avoidTransform source={AppIcons.IC_INFO_ICON} size={20} />}
      </PressArea>
      <Text style={[faces.medium, styles.text, styles.value]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  name: { maxWidth: '65%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: typography.md, lineHeight: 20 },
  title: { flexShrink: 1, color: colors.gray_700 },
  value: { flex: 1, textAlign: 'right' },
});
