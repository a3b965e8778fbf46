/*
 * Renders a carousel of banners and passes a tap on one to its owner. Focus drives the playing:
 * losing it stops autoplay and returns to the first banner. The scroll callbacks and the press
 * handler share a ref that keeps a moving carousel from taking taps. A single banner neither
 * loops, scrolls nor plays.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { calculateWidthHeight } from '@/helpers/layout';
import { fillTokens } from '@/helpers/text';
import type { CarouselItem } from '@/network/operations/start-up';

type Props = { listData: CarouselItem[] | null; onPressItem: (item: CarouselItem) => void };

const AUTOPLAY_MS = 5000;

// A finger that moves up or down scrolls the page.
function takeSidewaysMovesOnly(pan: CarouselPanGesture) {
  // The pan takes over only past 10 points to either side: a move of 6 does not start it, a move
  // of 12 does.
  pan.activeOffsetX([-10, 10]);
  pan.config.touchAction = 'pan-y';
}

/** The banners. They play while their screen is on top, from the first one. */
export const CarouselCustom = memo(function CarouselCustom({ listData, onPressItem }: Props) {
  const carousel = useRef<CarouselRef>(null);
  // A ref and not state, because the press handler needs the value of the moment and a change
  // should not render the banners again.
  const isScrolling = useRef(false);
  const isFocused = useIsFocused();
  const { width } = useWindowDimensions();
  const name = useTranslation('banner_label');

  // Acts only when the screen is not focused. The flag is cleared along with the jump, since one
  // left true by a scroll under way would block taps on return.
  useEffect(() => {
    if (isFocused) return;
    carousel.current?.scrollTo({ index: 0, animated: false });
    isScrolling.current = false;
  }, [isFocused]);

  // Hooks must run in the same order at each render, so this return has to stay below them.
  if (!Array.isArray(listData) || listData.length === 0) return null;
  const box = calculateWidthHeight(92);
  const hasSeveral = listData.length > 1;

  // Spoken places count from one: the first of three banners gets `place` 1 and `count` 3.
  return (
    <Carousel
      ref={carousel}
      data={listData}
      loop={hasSeveral}
      scrollEnabled={hasSeveral}
      autoplay={hasSeveral && isFocused}
      autoplayInterval={AUTOPLAY_MS}
      itemSize={width}
      style={[styles.carousel, { width, height: box.height }]}
      onConfigurePanGesture={takeSidewaysMovesOnly}
      onScrollStart={() => {
        // From here until the carousel snaps to a banner, a press stops at this flag and does not
        // reach `onPressItem`.
        isScrolling.current = true;
      }}
      onSnapToItem={() => {
        isScrolling.current = false;
      }}
      renderItem={({ item, index }) => (
        <View style={styles.slide}>
          <PressArea
            aria-label={fillTokens(name, { place: index + 1, count: listData.length })}
            style={[styles.card, box]}
            onPress={() => isScrolling.current || onPressItem(item)}
          >
            <CustomImage
              avoidTransform
              priority="high"
              resizeMode="contain"
              source={{ uri: item.image_url }}
              style={box}
            />
            <View style={styles.edge} />
          </PressArea>
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  carousel: { marginBottom: 24 },
  // Sets a dark picture off from the dark page.
  edge: {
    position: 'absolute',
    inset: 0,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: AppTheme.colors.white_200,
  },
  slide: { alignItems: 'center' },
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: AppTheme.colors.white_200 },
});
