/*
 * Shows the region's slides in an endless carousel with a row of dots below. `currentIndex` ties
 * the two together: the carousel sets it when a slide settles, and it then decides which slide a
 * screen reader may read and which dot is filled. Control also runs the other way, as the dots'
 * accessibility actions turn the carousel through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { isKSA } from '@/constants/edition';
import { getSlides, type Slide } from './slides';

const { colors, typography } = AppTheme;

export function ServiceSlides() {
  const slides = getSlides();
  const carousel = useRef<CarouselRef>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  // The carousel's items are as wide as the screen, so one slide fills it at a time.
  const width = ScreenDimensions.getScreenWidth();

  // The index counts from 0 and the steps from 1, hence the `+ 1`: the first of seven slides is
  // step 1 of 7. The actions leave `currentIndex` alone and only move the carousel, which reports
  // back through `onSnapToItem`. Any action other than `increment` turns back, which fits the two
  // names that the indicator declares.
  return (
    <>
      <Carousel
        ref={carousel}
        loop
        data={slides}
        itemSize={width}
        style={[styles.carousel, { width }]}
        renderItem={({ item, index }) => <SlideView slide={item} isShown={index === currentIndex} />}
        onSnapToItem={setCurrentIndex}
      />
      <CurrentStepIndicator
        totalSteps={slides.length}
        currentStep={currentIndex + 1}
        onAccessibilityAction={({ nativeEvent: { actionName } }) =>
          actionName === 'increment' ? carousel.current?.next() : carousel.current?.prev()
        }
      />
    </>
  );
}

function SlideView({ slide, isShown }: { slide: Slide; isShown: boolean }) {
  // The translation may hold a `<br>`, which `Text` would not turn into a line break itself. "One
  // <br>two" becomes two lines, or "One two" in KSA. The pattern has no `g` flag, so only the
  // first one is replaced.
  const heading = useTranslation(slide.heading).replace(/ ?<br>/, isKSA() ? ' ' : '\n');
  // Neighbouring slides can be mounted while out of sight; hiding them keeps a screen reader on
  // the one that is shown.
  return (
    <View aria-hidden={!isShown} style={styles.slide}>
      <Icon avoidTransform source={slide.picture} size={150} style={styles.picture} />
      <View style={styles.words}>
        <Text role="heading" style={[faces.bold, styles.heading]}>
          {heading}
        </Text>
        <Text isDynamic style={[faces.bold, styles.text]}>
          {slide.text}
        </Text>
      </View>
    </View>
  );
}

type StepsProps = Pick<ViewProps, 'onAccessibilityAction'> & { totalSteps: number; currentStep: number };

/** A screen reader, which cannot swipe the slides, turns them here. */
function CurrentStepIndicator({ totalSteps, currentStep, onAccessibilityAction }: StepsProps) {
  // Numbers from 1, so that they compare directly with `currentStep`; three slides give 1, 2, 3.
  const steps = Array.from({ length: totalSteps }, (_, index) => index + 1);
  return (
    <View
      accessible
      role="slider"
      aria-label={useTranslation('progress_label')}
      aria-valuemin={1}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={onAccessibilityAction}
      style={styles.dots}
    >
      {steps.map((step) => (
        <View key={step} style={[styles.dot, step === currentStep && styles.currentDot]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 24 },
  picture: { flexShrink: 1 },
  // As high as the longest, so that the picture stands still from slide to slide.
  words: { minHeight: 168, gap: 12 },
  heading: { color: colors.white, fontSize: 28, lineHeight: 36, textAlign: 'center' },
  text: { color: colors.white, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  dot: {
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white_200,
  },
  currentDot: { backgroundColor: colors.white },
});
