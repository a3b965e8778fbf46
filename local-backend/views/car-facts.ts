/*
 * Derives the facts about a car that more than one reply needs: its standing, its badges, its
 * dealer's logos and the explanation of its price. The badges and the price summary both ask
 * `priceLevelOf`, so the deal badge and the sentence about the price rest on the same level. The
 * summary adds the figures from `priceBandsOf` and picks its sentence by who reads it, buyer or
 * seller.
 */
import type { PriceSummaryRange } from '../../src/network/operations/car-detail.ts';
import { type Car, isFeatured, isSold, specsCodes, statusCodes } from '../market/car.ts';
import type { Dealer } from '../market/dealers.ts';
import { type PriceBands, type PriceLevel, priceBandsOf, priceLevelOf } from '../market/pricing.ts';
import { picturePaths } from '../picture-paths.ts';
import { hasBadge } from '../selling/ad.ts';
import { flag, type Language, moneyOf, type Wording, withCommas, wording } from '../wording.ts';

// What several replies say of a car in the same words.

export const standingOf = (car: Car) => ({
  inspectionStatus: statusCodes[car.status],
  is_sold: flag(isSold(car)),
  featured_ad: flag(isFeatured(car)),
  // A text, because the car's page tests its length.
  showInspection: car.tier === 'inspected' ? '1' : '',
  certified_dealer_id: car.dealer?.id ?? 0,
  GCCspecs: specsCodes[car.specs],
});

export function badgesOf(car: Car) {
  // The four deal flags compare this one level, so at most one of them is set. Without a level, or
  // with one that has no flag, all four are off.
  const level = priceLevelOf(car);
  return {
    price_dropped: flag(hasBadge(car, 'price_dropped')),
    negotiable: flag(hasBadge(car, 'negotiable')),
    top_condition: flag(car.badges.includes('top-condition')),
    zero_downpayment: flag(car.badges.includes('zero-down-payment')),
    great_deal: flag(level === 'great'),
    good_deal: flag(level === 'good'),
    fair_deal: flag(level === 'fair'),
    pricey_deal: flag(level === 'pricey'),
  };
}

export const dealerLogosOf = (dealer: Dealer, origin: string) => ({
  logo_small: origin + picturePaths.dealerLogo(dealer.id, 'small'),
  logo_mini: origin + picturePaths.dealerLogo(dealer.id, 'mini'),
});

/**
 * Typed over every key of `PriceBands`, so a new band does not compile until it has a title here.
 */
const bandTitles: Record<keyof PriceBands, Wording> = {
  great: wording('Great', 'ممتاز'),
  good: wording('Good', 'جيد'),
  fair: wording('Fair', 'عادل'),
  above: wording('Above', 'أعلى'),
  pricey: wording('Premium', 'مرتفع'),
};

/** A fair price needs no more words. */
const toBuyer: Partial<Record<PriceLevel, Wording>> = {
  great: wording(
    'This one asks clearly less than that, and cars at such a price seldom stay on sale for long.',
    'سعر هذه السيارة أقل من ذلك بوضوح، ونادرًا ما تبقى السيارات بمثل هذا السعر معروضة طويلًا.',
  ),
  good: wording(
    'This one asks a little less than most of them, which makes it a good buy.',
    'سعر هذه السيارة أقل قليلًا من معظمها، ما يجعلها صفقة جيدة.',
  ),
  pricey: wording(
    'This one asks more, so see whether its condition and equipment are worth the difference to you.',
    'سعر هذه السيارة أعلى من ذلك، فتأكد من أن حالتها وتجهيزاتها تستحق الفرق.',
  ),
};

/**
 * Has the same shape as `toBuyer`, and leaves out `fair` as well, so `priceSummaryOf` can swap one
 * for the other.
 */
const toSeller: typeof toBuyer = {
  great: wording(
    'You ask clearly less than that, so your car should sell soon.',
    'سعرك أقل من ذلك بوضوح، ومن المتوقع أن تُباع سيارتك قريبًا.',
  ),
  good: wording(
    'You ask a little less than most sellers, which brings buyers.',
    'سعرك أقل قليلًا من معظم البائعين، وهذا يجذب المشترين.',
  ),
  pricey: wording(
    'You ask more, so it may take longer until your car is sold.',
    'سعرك أعلى من ذلك، وقد يستغرق بيع سيارتك وقتًا أطول.',
  ),
};

function inThousands({ lowest, highest }: PriceBands['fair']) {
  // The division does not round: 45000 and 52000 become 45 and 52, but 45500 reaches `withCommas`
  // as 45.5.
  const [from, to] = [lowest / 1000, highest / 1000].map(withCommas);
  return wording(`${from}k - ${to}k`, `${from} - ${to} ألف`);
}

export function priceSummaryOf(car: Car, language: Language, reader: 'buyer' | 'seller') {
  const bands = priceBandsOf(car);
  const band = (name: keyof PriceBands) => ({
    ...bands[name],
    title: bandTitles[name][language],
    formatted_value: inThousands(bands[name])[language],
  });
  const { lowest, highest } = bands.fair;
  // A car without a level is treated as fair. Neither table has a sentence for that, so the
  // verdict is undefined, the texts below add an empty string, and `trim` removes the space left
  // at the end.
  const verdict = (reader === 'seller' ? toSeller : toBuyer)[priceLevelOf(car) ?? 'fair'];

  // All five bands are sent, whichever one the car falls in, while the explanation quotes the fair
  // band alone. `moneyOf` writes the lower amount in English and the higher one in Arabic; the
  // other amount is a bare number.
  return {
    inspection_summary: car.trim,
    range: {
      great: band('great'),
      good: band('good'),
      fair: band('fair'),
      above: band('above'),
      pricey: band('pricey'),
    } satisfies PriceSummaryRange,
    explanation: {
      isExplanation: car.tier === 'inspected',
      en: `Our estimate for cars of this model, year, trim and mileage is ${moneyOf(lowest, car.region).en} to ${withCommas(highest)}. ${verdict?.en ?? ''}`.trim(),
      ar: `نقدّر قيمة السيارات من الموديل والسنة والفئة نفسها وبممشى مقارب بما بين ${withCommas(lowest)} و${moneyOf(highest, car.region).ar}. ${verdict?.ar ?? ''}`.trim(),
    },
  };
}
