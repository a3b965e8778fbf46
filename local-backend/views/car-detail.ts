/*
 * Turns one car record into the nested reply behind its detail page, in the reader's language.
 * `carDetailOf` is the entry point: it takes the car, the reader and an optional phone number,
 * fills the plain fields itself and hands the larger blocks to the local helpers and to the shared
 * ones in `car-facts.ts`. The reader carries the language, which turns each wording into a plain
 * string, and the origin, which makes page links absolute. The helpers here only read the car, so
 * the order in which they run does not matter.
 */
import type { CarDetailResponse, DetailCar, DetailCarInfo } from '../../src/network/operations/car-detail.ts';
import { testDriveAreasOf } from '../deals/slots.ts';
import { helplines } from '../expected-settings.ts';
import { type Car, mainPhotoOf, mileageUnitOf, namesOf, photosOf, specsCodes } from '../market/car.ts';
import { phonePrefixes } from '../market/places.ts';
import { depositOf, monthlyPriceOf } from '../market/pricing.ts';
import { sellerTagsOf } from '../market/seller-tags.ts';
import { languagePrefix, pagePaths } from '../page-paths.ts';
import { normalPhone } from '../people/accounts.ts';
import { picturePaths } from '../picture-paths.ts';
import { DAY } from '../time.ts';
import { flag, type Language, textFlag, withCommas, wording } from '../wording.ts';
import { badgesOf, dealerLogosOf, priceSummaryOf, standingOf } from './car-facts.ts';
import type { Reader } from './reader.ts';
import { relatedTagsOf } from './related-tags.ts';

/**
 * Each entry holds both languages and is resolved with `[language]` where it is used. The double
 * brackets in `insure` mark the part of the sentence that belongs to the link which `nextStepsOf`
 * sends beside it. They pass through untouched, so a new translation needs them too.
 */
const words = {
  yes: wording('Yes', 'نعم'),
  no: wording('No', 'لا'),
  sellerNotes: wording("Seller's notes", 'ملاحظات البائع'),
  conditions: wording('According to the seller', 'بحسب البائع'),
  firstOwner: wording('First owner', 'المالك الأول'),
  underWarranty: wording('Under warranty', 'تحت الضمان'),
  noAccidents: wording('No accidents', 'بدون حوادث'),
  minorAccident: wording('One minor accident', 'حادث بسيط واحد'),
  declared: wording('This is what the seller has told us.', 'هذه المعلومات بحسب إفادة البائع.'),
  interested: wording('Hello, I am interested in this car:', 'مرحبًا، أنا مهتم بهذه السيارة:'),
  requestReceived: wording('We have received your request', 'استلمنا طلبك'),
  insure: wording('[[Get an insurance quote]] before you buy.', '[[اطلب عرض تأمين]] قبل الشراء.'),
  nextSteps: [
    wording('An advisor will call you to confirm the time.', 'سيتصل بك أحد مستشارينا لتأكيد الموعد.'),
    wording('Bring your driving licence to the test drive.', 'أحضر رخصة القيادة معك عند تجربة السيارة.'),
  ],
};

/**
 * The price here is text with commas, while `carDetailOf` also sends it as a plain number in
 * `salePrice`. The mileage unit goes out twice: `mileage_unit` follows the reader's language and
 * `mileageUnit` stays English whatever the language. The warranty answer has no field of its own
 * on the car; it is yes when `features` lists `warranty`.
 */
function infoOf(car: Car, { language, origin }: Reader): DetailCarInfo {
  const answer = (isSo: boolean) => (isSo ? words.yes : words.no)[language];

  return {
    ...namesOf(car, language),
    trim: car.trim,
    year: car.year,
    price: withCommas(car.price),
    mileage: car.mileage,
    mileage_unit: mileageUnitOf(car, language),
    mileageUnit: mileageUnitOf(car, 'en'),
    bodyType: car.bodyType,
    colorPaint: { color: car.colour },
    GCCspecs: specsCodes[car.specs],
    badge: 0,
    url: origin + languagePrefix(car.region, language) + pagePaths.car(car),
    self_listing: flag(car.tier === 'seller-managed'),
    gallery: photosOf(car),
    profilePic: mainPhotoOf(car),
    seller_notes: {
      seller_notes_section_title: words.sellerNotes[language],
      sellers_notes_description: car.sellerNotes[language],
    },
    seller_tags: sellerTagsOf(car).map(({ id, name }) => ({
      title: name[language],
      icon: `/${picturePaths.sellerTag(id, language)}`,
    })),
    seller_car_conditions: {
      title: words.conditions[language],
      data: [
        { title: words.firstOwner[language], value: answer(car.firstOwner) },
        { title: words.underWarranty[language], value: answer(car.features.includes('warranty')) },
      ],
    },
  };
}

function nextStepsOf(car: Car, { language, origin }: Reader) {
  const steps = words.nextSteps.map((step) => ({ text: step[language] }));
  // Nothing here puts a slash between the parts, so `languagePrefix` has to bring the ones around
  // it.
  const link = `${origin}${languagePrefix(car.region, language)}car-insurance/buy-insurance/`;
  // An inspected car gets three steps, the last with a link; cars of another tier get the two
  // general ones, which have no `link` key.
  return car.tier === 'inspected' ? [...steps, { text: words.insure[language], link }] : steps;
}

