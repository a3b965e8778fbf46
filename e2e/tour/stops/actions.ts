/*
 * Covers what a buyer can do with a car: book a test drive, make an offer, set a price alert and
 * return to an appointment. Cars are picked by functions of the edition, so one stop can serve
 * both editions with different demo ids. Each group has its own list, and the lists are joined at
 * the end. The route to the test drive form is exported as well, since the account stops reach
 * sign-in through it.
 */
import { demoDeals } from '../../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../../local-backend/demo-cars.ts';
import type { Region } from '../../../src/platform/default-settings.ts';
import { questionnaireGave } from '../../support/buyer.ts';
import { fault, holdTimer, lower, openAction, openCar, type Step, type Stop, see, tap } from '../stop.ts';

/**
 * Taken from the uae deals but used to index both editions, so a deal added there needs a ksa
 * counterpart under the same key.
 */
type Deal = keyof typeof demoDeals.uae;

const usualCar = (edition: Region) => demoCars[edition].inspected;
/**
 * Fixes the deal now and leaves the edition for later: carWith('counter') called with 'ksa' gives
 * demoDeals.ksa.counter.
 */
const carWith = (deal: Deal) => (edition: Region) => demoDeals[edition][deal];
/**
 * Builds the conditions for both editions up front, because openCar is given a record by edition
 * here and not a function.
 */
const openPageWith = (deal: Deal) =>
  openCar({ uae: `carID=${demoDeals.uae[deal]}`, ksa: `carID=${demoDeals.ksa[deal]}` });

/**
 * Needs exactly two digits at the end: "Mon 07" matches, "Mon 7" does not. The u flag is what
 * makes \p{L} mean a letter of any script, while \d still accepts ASCII digits only.
 */
const FIRST_DAY = { en: /^(Mon|Tue|Wed|Thu|Fri|Sat|Sun)\s*\d\d$/, ar: /^\p{L}+\s*\d\d$/u };
/**
 * The trailing space requires something after the time, so "9:30 AM" matches and a bare "9:30"
 * does not.
 */
const FIRST_SLOT = /^\d+:\d\d /;
const chooseSlot = [tap(FIRST_DAY), tap(FIRST_SLOT)];

/** To the form: through the slots where the edition has them. */
export const openForm: Step = async (visitor) => {
  // For uae this adds a day, a time and the tap that moves on; for ksa the list is empty and the
  // form is expected straight after the action opens.
  const slots = visitor.edition === 'uae' ? [...chooseSlot, tap('sell_flow_46')] : [];
  // Steps run strictly one after another, each awaited. Ending on see('sell_flow_50') means that a
  // caller's next step finds the form already there.
  for (const step of [openAction('test-drive', usualCar), ...slots, see('sell_flow_50')]) await step(visitor);
};

/**
 * The edition is known only when the step runs, so the label is chosen inside the step and not
 * when the list is built.
 */
const chooseFinance: Step = (visitor) =>
  visitor.tap(visitor.edition === 'uae' ? 'pay_by_finance' : 'filter_label_7');

/**
 * The stored questionnaire result steers the finance stops: 1500 and an empty result both end on
 * finance_not_qualified, and paying down from 1500 leads on to finance_paid_down. In the update
 * stop the fault is set after the form has opened and just before the tap that sends the enquiry;
 * its path is repeated in failures because the request is answered with 401.
 */
const testDriveStops: Stop[] = [
  {
    name: 'test-drive-places',
    edition: 'uae',
    steps: [openAction('test-drive', carWith('not_accepted'))],
    shows: 'location_label',
  },
  {
    name: 'test-drive-slots',
    edition: 'uae',
    steps: [openAction('test-drive', usualCar), ...chooseSlot],
    shows: 'bj_when_are_you_available',
  },
  { name: 'test-drive-form', account: 'buyer', steps: [openForm], shows: 'sell_flow_50' },
  { name: 'test-drive-form-guest', steps: [openForm], shows: 'sell_flow_50' },
  {
    name: 'test-drive-two-places',
    edition: 'ksa',
    steps: [openAction('test-drive', carWith('counter'))],
    shows: 'call_for_exact_timing',
  },
  {
    name: 'test-drive-instalment-too-high',
    stored: questionnaireGave(1500),
    steps: [openForm, chooseFinance],
    shows: 'finance_not_qualified',
  },
  {
    name: 'test-drive-down-payment',
    stored: questionnaireGave(1500),
    steps: [openForm, chooseFinance, tap('finance_pay_down')],
    shows: 'finance_paid_down',
  },
  {
    name: 'test-drive-not-eligible',
    stored: questionnaireGave(''),
    steps: [openForm, chooseFinance],
    shows: 'finance_not_qualified',
  },
  {
    name: 'test-drive-update-required',
    account: 'buyer',
    steps: [
      openForm,
      fault({ path: 'site/enquiry', status: 401, body: { app_update_required: true } }),
      tap('sell_flow_50'),
    ],
    shows: 'update_required',
    failures: ['site/enquiry'],
  },
  {
    name: 'test-drive-requested',
    account: 'buyer',
    steps: [openForm, chooseFinance, tap('sell_flow_50')],
    shows: 'callback_success_8',
  },
  {
    name: 'test-drive-requested-pre-approved',
    account: 'buyer',
    stored: questionnaireGave(20_000),
    steps: [openForm, chooseFinance, tap('sell_flow_50')],
    shows: 'callback_success_8',
  },
];

