import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { FocusAwareStatusBar } from '../headers/focus-aware-status-bar';
import { ImageBackground } from '../pictures/image-background';
import { ScreenWrapper } from './screen-wrapper';

export function IntroScreenBackgroundContainer({ children }: { children: ReactNode }) {
  return (
    <ImageBackground source={AppImages.INTRO_SCREEN_BACKGROUND} style={styles.fill}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScreenWrapper edges={['top']} style={styles.fill}>
        {children}
      </ScreenWrapper>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
