/*
 * Assembles everything the seller's portal shows while an ad is being created. `draftPortalOf`
 * reads the state of the creation through `creationOf` and joins it with the ad's details, the
 * review section, the market figures, the seller's contact data and the questions and answers.
 * Whether the car has been inspected steers several parts at once: the fee, the price error and
 * the address under review. `adDetailsOf` and `reviewOf` call `creationOf` again for themselves,
 * so the car must not change while the reply is being built.
 */
import type {
  DraftAdDetails,
  PrePublishingCarData,
  ReviewAndPublishSection,
  ReviewCarDetails,
} from '../../src/network/operations/pre-publishing-data.ts';
import { bodyTypes, type Car, mileageOf, specsNames, titleOf } from '../market/car.ts';
import { keyFeaturesOf } from '../market/equipment.ts';
import { dealerOfferOf, priceBandsOf } from '../market/pricing.ts';
import { type Account, fullName } from '../people/accounts.ts';
import { picturePaths } from '../picture-paths.ts';
import { INSPECTION_FEE } from '../selling/ad.ts';
import { sellingFaqs, successFeeFaqs } from '../selling/faqs.ts';
import { creationOf, proposedLastPriceOf } from '../selling/publishing.ts';
import { feeCalculationRanges, feeTermsOf, successFeeOf } from '../selling/success-fee.ts';
import { bodyTypeNames } from './about-car.ts';
import { otherDetailsOf } from './ad-details.ts';
import type { Reader } from './reader.ts';
import { bannerImageOf } from './seller-ads.ts';
import { workflowOf } from './workflow.ts';

/**
 * An upper limit: a car with fewer key features simply gets a shorter list.
 */
const SHOWN_FEATURES = 8;

/**
 * Fixed figures, the same for every car and seller.
 */
const yesterday = {
  sellRequests: { title: 'Sell requests', text: '184' },
  buyers: { title: 'Buyers', text: '21370' },
  adView: { title: 'Ad views', text: '96412' },
  priceWatchers: { title: 'Price watchers', text: '1258' },
};

const isGulfCar = ({ specs }: Car) => specs === 'gcc' || specs === 'saudi';

/**
 * One weekday, one weekend entry or one area is enough; an empty area counts as none.
 */
const hasAvailability = ({ availability: { weekdays, weekend, homeArea, officeArea } }: Car) =>
  weekdays.length + weekend.length > 0 || !!homeArea || !!officeArea;

function adDetailsOf(car: Car): DraftAdDetails {
  // A question the seller has not answered yet is sent as an empty text, even though the car
  // already holds a value for it. Without this check that value would look like the seller's own
  // answer.
  const { unanswered } = creationOf(car);
  const specs = isGulfCar(car) ? '1' : '0';
  return {
    makeModel: { title: 'Make & model', text: titleOf(car, 'en') },
    trim: { title: 'Trim', text: car.trim },
    year: { title: 'Year', text: String(car.year) },
    mileage: { title: 'Mileage', text: mileageOf(car, 'en') },
    city: { title: 'City', text: car.city.name.en },
    bodyType: { title: 'Body type', text: unanswered.includes('bodyType') ? '' : car.bodyType },
    specifications: { title: 'Specification', text: unanswered.includes('specs') ? '' : specs },
    advertisingPrice: { title: 'Advertising price', text: String(car.price) },
    cardetailsWrong: { title: 'Car details wrong?', text: 'Call us' },
  };
}

