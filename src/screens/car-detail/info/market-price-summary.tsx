/*
 * Shows where a car's price lies within its market range, with the expert's opinion on it below.
 * The range comes from the summary, while the value, picture and opinion text come from the car
 * passed in. The same callback opens the details in either case, reached from the whole block or
 * from the text alone.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { PriceSummary } from '@/network/operations/car-detail';
import { BetaTag } from '@/widgets/price-bar/beta-tag';
import type { MarketPriceCarDetail } from '@/widgets/price-bar/market-price-car-detail';
import { findRangeKey } from '@/widgets/price-bar/price-bands';
import { PriceBar } from '@/widgets/price-bar/price-bar';
import { ReadMoreText } from '../notes/read-more-text';
import { CarDetailInfoStyles as shared } from './styles';

type MarketPriceSummaryProps = { summary: PriceSummary; car: MarketPriceCarDetail; onOpen: () => void };

/**
 * Limits the opinion to a preview, since the full text may be long.
 */
const WORDS_SHOWN = 16;

/** Where the price stands in the market. Without an expert's explanation only "More" leads on. */
export function MarketPriceSummary({ summary, car, onOpen }: MarketPriceSummaryProps) {
  // This one flag decides three things together: whether the whole block can be pressed, whether
  // the arrow is shown, and whether the text gets its own handler.
  const isOpenable = Boolean(summary.explanation?.isExplanation);

  // The two handlers exclude each other: when the block has onOpen the text has none, and the
  // other way round, so there is one way in at a time. The highlighted band is found from the same
  // range and value as the bar itself, which keeps the two in agreement. The title line stays even
  // when there is no opinion text.
  return (
    <>
      <PressArea onPress={isOpenable ? onOpen : undefined} style={[shared.section, styles.summary]}>
        <PriceBar
          prices={summary.range}
          value={car.value}
          highlightPrice={findRangeKey(summary.range, car.value)}
          showPrice="fair"
          imageUrl={car.imageUrl}
        />
        <View style={[shared.row, styles.titleLine]}>
          <Text isDynamic style={[faces.medium, styles.title]}>
            expert_opinion_on_price_value
          </Text>
          <BetaTag />
          {isOpenable && <Icon source={AppIcons.RIGHT_CIRCULAR_ARROW} size={24} style={shared.arrow} />}
        </View>
        {!!car.explanation && (
          <View style={styles.opinion}>
            <Icon avoidTransform source={AppImages.AI_IMAGE} size={32} />
            <View style={styles.words}>
              <ReadMoreText
                text={car.explanation}
                numberOfWords={WORDS_SHOWN}
                onReadMorePress={isOpenable ? undefined : onOpen}
              />
            </View>
          </View>
        )}
      </PressArea>
      <VerticalDivider containerStyle={shared.separator} />
    </>
  );
}

/**
 * The words take the width left beside the picture of 32 and its gap of 10, and a short opinion is
 * centred against that picture.
 */
const styles = StyleSheet.create({
  summary: { paddingVertical: 15 },
  titleLine: { marginTop: 16 },
  title: { flexShrink: 1, fontSize: AppTheme.typography.md },
  opinion: { flexDirection: 'row', gap: 10, marginTop: 10 },
  words: { flex: 1, justifyContent: 'center' },
});