/**
 * Counted in characters, not digits: a text of 10 still gets the region's prefix and goes through
 * `normalPhone`, one of 11 is taken to have its country code and is returned as it is. A space or
 * a plus sign inside the number counts towards the length.
 */
const LONGEST_NATIONAL = 10;

/** A number from another country comes with its code. */
const whatsAppOf = (number: string, region: Car['region']) =>
  number.length > LONGEST_NATIONAL ? number : normalPhone(phonePrefixes[region] + number);

/** Calls about an inspected car go to our helpline; the other sellers answer for themselves. */
function contactOf(car: Car, { language, origin }: Reader, alternatePhone: string): DetailCar {
  // The stored phone is expected without its plus sign, which is added here.
  const sellerPhone = `+${car.seller.phone}`;
  // An empty `alternatePhone` stays empty instead of becoming a lone plus sign. That lets the `||`
  // below fall back to the seller's phone.
  const sellerWhatsApp = alternatePhone && `+${whatsAppOf(alternatePhone, car.region)}`;
  // The choice hangs on the dealer, not on the tier. A seller-managed car without a dealer
  // therefore has the helpline in `callNumber` and the seller's own number in `phone`.
  const number = car.dealer ? sellerPhone : helplines[car.region].buyer;
  const message = `${words.interested[language]} ${origin}${pagePaths.car(car)}`;

  // Spreading `false` adds no keys, so the groups below are absent rather than empty when their
  // condition fails. The comparison with `false` is deliberate in effect: without a dealer the
  // value is undefined and the WhatsApp fields stay, and only a dealer who has it switched off
  // loses them.
  return {
    ...(car.tier === 'seller-managed' && {
      phone: sellerPhone,
      whatsapp_phone_number: sellerWhatsApp || sellerPhone,
    }),
    callNumber: number,
    ...(car.dealer?.takesWhatsApp !== false && {
      whatsapp_number: number,
      whatsapp_number_v2: number,
      whatsapp_message: message,
      whatsapp_message_v2: message,
    }),
    callBackSuccessMsg: words.requestReceived[language],
    callBackPoints: nextStepsOf(car, { language, origin }),
    is_car_gpt_allowed: car.hasAssistant,
    seller_name: car.seller.name,
    seller_type: car.dealer ? 'dealer' : 'private',
    dealership_info: car.dealer && {
      ...dealerLogosOf(car.dealer, origin),
      show_features: car.dealer.showsFeatures,
      whatsapp_action: car.dealer.takesWhatsApp ? 'Y' : 'N',
    },
  };
}

function locationOf(car: Car, language: Language): DetailCar['location'] {
  const city = car.city.name[language];
  // The areas carry no city of their own in the reply, so the car's city is repeated beside each
  // one.
  const test_drive_addresses = testDriveAreasOf(car).map((area) => ({ area: area[language], city }));
  return { city, city_id: car.city.id, address: car.area[language], test_drive_addresses };
}

function accidentHistoryOf({ accident, dealer }: Car, language: Language): DetailCar['accident_history'] {
  // Whether `accident` is present decides every field but the alert. A private seller's car
  // without one has the detail hidden and the info icon shown; a dealer's has both hidden; with an
  // accident both are shown, whoever sells.
  return {
    accident: (accident ? words.minorAccident : words.noAccidents)[language],
    alert: words.declared[language],
    accident_detail: accident?.[language] ?? '',
    accident_detail_visible: accident !== undefined,
    // A dealer's clean car has nothing more to tell.
    info_icon_visible: accident !== undefined || !dealer,
  };
}

/** `alternatePhone` is the seller's own number for WhatsApp, where there is one. */
export function carDetailOf(car: Car, reader: Reader, alternatePhone = ''): CarDetailResponse {
  const { language, origin } = reader;

  // The inspection id is sent in three places and the car's id in two, so a change to either has
  // to reach all of them. Weeks are rounded down: a car published 20 days ago gives 2, one of 6
  // days gives 0. `standingOf` and `contactOf` are spread early, so a later key of the same name
  // would replace theirs.
  return {
    id: car.id,
    inspectionID: car.inspectionId,
    inspection: { id: car.inspectionId },
    salePrice: car.price,
    showCallButton: 1,
    car: {
      id: car.id,
      inspectionId: car.inspectionId,
      ...standingOf(car),
      ...contactOf(car, reader, alternatePhone),
      is_reserved: flag(car.status === 'reserved'),
      reserve_car: depositOf(car),
      info: infoOf(car, reader),
      transmission: car.transmission,
      rating: car.rating,
      weeksSincePublished: Math.floor((Date.now() - car.publishedAt) / (7 * DAY)),
      location: locationOf(car, language),
      old_price: car.priceDrop ? withCommas(car.priceDrop.from) : '',
      badges_info: badgesOf(car),
      others: { monthly_price: monthlyPriceOf(car), cashOnly: textFlag(car.cashOnly) },
      priceSummary: car.hasPriceGuidance ? priceSummaryOf(car, language, 'buyer') : undefined,
      accident_history: accidentHistoryOf(car, language),
      related_tags: relatedTagsOf(car, language),
      cappasity_link: car.has3dView
        ? origin + languagePrefix(car.region, language) + pagePaths.view3d(car)
        : '',
      mojaz: car.hasHistoryReport
        ? { enable: '1', download_link: origin + pagePaths.historyReport(car) }
        : { enable: '0' },
    },
  };
}
