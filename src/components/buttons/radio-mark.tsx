import { StyleSheet, View } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';

const SIZE = 22;

/** A tick or an empty circle, for a row that is one of several. */
export function RadioMark({ isChosen }: { isChosen: boolean }) {
  if (isChosen) return <Icon avoidTransform source={AppIcons.round_checkbox_blue_filled} size={SIZE} />;
  return <View style={styles.circle} />;
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE - 2,
    height: SIZE - 2,
    margin: 1,
    borderRadius: SIZE / 2,
    borderWidth: 1.5,
    borderColor: AppTheme.colors.gray_500,
  },
});
