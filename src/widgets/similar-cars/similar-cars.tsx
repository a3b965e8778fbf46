/*
 * Splits the given cars into two kinds and draws a titled horizontal carousel for each kind that
 * is not empty. A carousel begins with the number of cards that `useDrawnCount` reports and holds
 * the place of the others with a blank view. Scrolling asks for the rest, and once they are drawn
 * the scroll handler is taken off.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { useDrawnCount } from '../car-carousel/use-drawn-count';
import { pluralName, splitSimilarCars } from './rules';
import { CARD_GAP, CARD_WIDTH, SimilarCarItem, STRIP_INSET } from './similar-car-item';

export type SimilarCarsProps = {
  /** In the backend's order. */
  data: readonly SimilarCarEntry[];
  /** The cards are drawn anew when it changes. */
  onCarSelect: (car: SimilarCarEntry) => void;
};

const { styleConstants, typography } = AppTheme;
/**
 * The distance from the start of one card to the start of the next.
 */
const STRIDE = CARD_WIDTH + CARD_GAP;

/** Cars of the same model, then other cars like it: a carousel for each kind that has any. */
export function SimilarCars({ data, onCarSelect }: SimilarCarsProps) {
  const translate = useTranslate();
  // Both lists keep the order of `data`, so element 0 is the first car of its kind there.
  const { sameModel, others } = splitSimilarCars(data);

  // An empty list has no element 0, and its carousel is left out, heading included. The first car
  // lends its name to the heading, standing for the whole list of its model.
  return (
    <>
      {sameModel[0] && (
        <Carousel
          // Another list starts at its first card again.
          key={sameModel[0].id}
          title={`${translate('other_label')} ${pluralName(sameModel[0])}`}
          headerHeight={30}
          data={sameModel}
          onCarSelect={onCarSelect}
        />
      )}
      {others[0] && (
        <Carousel
          key={others[0].id}
          title={translate('other_similar_cars_label')}
          headerHeight={40}
          data={others}
          onCarSelect={onCarSelect}
        />
      )}
    </>
  );
}

function Carousel(props: SimilarCarsProps & { title: string; headerHeight: number }) {
  const { title, headerHeight, data, onCarSelect } = props;
  // The second argument is the number of cards that reach into the window. With a stride of 160,
  // say, a window 390 wide gives 2.44, rounded up to 3 so that the card cut off at the edge is
  // counted.
  const drawn = useDrawnCount(data.length, Math.ceil(useWindowDimensions().width / STRIDE));
  const notDrawn = data.length - drawn.count;

  // The blank view keeps the content as wide as it will be with all cards, so nothing jumps when
  // they arrive. Three cards not drawn take three widths and two gaps, which is three strides less
  // one gap; the gap before them comes from the container.
  return (
    <View role="group" aria-label={title}>
      <View style={[styles.header, { height: headerHeight }]}>
        <Text role="heading" numberOfLines={1} style={[styles.title, faces.bold]}>
          {title}
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={notDrawn > 0 ? drawn.drawRest : undefined}
        scrollEventThrottle={100}
        contentContainerStyle={styles.cards}
      >
        {data.slice(0, drawn.count).map((car) => (
          <SimilarCarItem key={car.id} data={car} onSelect={onCarSelect} />
        ))}
        {notDrawn > 0 && <View style={{ width: notDrawn * STRIDE - CARD_GAP }} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'center', paddingHorizontal: styleConstants.universal_margin },
  title: { fontSize: typography.lg },
  cards: { gap: CARD_GAP, paddingHorizontal: STRIP_INSET, paddingTop: 5, paddingBottom: 10 },
});
