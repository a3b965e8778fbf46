import { StyleSheet, View } from 'react-native';
import { faces } from '@/components/faces';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { useTranslation } from '@/components/use-translation';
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
