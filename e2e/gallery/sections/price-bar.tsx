/*
 * Shows the price bar in three settings, and the beta tag. The first two bars share one `value` in
 * state, so the button in the buyer's specimen moves the seller's bar as well; the legend gets
 * `defaultLabels` and no value.
 */
import { useState } from 'react';
import { Text } from '@/components/texts/text';
import { settings } from '@/platform/settings';
import { BetaTag } from '@/widgets/price-bar/beta-tag';
import { defaultLabels, findRangeKey } from '@/widgets/price-bar/price-bands';
import { PriceBar } from '@/widgets/price-bar/price-bar';
import { Opener, Specimen, say } from '../specimen';

/**
 * Takes thousands: `band(60, …)` runs from 60,000 to 70,000. Neighbours touch, so 70,000 is both
 * the highest of `fair` and the lowest of `above`, and `findRangeKey` decides between them.
 */
const band = (from: number, title: string) => ({
  lowest: from * 1000,
  highest: (from + 10) * 1000,
  title,
  formatted_value: say(`${from}k - ${from + 10}k`, `${from} - ${from + 10} ألف`),
});

export function PriceBars() {
  // Starts inside `fair`. The button leads through 75,000 and 85,000 to 95,000, above the top
  // band, then back to 35,000, below the bottom one.
  const [value, setValue] = useState(65_000);
  const prices = {
    great: band(40, say('Great', 'ممتاز')),
    good: band(50, say('Good', 'جيد')),
    fair: band(60, say('Fair', 'عادل')),
    above: band(70, say('Above', 'أعلى')),
    pricey: band(80, say('Premium', 'مرتفع')),
  };
  const marked = { prices, value, highlightPrice: findRangeKey(prices, value) };

  return (
    <>
      <Specimen name="PriceBar, for a buyer" report={String(value)}>
        <PriceBar {...marked} showPrice="fair" imageUrl={`${settings.APP_API_URL}cars/10001/side?w=120`} />
        <Opener
          title={say('Another price', 'سعر آخر')}
          onPress={() => setValue(value > 90_000 ? 35_000 : value + 10_000)}
        />
      </Specimen>
      <Specimen name="PriceBar, for the seller">
        <PriceBar {...marked} showPrice="all" />
      </Specimen>
      <Specimen name="PriceBar, as a legend">
        <PriceBar prices={defaultLabels} showPrice="all" />
      </Specimen>
      <Specimen name="BetaTag" inRow>
        <Text isDynamic>expert_opinion_on_price_value</Text>
        <BetaTag />
      </Specimen>
    </>
  );
}
