/*
 * Looks at a car's photos, its 3D view and its market value, down to a single past sale. The
 * buyer's routes start on the car page and build on each other. The seller's view is opened
 * directly with price bands worked out from a real demo car.
 */
import { demoCars } from '../../../local-backend/demo-cars.ts';
import { fault, open, openCar, openDemoCar, type Step, type Stop, scrollTo, see, tap } from '../stop.ts';

const SPIN_CHIP = /^360° /;
const FIRST_PHOTO = /^(Photo|صورة) 1\/\d+$/;
/**
 * Finds a sale by two digits around a bullet, each with at most one space between, as in "2019 •
 * 45,000".
 */
const A_SALE = /\d ?• ?\d/;

const toPhotos = [openDemoCar('inspected'), tap(SPIN_CHIP), tap('all_photos')];
const toMarketValue = [openDemoCar('inspected'), tap('expert_opinion_on_price_value')];
/**
 * The tap on a sale must stay last: the market-sales stop drops the final step to remain on the
 * list of sales.
 */
const toSoldCar = [...toMarketValue, see('ps_market_data'), tap('ps_recent_title'), tap(A_SALE)];

/** As the seller's pricing screen opens it. */
const openAsSeller: Step = async (visitor) => {
  // The car is looked up when the step runs, since both its price and its id depend on the
  // edition.
  const car = await visitor.findCar(`carID=${demoCars[visitor.edition].inspected}`);
  // Each band is a tenth of the sale price wide. At a price of 100,000, the first runs from about
  // 105,000 to 115,000, where the next one begins, so the five bands join up without gaps.
  const band = (from: number, title: string) => ({
    lowest: from * car.salePrice,
    highest: (from + 0.1) * car.salePrice,
    title,
  });

  await open('MarketPriceDetails', {
    carDetail: {
      carId: car.carID,
      title: `${car.displayMake} ${car.displayModel}`,
      imageUrl: visitor.backend.origin + car.photo,
      year: `${car.year} `,
      value: car.salePrice,
      hideImage: true,
    },
    prices: {
      great: band(1.05, 'ps_great_price'),
      good: band(1.15, 'ps_good_price'),
      fair: band(1.25, 'ps_fair_price'),
      above: band(1.35, 'ps_above_price'),
      pricey: band(1.45, 'ps_pricey-price'),
    },
    firebaseEventParams: { inspectionId: car.inspectionID, source: 'seller portal' },
  })(visitor);
};

/**
 * For the failing 3D view the fault comes after the car page and before the chip, so only the view
 * itself is affected.
 */
export const marketStops: Stop[] = [
  { name: 'photos-list', steps: toPhotos, shows: 'photos' },
  { name: 'photos-browser', steps: [...toPhotos, see('photos'), tap(FIRST_PHOTO)], shows: 'photo' },
  { name: 'photos-3d', steps: [openDemoCar('inspected'), tap(SPIN_CHIP)], shows: '3d_view' },
  {
    name: 'photos-3d-failed',
    steps: [openDemoCar('inspected'), fault({ path: '3d-view', status: 503 }), tap(SPIN_CHIP)],
    shows: 'something_went_wrong',
    failures: ['3d-view'],
    browserOnly: true,
  },
  {
    name: 'market-summary',
    steps: [openDemoCar('inspected'), scrollTo('expert_opinion_on_price_value')],
    shows: 'ps_beta_text',
  },
  {
    name: 'market-stop-tracking',
    steps: [openDemoCar('inspected'), tap('filter_my_favourites'), tap('track_price_label_3')],
    shows: 'keep_alert_label',
  },
  {
    name: 'market-rating',
    steps: [openCar('is_sold=0 AND good_deal=1'), tap('price_guidance_2')],
    shows: 'great_price_guidance_text',
  },
  { name: 'market-value', steps: toMarketValue, shows: 'estimated_market_value' },
  { name: 'market-value-for-seller', steps: [openAsSeller], shows: 'ps_your_car' },
  { name: 'market-sales', steps: toSoldCar.slice(0, -1), shows: 'click_here_for_more_info' },
  { name: 'market-sold-car', steps: toSoldCar, shows: 'recent_transaction_detail_info' },
  {
    name: 'market-sold-car-explained',
    steps: [...toSoldCar, tap({ en: 'Days on sale', ar: 'أيام العرض' })],
    shows: { en: /^From the day/, ar: /^من يوم نشر/ },
  },
];
