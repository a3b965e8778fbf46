/*
 * Stands in for a strip while its cars load, with a grey bar for the heading and a row of loaders
 * for the cards.
 */
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/progress/loader';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { CarouselSource } from './variants';

/**
 * Five cards of 200 with four gaps of 7 make 1028, and what does not fit the screen is cut off by
 * `overflow`.
 */
const CARDS = [1, 2, 3, 4, 5];

export function CarouselSkeleton({ source }: { source?: CarouselSource }) {
  // `accessible` joins the whole skeleton into one element, so a screen reader meets a single
  // progress bar and not five blocks.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={useTranslation('loading')}
      style={[styles.skeleton, !source && styles.onDark]}
    >
      <View style={[styles.heading, { marginBottom: source === 'detail' ? 10 : 24 }]} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <Loader key={card} height={200} style={styles.card} />
        ))}
      </View>
    </View>
  );
}

const { colors, styleConstants } = AppTheme;

const styles = StyleSheet.create({
  skeleton: { paddingStart: styleConstants.universal_padding, paddingBottom: 10, overflow: 'hidden' },
  onDark: { opacity: 0.2 },
  heading: { width: 200, height: 20, borderRadius: 5, backgroundColor: colors.content_loader_primary },
  cards: { flexDirection: 'row', gap: 7 },
  card: { width: 200, borderRadius: 5 },
});
