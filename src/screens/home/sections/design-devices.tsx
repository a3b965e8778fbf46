import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { AppImages } from '@/constants/app-images';
import { ScreenDimensions } from '@/constants/dimensions';

/** Narrower than the margin, so that no heading that scrolls past touches one. `top` is a share of the window's height. */
const DEVICES = [
  { source: AppImages.DEVICES_RED_BIG_RIGHT, edge: 'end', top: 0.03, width: 9, height: 20 },
  { source: AppImages.DEVICES_GREEN_LEFT, edge: 'start', top: 0.22, width: 9, height: 35 },
  { source: AppImages.DEVICES_RED_BIG_RIGHT, edge: 'end', top: 0.6, width: 9, height: 20 },
  { source: AppImages.DEVICES_BLUE_LEFT, edge: 'start', top: 0.8, width: 9, height: 35 },
];

/** The brand's shapes at the edges, behind the sections. */
export const DesignDevices = memo(function DesignDevices() {
  const window = ScreenDimensions.getDimentions();
  return (
    <View style={styles.layer}>
      {DEVICES.map(({ source, edge, top, width, height }) => (
        <Icon
          key={top}
          source={source}
          size={width}
          height={height}
          style={{ position: 'absolute', top: top * window.height, [edge]: 0 }}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
