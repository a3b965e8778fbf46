/*
 * Puts what is known of a car into sentences, in English and Arabic at once. Each entry of
 * `answers` takes a car, asks the market modules for the facts and returns a Wording with both
 * languages, so the caller picks the language afterwards. Longer answers are put together by
 * `joined`, which skips the parts that do not apply. Nothing is stored or changed here.
 */
import { LOAN_TERMS } from '../../src/constants/loan-terms.ts';
import { type Car, isOnSale, mileageOf, specsNames, titleOf } from '../market/car.ts';
import { keyFeaturesOf } from '../market/equipment.ts';
import { type Category, checklist } from '../market/inspection/checklist.ts';
import { findingsOf, scratchesOf } from '../market/inspection/findings.ts';
import { depositOf, monthlyPriceOf, priceBandsOf, priceLevelOf } from '../market/pricing.ts';
import { serviceHistoryOf } from '../market/seller-tags.ts';
import { warrantyOf } from '../market/selling-points.ts';
import { hasBadge } from '../selling/ad.ts';
import { arabicNames } from '../views/about-car.ts';
import { inBoth, moneyOf, type Wording, withCommas, wording } from '../wording.ts';

// What there is to say of a car, subject by subject. The assistant and the quick questions both say it.

const joined = (...parts: (Wording | false | undefined)[]) =>
  inBoth((language) => parts.flatMap((part) => (part ? part[language] : [])).join(' '));

/**
 * Arabic lists take their own comma, so the separator is chosen per language.
 */
const listed = (items: Wording[]) =>
  inBoth((language) => items.map((item) => item[language]).join(language === 'ar' ? '، ' : ', '));

/**
 * The Arabic sentences begin with 'and it is', so they only read well right after the asking
 * price, where `price` puts them.
 */
const priceLevels = {
  great: wording('That is a great price.', 'وهو سعر ممتاز.'),
  good: wording('That is a good price.', 'وهو سعر جيد.'),
  fair: wording('That is a fair price.', 'وهو سعر عادل.'),
  pricey: wording('That is above the market.', 'وهو أعلى من سعر السوق.'),
};

/**
 * The keys are the results of `warrantyOf`, except that 'none' also stands in when it returns
 * nothing.
 */
const warranties = {
  manufacturer: wording("It is still under the manufacturer's warranty.", 'ما زالت السيارة تحت ضمان الوكيل.'),
  free: wording(
    "The manufacturer's warranty has ended, but it comes with our own, free of charge.",
    'انتهى ضمان الوكيل، لكنها تأتي بضمان مجاني منّا.',
  ),
  'for-sale': wording(
    "The manufacturer's warranty has ended. You can buy an extended one from us.",
    'انتهى ضمان الوكيل، ويمكنك شراء ضمان ممدّد منّا.',
  ),
  none: wording('It is no longer under warranty.', 'لم تعد السيارة تحت الضمان.'),
};

const serviceHistories = {
  dealer: wording('It has a full service history with the dealer.', 'لها سجل صيانة كامل لدى الوكالة.'),
  garage: wording('It has a full service history with a garage.', 'لها سجل صيانة كامل لدى ورشة خارجية.'),
  partial: wording('Its service history is only partly on record.', 'سجل صيانتها غير مكتمل.'),
};

/**
 * Shared by the answers on the inspection and on what to check, so both describe an uninspected
 * car in the same words.
 */
const notInspected = wording(
  'We have not inspected this car. You can ask for an inspection before you buy.',
  'لم نفحص هذه السيارة، ويمكنك طلب فحصها قبل الشراء.',
);

/**
 * Gives the rating, then the failed points or the news that there are none, then a note on
 * scratches. The scratches are looked up separately, so a car that passed every point can still
 * have that note.
 */
