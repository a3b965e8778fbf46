/*
 * Opens a car page for each kind of demo car and the action sheet for some of them, naming the
 * stops after the kind. Further stops cover a slow or failing record, an earlier offer, checkout
 * and home delivery.
 */
import { type DemoCarKind, demoCars } from '../../../local-backend/demo-cars.ts';
import { fault, openDemoCar, type Stop, see, tap } from '../stop.ts';

const INTERESTED = 'bj_get_started';
const RECORD = 'detailapi/view';

/**
 * Turns withHistoryReport into with-history-report.
 */
const kebabCase = (kind: string) => kind.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/**
 * For other kinds the condition is false, and spreading false adds no field. A sold car is
 * expected to show a different text from the button used elsewhere.
 */
const pageOf = (kind: DemoCarKind): Stop => ({
  name: `car-page-${kebabCase(kind)}`,
  ...(kind === 'withHistoryReport' && { edition: 'ksa' }),
  steps: [openDemoCar(kind)],
  shows: kind === 'sold' ? 'callback_success_16' : INTERESTED,
});

const sheetOf = (kind: DemoCarKind): Stop => ({
  name: `action-sheet-${kebabCase(kind)}`,
  steps: [openDemoCar(kind), tap(INTERESTED)],
  shows: 'bj_what_would_you_like_to_do',
});

/**
 * One offer per edition, so the same stored value suits both. The inspection id is the car id plus
 * 40,000: car 100 would give 40,100.
 */
const lastOffers = Object.values(demoCars).map(({ inspected }) => ({
  carID: inspected,
  inspectionID: inspected + 40_000,
  price: 195_000,
}));

/**
 * Faults on the record are set before the page opens, as opening it is what requests the record.
 */
export const carPageStops: Stop[] = [
  ...(Object.keys(demoCars.uae) as DemoCarKind[]).map(pageOf),
  {
    name: 'car-page-loading',
    steps: [fault({ path: RECORD, delayMs: 20_000 }), openDemoCar('inspected')],
    shows: /^#\d+$/,
  },
  {
    name: 'car-page-failed',
    steps: [fault({ path: RECORD, status: 500 }), openDemoCar('inspected')],
    shows: 'whats_included',
    failures: [RECORD],
  },
  ...(
    ['inspected', 'sellerManaged', 'reservableAtDealer', 'dealerWithoutFeatures', 'partner', 'new'] as const
  ).map(sheetOf),
  {
    ...sheetOf('inspected'),
    name: 'action-sheet-after-offer',
    stored: { kUserMakeAnOfferRecords: JSON.stringify(lastOffers) },
  },
  {
    name: 'car-checkout',
    browserOnly: true,
    steps: [openDemoCar('inspected'), tap(INTERESTED), tap('reserve_car_button')],
    shows: 'reserve_car_button',
  },
  {
    name: 'car-home-delivery',
    edition: 'ksa',
    steps: [openDemoCar('inspected'), see(INTERESTED), tap('home_delivery_text_2')],
    shows: 'home_delivery_text_4',
  },
];
