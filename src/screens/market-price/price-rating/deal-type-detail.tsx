/*
 * Explains the price ratings: a price bar with default labels, then a row for each rating, then
 * the sources of the estimates. The rows come from one table that pairs a getter for the rating's
 * look with the key of its explanation. Nothing here depends on a car, so there are no route
 * parameters and no state.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { camelize } from '@/helpers/text';
import { DealTypeHelper, type DealTypeInfo } from '@/search/deal-type-helper';
import { defaultLabels } from '@/widgets/price-bar/price-bands';
import { PriceBar } from '@/widgets/price-bar/price-bar';
import { EstimateSources } from '../estimate-sources';
import { MarketPage, MarketPageBody } from '../market-page';

/**
 * The order here is the order on the screen. The table holds the getters themselves, so they run
 * at render and not when the module loads. They are called detached from DealTypeHelper and must
 * therefore work without `this`. Each meaning also serves as a React key and has to be unique.
 */
const LEVELS = [
  { getDeal: DealTypeHelper.getGreatDealObj, meaning: 'great_price_guidance_text' },
  { getDeal: DealTypeHelper.getGoodDealObj, meaning: 'good_price_guidance_text' },
  { getDeal: DealTypeHelper.getFairDealObj, meaning: 'market_price_guidance_text' },
  { getDeal: DealTypeHelper.getAboveDealObj, meaning: 'slightly_above_market_price_guidance_text' },
  { getDeal: DealTypeHelper.getPriceyDealObj, meaning: 'above_market_price_guidance_text' },
];

/** What the five price ratings mean. It is the same for every car. */
export function DealTypeDetail() {
  return (
    <MarketPage title={camelize(useTranslation('price_guidance_text_2'))}>
      <MarketPageBody>
        <PriceBar prices={defaultLabels} showPrice="all" />
        <View style={styles.levels}>
          {LEVELS.map(({ getDeal, meaning }) => (
            <Level key={meaning} deal={getDeal()} meaning={meaning} />
          ))}
        </View>
        <EstimateSources style={styles.sources} />
      </MarketPageBody>
    </MarketPage>
  );
}

/**
 * The rotation is applied to the whole disc, but a plain circle looks the same at any angle, so
 * only the arrow seems to turn.
 */
function Level({ deal, meaning }: { deal: DealTypeInfo; meaning: string }) {
  return (
    <View style={styles.level}>
      <View
        style={[styles.disc, { backgroundColor: deal.bg, transform: [{ rotate: `${deal.rotation}deg` }] }]}
      >
        <Icon avoidTransform source={AppIcons.GREAT_DEAL_ARROW} size={10} />
      </View>
      <Text isDynamic addFontPadding style={[faces.medium, styles.meaning]}>
        {meaning}
      </Text>
    </View>
  );
}

/**
 * A radius of 8 exceeds half of 15, which makes the disc a full circle. Its top margin of 3 puts
 * its middle at 10.5, close to the middle of the first text line, which is 20 high.
 */
const styles = StyleSheet.create({
  levels: { gap: 20, marginTop: 28, paddingHorizontal: 4 },
  level: { flexDirection: 'row', gap: 12 },
  disc: {
    width: 15,
    height: 15,
    marginTop: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  meaning: { flex: 1, fontSize: AppTheme.typography.md, lineHeight: 20 },
  sources: { marginTop: 34 },
});