function inspection(car: Car) {
  if (car.tier !== 'inspected') return notInspected;
  // Goes through the categories in the order of the checklist, which therefore also decides which
  // failed points are named first.
  const failed = (Object.keys(checklist) as Category[])
    .flatMap((category) => findingsOf(car, category))
    .filter(({ status }) => status === 'fail');
  const points = listed(failed.slice(0, 3).map(({ point }) => point.title));
  // Three points are named at most: with three failures the list is complete, with four it names
  // three and adds 'and more'.
  const hasMore = failed.length > 3;

  return joined(
    wording(
      `It scored ${car.rating} out of 5 in the inspection.`,
      `حصلت في الفحص على تقييم ${car.rating} من 5.`,
    ),
    failed.length === 0
      ? wording('It passed every point.', 'واجتازت جميع نقاط الفحص.')
      : wording(
          `There were remarks on: ${points.en}${hasMore ? ' and more' : ''}.`,
          `وظهرت ملاحظات على: ${points.ar}${hasMore ? ' وغيرها' : ''}.`,
        ),
    scratchesOf(car).length > 0 &&
      wording('The report has photos of its scratches.', 'وتجد صور الخدوش في التقرير.'),
  );
}

/**
 * States the asking price, how it compares and the estimated range. Without a price level the
 * comparison is left out, and the range gives way to the sentence that too few such cars have
 * sold.
 */
function price(car: Car) {
  const asked = moneyOf(car.price, car.region);
  const level = priceLevelOf(car);
  // The range is that of the fair band whatever level the car has, so a pricey car is shown
  // against what is fair.
  const { lowest, highest } = priceBandsOf(car).fair;
  const [low, high] = [lowest, highest].map(withCommas);

  return joined(
    wording(`The seller asks ${asked.en}.`, `السعر المطلوب ${asked.ar}.`),
    level && priceLevels[level],
    level
      ? wording(
          `We estimate that cars like it are worth ${low} to ${high}.`,
          `نقدّر قيمة مثيلاتها بما بين ${low} و${high}.`,
        )
      : wording('Too few like it have sold for us to compare.', 'ولا تتوفر لدينا مبيعات كافية للمقارنة.'),
  );
}

/**
 * No monthly price, or one of zero, means the car is sold for cash only.
 */
function finance(car: Car) {
  const monthly = monthlyPriceOf(car);
  if (!monthly) return wording('This car is sold for cash only.', 'تُباع هذه السيارة نقدًا فقط.');
  const { en, ar } = moneyOf(monthly, car.region);
  // The share is stored as a fraction: 0.2 becomes '20%'.
  const down = `${LOAN_TERMS[car.region].usualDownPayment * 100}%`;
  return wording(
    `Yes. With ${down} down it comes to about ${en} a month, if the bank agrees.`,
    `نعم. بدفعة أولى ${down} يبلغ القسط نحو ${ar} شهريًا، بعد موافقة البنك.`,
  );
}

/**
 * Takes the first six in the order of `keyFeaturesOf`, so that order decides what is mentioned.
 */
function features(car: Car) {
  const { en, ar } = listed(
    keyFeaturesOf(car)
      .slice(0, 6)
      .map(({ name }) => name),
  );
  return wording(`Among its features: ${en}.`, `من مزاياها: ${ar}.`);
}

/** True for whoever has reserved it as well. */
const reserved = wording('The car is reserved.', 'السيارة محجوزة.');

/**
 * A reservation is looked at first, so a reserved car gets its own answer whatever `isOnSale` says
 * of it.
 */
function availability(car: Car) {
  if (car.status === 'reserved') return reserved;
  return isOnSale(car)
    ? wording('Yes, it is still for sale.', 'نعم، ما زالت معروضة للبيع.')
    : wording('Sorry, it is no longer for sale.', 'للأسف، لم تعد معروضة للبيع.');
}

/**
 * The reserved car is answered before the deposit is worked out, so nobody is quoted a deposit for
 * a car that is taken. A missing or zero deposit means it cannot be reserved online.
 */
function reservation(car: Car) {
  if (car.status === 'reserved') return reserved;
  const deposit = depositOf(car);
  if (!deposit) return wording('This car cannot be reserved online.', 'لا يمكن حجز هذه السيارة أونلاين.');
  const { en, ar } = moneyOf(deposit, car.region);
  return wording(`You can reserve it with a deposit of ${en}.`, `يمكنك حجزها بعربون قدره ${ar}.`);
}

