import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors } = AppTheme;

export const THUMB_SIZE = 20;
/** How far the circle lies below the top of its slot. */
export const THUMB_DROP = 3;

export function CustomSliderMarker() {
  return <View style={styles.circle} />;
}

const styles = StyleSheet.create({
  circle: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginTop: THUMB_DROP,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 5,
    borderColor: colors.primary_500,
    backgroundColor: colors.white,
  },
});
