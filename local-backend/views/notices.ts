/*
 * Prepares what a seller is told about an ad: the open notices with their texts, the dealers'
 * offer, and the trim and specs as submitted beside those the car has now. noticesOf is the way
 * in. It takes the texts from contentsOf and the comparison from trimCorrectionOf, and leaves the
 * notices out once the seller has dismissed them.
 */
import type { SellerNotices } from '../../src/network/operations/seller-portal-data.ts';
import { type Car, specsNames } from '../market/car.ts';
import { trimPremiums } from '../market/draw-car.ts';
import { dealerOfferOf, negotiablePriceOf, roundPrice } from '../market/pricing.ts';
import { type NoticeKind, noticeIdOf, trimsOf } from '../selling/notices.ts';
import { type Language, moneyOf, type Wording, wording } from '../wording.ts';

/**
 * The texts for every kind are written each time, open or not, and noticesOf picks from them. The
 * Record type makes the compiler ask for a text when a kind is added.
 */
function contentsOf(car: Car): Record<NoticeKind, Wording> {
  const [last, value, offer] = [
    moneyOf(negotiablePriceOf(car), car.region),
    moneyOf(car.marketValue, car.region),
    moneyOf(dealerOfferOf(car), car.region),
  ];

  return {
    lastPrice: wording(
      `Buyers like room to negotiate. With a last price of ${last.en} or less, more of them make an offer.`,
      `يحب المشترون مساحة للتفاوض. بسعر نهائي قدره ${last.ar} أو أقل تصلك عروض أكثر.`,
    ),
    recommended: wording(
      `We value cars like yours at about ${value.en}. An ad near that price gets more calls.`,
      `نقدّر قيمة السيارات المشابهة بنحو ${value.ar}. الإعلان القريب من هذا السعر يجلب اتصالات أكثر.`,
    ),
    instantCash: wording(
      `In a hurry? Our dealers offer ${offer.en} for your car, paid at once.`,
      `مستعجل؟ تعرض معارضنا ${offer.ar} مقابل سيارتك، والدفع فوري.`,
    ),
    advertisingPrice: wording(
      'Your price was set for another trim than the one we found. Have a look at it.',
      'حُدّد سعرك لفئة غير التي وجدناها عند الفحص. يُستحسن مراجعته.',
    ),
    trim: wording(
      `Our inspection found that your car is the ${car.trim}, and we have corrected your ad.`,
      `تبيّن من الفحص أن سيارتك من فئة ${car.trim}، وقد صحّحنا إعلانك.`,
    ),
  };
}

// In English, as one of the two screens that show these names always is. The other translates them.
function trimCorrectionOf(car: Car) {
  // Without a submitted version the car is compared with itself: the premium below is then 1 and
  // both trims are the same.
  const submitted = car.notices?.submitted ?? car;
  const trims = trimsOf(car);
  // The market value belongs to the present trim, so it is scaled by the ratio of the two
  // premiums. With premiums of 1.2 for the submitted trim and 1 for the present one, 50,000
  // becomes 60,000 before rounding.
  const premium = trimPremiums[submitted.trimLevel] / trimPremiums[car.trimLevel];

  // Trim levels start at 1 and the list at 0, hence the subtraction. The lookup needs the list in
  // its first order, which toReversed leaves alone because it returns a copy.
  return {
    // Dearest first: an objection begins with the trim that the seller had named.
    trims: trims.toReversed(),
    originalTrim: trims[submitted.trimLevel - 1] ?? car.trim,
    originalRegionalSpec: specsNames[submitted.specs].en,
    originalTrimPrice: roundPrice(car.marketValue * premium),
    customerTrim: car.trim,
    regionalSpec: specsNames[car.specs].en,
    customerTrimPrice: car.marketValue,
  };
}

export function noticesOf(car: Car, language: Language, withDismissed: boolean): SellerNotices {
  const { open = [], areDismissed = false } = car.notices ?? {};
  // True only if there is something to hide and the caller did not ask for it. With withDismissed
  // the notices are sent and this is false, even though the seller had dismissed them.
  const dismissed = areDismissed && open.length > 0 && !withDismissed;
  const contents = contentsOf(car);
  const entryOf = (kind: NoticeKind) => ({ id: noticeIdOf(car, kind), content: contents[kind][language] });

  // Each open kind maps to a list of one entry. The offer and the trim comparison are sent even
  // when the notices are held back.
  return {
    notification: Object.fromEntries(dismissed ? [] : open.map((kind) => [kind, [entryOf(kind)]])),
    dismissed,
    dealerOffer: dealerOfferOf(car),
    ...trimCorrectionOf(car),
  };
}
