/*
 * Tours selling a car: first the wizard that asks about the car, then the booking and payment of
 * its inspection. Wizard stops either tap their way from the list of makes or open a late screen
 * with the answers filled in. Booking stops follow one chain, from the fees through slot and
 * address to the review, and each leaves it at its own point. Payment is made at the local
 * gateway, whose token is then passed to the app.
 */
import { testCards } from '../../../local-backend/selling/gateway.ts';
import { feeSummaryOf } from '../../support/sell.ts';
import { holdTimer, lower, open, type Step, type Stop, see, tap } from '../stop.ts';

const CAMRY = {
  make: 'Toyota',
  model: 'Camry',
  year: 2020,
  gccSpecs: 1,
  bodyType: 'sedan',
  trim: 'SE',
  city: 'Dubai',
};

const openWizard = open('SellFlow1', { screen: 'makes' });
/**
 * Each tap answers one screen: 'Ford', 'Mustang' picks the make and the model and ends at the
 * year.
 */
const answers = (...taps: string[]) => [openWizard, ...taps.map(tap)];
/**
 * Skips the earlier screens by handing over a finished car; what is given in `car` replaces the
 * Camry's values, as city: 'Ajman' replaces Dubai.
 */
const openLastStep = (car: object, screen = 'sellLead2') =>
  open('SellFlow2', { screen, sellCarObj: { ...CAMRY, ...car } });

/**
 * The two-digit day of the month in UTC, cut from the ISO string: the fifth gives '05'.
 */
const tomorrow = () => new Date(Date.now() + 86_400_000).toISOString().slice(8, 10);

const openFees: Step = (visitor) => open('schedulePricing', feeSummaryOf(visitor.edition))(visitor);
const openAppointment = [openFees, tap(/^Schedule & Pay/)];
/**
 * The pattern is made when the step runs, so a long tour still picks the day after the current
 * one. It accepts a label such as 'Mon 05' or 'Mon05'.
 */
const chooseDay: Step = (visitor) => visitor.tap(new RegExp(`^[A-Z][a-z]{2} ?${tomorrow()}$`));
const chooseSlot = [...openAppointment, chooseDay, tap('9 am - 12 pm')];
/**
 * The areas on offer differ by edition, the spelling by language, so the step looks at the edition
 * and leaves the language to `tap`.
 */
const chooseArea: Step[] = [
  tap('Select area'),
  (visitor) =>
    visitor.tap(
      visitor.edition === 'uae' ? { en: 'Al Barsha', ar: 'البرشاء' } : { en: 'Al Olaya', ar: 'العليا' },
    ),
];
const toAddress = [...chooseSlot, tap('Continue'), ...chooseArea];
/**
 * Payment opens its screen directly, so the review has to be seen first or the address might still
 * be on its way.
 */
const toReview = [...toAddress, tap('Save'), see('Review & checkout')];

/** Has the gateway's page take a card, and hands its token to the app. */
const payWith =
  (card: keyof typeof testCards): Step =>
  async (visitor) => {
    // The origin has to end in a slash, as the path is joined straight to it. With redirect set to
    // 'manual' the reply is the redirect itself, whose location header holds the token; following
    // it would lose that header.
    const reply = await fetch(`${visitor.backend.origin}advanced/payment.html`, {
      method: 'POST',
      body: `card=${encodeURIComponent(testCards[card])}`,
      redirect: 'manual',
    });
    // A location ending in '#card-abc' gives 'abc'; without a location or that mark the token is
    // undefined.
    const checkOutToken = reply.headers.get('location')?.split('#card-')[1];
    await open('PaymentProcessingScreen', { checkOutToken })(visitor);
  };

/**
 * The models differ in what they ask: after year and specs the Mustang comes to the body type, the
 * Explorer straight to the trim.
 */
const wizardStops: Stop[] = [
  { name: 'sell-makes', steps: [openWizard], shows: 'Bentley' },
  { name: 'sell-models', steps: answers('Ford'), shows: 'Mustang' },
  { name: 'sell-year', steps: answers('Ford', 'Mustang'), shows: 'Select Year' },
  { name: 'sell-body-type', steps: answers('Ford', 'Mustang', '2020', 'GCC'), shows: 'Select body type' },
  { name: 'sell-trim', steps: answers('Ford', 'Explorer', '2020', 'GCC'), shows: 'Select Car Trim' },
  {
    name: 'sell-city',
    steps: answers('Ford', 'Explorer', '2020', 'GCC', 'XLT'),
    shows: 'Which city is the car in?',
  },
  { name: 'sell-price', steps: [openLastStep({})], shows: 'Set your price' },
  {
    name: 'sell-typed-price',
    steps: [openLastStep({ model: 'Prius', gccSpecs: 0 }), lower('Set your price', 140)],
    shows: /^Enter asking price/,
  },
  { name: 'sell-phone', steps: [openLastStep({ city: 'Ajman' }, 'sellLead1')], shows: 'Submit request' },
  {
    name: 'sell-refusal',
    account: 'buyer',
    steps: [openLastStep({ city: 'Ajman' }), see('Set your price'), tap('Continue')],
    shows: 'We’re sorry, your request was not accepted',
  },
];

/**
 * In sell-redirect the timer is held before the payment screen opens, which keeps the redirect
 * message in view; sell-bank-check pays with the same card without holding it and gets to the
 * processing page.
 */
const bookingStops: Stop[] = [
  { name: 'sell-fees', steps: [openFees], shows: 'Fees breakdown' },
  {
    name: 'sell-fee-questions',
    steps: [openFees, tap('Learn more')],
    shows: 'More about Success Fee',
    leftBy: 'close_label',
  },
  { name: 'sell-appointment', steps: chooseSlot, shows: '(Unavailable)' },
  { name: 'sell-address', steps: [...toAddress, tap('Indoors')], shows: /^Make sure you park/ },
  { name: 'sell-checkout', steps: [...toAddress, tap('Save')], shows: 'Continue to payment' },
  {
    name: 'sell-card',
    steps: [openFees, see('Fees breakdown'), open('PaymentScreen')],
    shows: 'Inspection fee',
    browserOnly: true,
  },
  {
    name: 'sell-redirect',
    steps: [...toReview, holdTimer(3000), payWith('secure')],
    shows: 'You’re being redirected...',
  },
  {
    name: 'sell-bank-check',
    steps: [...toReview, payWith('secure')],
    shows: 'Processing payment',
    browserOnly: true,
  },
  { name: 'sell-paid', steps: [...toReview, payWith('accepted')], shows: 'Go back to my portal' },
  {
    name: 'sell-payment-failed',
    steps: [...toReview, payWith('declined')],
    shows: 'Payment Failed',
    failures: ['Payment Failed'],
  },
];

/**
 * Wizard stops keep their own account or none, while booking stops are all walked as the seller.
 */
export const sellStops = [
  ...wizardStops,
  ...bookingStops.map((stop): Stop => ({ ...stop, account: 'seller' })),
];
