/*
 * Shows the usual splash, centred: a still picture in the browser, an animation that plays once
 * everywhere else. Both use the same style, so the layout does not depend on which one is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { AppAnimations } from '@/constants/app-animations';
import { system } from '@/platform/device/system';
import { AnimationPlayer } from '@/platform/views/animation-player';

export function SplashAnimation() {
  return (
    <View role="img" aria-label="Rovendix" style={styles.splash}>
      {system.isBrowser ? (
        // The browser fetches its player later, so it shows the last frame.
        <CustomImage
          avoidTransform
          source={require('@/assets/images/brand/splash.svg')}
          style={styles.picture}
        />
      ) : (
        <AnimationPlayer
          source={AppAnimations.SPLASH_ANIM_JSON}
          loop={false}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
    </View>
  );
}

/**
 * An aspect ratio of 1 makes the height follow the width: 390 wide gives 390 high.
 */
const styles = StyleSheet.create({
  splash: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', aspectRatio: 1 },
});