/** The app finds the last two rows by their titles. */
function carDetailsOf(car: Car): ReviewCarDetails {
  // The keys become the titles and their order becomes the order of the rows, so renaming or
  // moving one changes the reply.
  const rows = {
    'Make & Model': titleOf(car, 'en'),
    Trim: car.trim,
    Year: String(car.year),
    Mileage: mileageOf(car, 'en'),
    City: car.city.name.en,
    Colour: car.colour,
    Transmission: car.transmission,
    Fuel: car.fuel,
    'Body Type': bodyTypeNames[car.bodyType].en,
    Specifications: specsNames[car.specs].en,
  };
  return {
    adDetailsData: Object.entries(rows).map(([title, text]) => ({ title, text })),
    featuresMain: keyFeaturesOf(car)
      .slice(0, SHOWN_FEATURES)
      .map(({ id, name }) => ({ key: name.en, icon: `/${picturePaths.feature(id, 'en')}` })),
  };
}

function reviewOf(car: Car, reader: Reader): ReviewAndPublishSection {
  const { booking, isInspected } = creationOf(car);
  const { good, fair } = priceBandsOf(car);
  // The recommended range runs from the bottom of the good band to the top of the fair one: with
  // good from 40000 and fair up to 48000 it is '40000' to '48000'. Without price guidance both
  // ends are '0'.
  const [min, max] = car.hasPriceGuidance ? [good.lowest, fair.highest] : [0, 0];

  // In `otherDetails` the booking's fields come after `otherDetailsOf`, so that its address
  // replaces the one already there. After the inspection, or without a booking, nothing is
  // replaced.
  return {
    carDetails: carDetailsOf(car),
    skippableHash: { testDriveAvailablility: hasAvailability(car) },
    pricing: {
      advertisingPrice: String(car.price),
      lastPrice: String(proposedLastPriceOf(car)),
      feeCalculationRanges,
      recommended: { min: String(min), max: String(max) },
      trimYearMismatch: '',
    },
    otherDetails: {
      ...otherDetailsOf(car, reader),
      inspectionApproved: car.photoAngles.length > 0,
      // Until the inspection `address` is where it takes place, afterwards where test drives start.
      ...(booking &&
        !isInspected && {
          address: booking.address,
          parking_type: booking.parkingType,
          street_no: booking.streetNo,
          villa_no: booking.villaNo,
          instructions: booking.instructions,
        }),
    },
  };
}

function marketOf(car: Car) {
  if (!car.hasPriceGuidance) return { dealerOffer: 0, fairValue: 0, maxPrice: 0 };
  // The ceiling is the top of the `above` band; the `pricey` band lies outside it.
  const maxPrice = priceBandsOf(car).above.highest;
  return { dealerOffer: dealerOfferOf(car), fairValue: car.marketValue, maxPrice };
}

/** An ad under creation, as its seller sees it. */
export function draftPortalOf(car: Car, reader: Reader & { account: Account }): PrePublishingCarData {
  const creation = creationOf(car);
  const { account } = reader;
  // Until the inspection the app reads the table itself.
  const fee = creation.isInspected ? feeTermsOf(car) : car.successFee;

  // `successFeePercentage` is filled only when the fee has a `percent`; another kind of fee, or
  // none, gives an empty text. In `faq` the questions and answers are two parallel lists, matched
  // by position, so both must come from the same source in the same order.
  return {
    prePublishing: car.status === 'draft',
    ...workflowOf(creation),
    bannerImage: bannerImageOf(car, reader.origin),
    adDetailsText: 'Your ad details',
    adDetailsData: adDetailsOf(car),
    bodyTypes: [...bodyTypes],
    reviewAndPublishSection: reviewOf(car, reader),

    pricing: marketOf(car),
    admin_fee: INSPECTION_FEE,
    successFee: successFeeOf(car),
    successFeePercentage: fee && 'percent' in fee ? fee.percent : '',
    show_price_error: creation.isInspected,
    inspectionCompleted: creation.isInspected,
    inspectionID: car.inspectionId,

    name: fullName(account),
    email: account.email,
    phone: account.phone,
    whatsapp: account.alternatePhone,

    analyticsData: yesterday,
    faq: { q: sellingFaqs.map(({ q }) => q), a: sellingFaqs.map(({ a }) => a) },
    ins_Faqs: successFeeFaqs,
  };
}