/** The view that confirms an offer or an alert closes by itself. */
const keepConfirmation = holdTimer(2700);

const openOffer = openAction('make-offer', usualCar);
const lowerOffer = lower('make_offer', 12);
/**
 * Only the start of the label is matched, so the amount that follows the currency can vary.
 */
const SUBMIT_AMOUNT = { en: /^Offer (AED|SAR)/, ar: /^اعرض / };

/**
 * Without as const each entry would widen to string, and carWith would no longer accept it as a
 * deal.
 */
const ANSWERED = [
  'accepted',
  'counter',
  'not_accepted',
  'invited',
  'last_price_sent',
  'rejected',
  'archived',
] as const;

/**
 * The states become stops by name, so last_price_sent turns into offer-state-last-price-sent.
 * Where a confirmation is expected, keepConfirmation comes before the submitting tap, since the
 * view would otherwise be free to close before it is seen. The refused offer fails through status
 * 0 in the body, with no HTTP status set, and so lists no failures.
 */
const offerStops: Stop[] = [
  { name: 'offer', account: 'buyer', steps: [openOffer], shows: 'drag_to_change' },
  { name: 'offer-how-it-works', steps: [openOffer, tap('how_works')], shows: 'seller_notify_tooltip_text' },
  {
    name: 'offer-to-dealer',
    edition: 'uae',
    steps: [openAction('make-offer', (edition) => demoCars[edition].dealer), lowerOffer],
    shows: 'dealer_gets_contact',
  },
  {
    name: 'offer-cash-only',
    steps: [openAction('make-offer', (edition) => demoCars[edition].cashOnly)],
    shows: 'callback_text_3',
  },
  ...ANSWERED.map(
    (status): Stop => ({
      name: `offer-state-${status.replaceAll('_', '-')}`,
      account: 'buyer',
      steps: [openAction('make-offer', carWith(status))],
      shows: 'how_works',
    }),
  ),
  {
    name: 'offer-improve',
    steps: [openAction('make-offer', carWith('contested')), lowerOffer, tap(SUBMIT_AMOUNT)],
    shows: 'improve_offer_question',
  },
  {
    name: 'offer-sent',
    account: 'buyer',
    steps: [openOffer, lowerOffer, keepConfirmation, tap(SUBMIT_AMOUNT)],
    shows: 'offer_sent_message',
  },
  {
    name: 'offer-refused',
    account: 'buyer',
    steps: [
      openOffer,
      lowerOffer,
      fault({ path: 'price-offers/create', body: { status: 0 } }),
      tap(SUBMIT_AMOUNT),
    ],
    shows: 'make_another_offer',
  },
];

const openAlert = openAction('track-price', usualCar);

const priceAlertStops: Stop[] = [
  { name: 'price-alert', steps: [openAlert], shows: 'notify_of' },
  {
    name: 'price-alert-below',
    account: 'buyer',
    steps: [openAlert, tap('price_drop_below')],
    shows: 'drag_to_change',
  },
  {
    name: 'price-alert-set',
    steps: [openAlert, keepConfirmation, tap('subscribe_to_alerts_3')],
    shows: 'subscribe_to_alerts_success',
  },
];

const APPOINTMENT_CARD = { en: /(Test drive|Inspection) appointment/, ar: /^موعد/ };

/**
 * The counter deal provides the test drive card and the inspection deal the inspection card. One
 * pattern finds both, so it is the deal that decides which appointment opens.
 */
const ownCardStops: Stop[] = [
  { name: 'own-cards', account: 'buyer', steps: [openPageWith('counter')], shows: APPOINTMENT_CARD },
  {
    name: 'appointment-test-drive',
    account: 'buyer',
    steps: [openPageWith('counter'), tap(APPOINTMENT_CARD)],
    shows: 'reschedule_cancel',
  },
  {
    name: 'appointment-inspection',
    account: 'buyer',
    steps: [openPageWith('inspection'), tap(APPOINTMENT_CARD)],
    shows: 'reschedule_cancel',
  },
];

/**
 * flat removes one level of nesting and keeps the order: test drives, offers, price alerts, own
 * cards.
 */
export const actionStops = [testDriveStops, offerStops, priceAlertStops, ownCardStops].flat();
