import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from './icon';

/** In a ring, above the words that say what was not found, or that it could not be asked for. */
export function NoResultsMark({ hasFailed = false }: { hasFailed?: boolean }) {
  return (
    <View style={styles.circle}>
      <Icon source={hasFailed ? AppImages.NOT_LOADED : AppImages.NO_RESULTS_NEW} size={38} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    borderWidth: AppTheme.styleConstants.border_width,
    borderColor: AppTheme.colors.gray_300,
  },
});