/**
 * With `satisfies` each entry is checked as a function from car to Wording, while the exact keys
 * are kept for `Subject`.
 */
export const answers = {
  inspection,
  price,
  finance,
  features,
  availability,
  reservation,
  warranty: (car) => warranties[warrantyOf(car) ?? 'none'],
  // Has no fallback, unlike the warranty: each result of `serviceHistoryOf` needs its entry in the
  // table.
  service: (car) => serviceHistories[serviceHistoryOf(car)],
  // The introduction ends in a colon because the accident's own text, which comes in both
  // languages, follows it.
  accident: ({ accident }) =>
    accident
      ? joined(
          wording('One minor accident is reported:', 'أُبلغ عن حادث بسيط واحد:'),
          // Only the car's page turns the mark into a line break.
          inBoth((language) => accident[language].replaceAll('<br>', ' ')),
        )
      : wording('No accidents are reported.', 'لم يُبلغ عن أي حادث لها.'),
  // The general advice is for any car. A reported accident adds a sentence on the repair, and a
  // car that was not inspected gets the offer of an inspection at the end.
  checks: (car) =>
    joined(
      wording(
        'Look at the service book, the tyres and the paint in daylight, start it cold, and drive it.',
        'راجع دفتر الصيانة، وعاين الإطارات والطلاء في ضوء النهار، وشغّل المحرك وهو بارد، ثم جرّب قيادتها.',
      ),
      car.accident && wording('Ask to see where it was repaired.', 'واطلب معاينة موضع الإصلاح.'),
      car.tier !== 'inspected' && notInspected,
    ),
  // Goes by the ad's negotiable badge, not by the price; without it the answer still invites
  // offers.
  bargaining: (car) =>
    hasBadge(car, 'negotiable')
      ? wording('The price is negotiable. Make an offer!', 'السعر قابل للتفاوض. قدّم عرضك!')
      : wording(
          'No lower price is named, but any serious offer is welcome.',
          'لا يوجد سعر أقل معلن، لكن أي عرض جاد مرحّب به.',
        ),
  // Called once per language, since the number comes back with its unit already in words.
  mileage: (car) => wording(`It has done ${mileageOf(car, 'en')}.`, `ممشاها ${mileageOf(car, 'ar')}.`),
  model: (car) =>
    wording(
      `It is a ${car.year} ${titleOf(car, 'en')} ${car.trim}.`,
      `إنها ${titleOf(car, 'ar')} ${car.trim} موديل ${car.year}.`,
    ),
  // The English name is lowered because it stands inside the sentence. The Arabic one is looked up
  // by the English name, so a new colour needs an entry in `arabicNames`.
  colour: ({ colour }) => wording(`It is ${colour.toLowerCase()}.`, `لونها ${arabicNames[colour]}.`),
  // Fuel and transmission share the Arabic table with the colours, under their English names.
  drive: ({ fuel, transmission }) =>
    wording(
      `Fuel: ${fuel.toLowerCase()}. Transmission: ${transmission.toLowerCase()}.`,
      `الوقود: ${arabicNames[fuel]}. ناقل الحركة: ${arabicNames[transmission]}.`,
    ),
  seats: ({ seats }) => wording(`It has ${seats} seats.`, `عدد مقاعدها ${seats}.`),
  specs: ({ specs }) => wording(`Its specs: ${specsNames[specs].en}.`, `المواصفات: ${specsNames[specs].ar}.`),
  owners: ({ firstOwner }) =>
    firstOwner
      ? wording('The seller is its first owner.', 'البائع هو مالكها الأول.')
      : wording('It has had more than one owner.', 'امتلكها أكثر من شخص.'),
  place: ({ area, city }) =>
    wording(
      `It is in ${area.en}, ${city.name.en}. Book a test drive to see it.`,
      `السيارة في ${area.ar}، ${city.name.ar}. احجز تجربة قيادة لمعاينتها.`,
    ),
} satisfies Record<string, (car: Car) => Wording>;

/**
 * Follows the keys of `answers`, so a new entry there becomes a subject without a second list to
 * keep in step.
 */
export type Subject = keyof typeof answers;
