/*
 * Draws a 360° icon in a dark pill, inside a clear pill that is pinned to the bottom of its
 * parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Icon } from '../pictures/icon';

export type Tag3DProps = {
  containerStyles?: StyleProp<ViewStyle>;
  InnerContainerStyles?: StyleProp<ViewStyle>;
};

export function Tag3D({ containerStyles, InnerContainerStyles }: Tag3DProps) {
  return (
    <View style={[styles.chip, styles.pinned, containerStyles]}>
      <View style={[styles.chip, styles.filled, InnerContainerStyles]}>
        <Icon avoidTransform source={AppIcons.IC_LIGHT_360} size={20} alt="360°" />
      </View>
    </View>
  );
}

/**
 * Both pills use `chip`, so their padding adds up to 20 at each side of the icon and 4 above and
 * below. `pinned` sets no side; the parent's alignment or `containerStyles` decides that.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 32,
  },
  pinned: { position: 'absolute', bottom: 0 },
  filled: { backgroundColor: AppTheme.colors.black_400 },
});
