/*
 * Shows photos full screen, to swipe through and zoom into. The screen measures itself on layout
 * and hands its size to each photo, which fits its box into that room by the image's own
 * proportions. Turning the device changes the size, and with it the render callback, so the photos
 * are fitted anew. Page changes are reported through the callback in the params.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fitContainer, Gallery, type Size } from 'react-native-zoom-toolkit';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { CustomImage } from '@/components/pictures/custom-image';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { clamp } from '@/helpers/numbers';
import type { ScreenProps } from '@/navigation/route-params';
import { lockToPortrait, unlockAllOrientations } from '@/platform/device/orientation';

/**
 * Width over height, used until a photo reports its own: a room 390 wide and 800 high gives a box
 * of 390 × 260.
 */
const USUAL_PROPORTIONS = 3 / 2;
const MAX_ZOOM = 4;

/** The one screen that turns with the device. */
function turnWithDevice() {
  unlockAllOrientations();
  // Returned without being called: it is the clean-up that runs when the screen loses focus.
  return lockToPortrait;
}

export function PhotoBrowser({ route }: ScreenProps<'photo_browser'>) {
  // An index past the end is clamped, so 12 with 5 photos opens the last, at 4. Without photos
  // there is no valid index, and no gallery is drawn.
  const { media = [], index = 0, onZoomViewerImageChange } = route.params ?? {};
  // Undefined until the first layout, and photos draw nothing until then.
  const [room, setRoom] = useState<Size<number>>();
  const photoWord = useTranslation('photo');
  useFocusEffect(turnWithDevice);

  const drawPhoto = useCallback(
    ({ url }: { url: string }, position: number) => (
      <FittedPhoto url={url} label={`${photoWord} ${position + 1}/${media.length}`} room={room} />
    ),
    [room, photoWord, media.length],
  );

  return (
    <View style={styles.screen} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
      <FocusAwareStatusBar barStyle="light-content" />
      {media.length > 0 && (
        <Gallery
          data={[...media]}
          initialIndex={clamp(index, 0, media.length - 1)}
          rtl={isRTL()}
          gap={16}
          maxScale={MAX_ZOOM}
          renderItem={drawPhoto}
          onIndexChange={onZoomViewerImageChange}
        />
      )}
    </View>
  );
}

/** The gallery pans as far as the box reaches, so the box is the photo's and no larger. */
function FittedPhoto({ url, label, room }: { url: string; label: string; room: Size<number> | undefined }) {
  // A photo of 1200 × 1600 sets this to 0.75. A size of 0 × 0 gives NaN, which falls back to the
  // usual proportions.
  const [proportions, setProportions] = useState(USUAL_PROPORTIONS);
  if (!room) return null;

  return (
    <CustomImage
      avoidTransform
      allowDownscaling={false}
      source={{ uri: url }}
      alt={label}
      cachePolicy="memory-disk"
      placeholder={AppImages.DEFAULT_IMAGE}
      placeholderContentFit="cover"
      onLoad={({ source }) => setProportions(source.width / source.height || USUAL_PROPORTIONS)}
      style={fitContainer(proportions, room)}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
