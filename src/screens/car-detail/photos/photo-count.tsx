/*
 * Draws a small chip with a gallery icon and the number of photos, which lets touches through to
 * what lies beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

const { colors } = AppTheme;

export function PhotoCount({ count }: { count: number }) {
  return (
    <View style={styles.chip}>
      <Icon avoidTransform source={AppIcons.IC_GALLERY_COUNT} size={16} alt={useTranslation('photos')} />
      <Text style={[faces.medium, styles.count]}>{count}</Text>
    </View>
  );
}

/**
 * The width is fixed and does not grow with the number: the icon's 16 and the gap of 5 leave 32
 * for the digits.
 */
const styles = StyleSheet.create({
  chip: {
    width: 53,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 16,
    backgroundColor: colors.black_400,
    pointerEvents: 'none',
  },
  count: { color: colors.white },
});
