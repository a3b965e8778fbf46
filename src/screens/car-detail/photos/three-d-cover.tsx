/*
 * Covers its parent with a tint and a centred 360° icon, with any children stacked below the icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

/** Laid over a photo, it makes that the way into the 3D view. */
export function ThreeDCover({ children }: { children?: ReactNode }) {
  // It handles no press itself; the tap belongs to the press area around it.
  return (
    <View style={styles.cover}>
      <Icon avoidTransform source={AppIcons.IMAGE_360} size={88} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: AppTheme.colors.black_400,
  },
});
