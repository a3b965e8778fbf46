import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from './icon';

/** The magnifier in its ring, above the words that say what was not found. */
export function NoResultsMark() {
  return (
    <View style={styles.circle}>
      <Icon source={AppImages.NO_RESULTS_NEW} size={38} />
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
