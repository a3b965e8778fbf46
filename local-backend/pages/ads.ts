/*
 * Lets sellers edit their own ad and pay to have it featured. Both pages ask for a sign-in first,
 * then look for the car among the visitor's own ads, so another seller's inspection id gives the
 * same "not found" as an unknown one. One page function serves both steps: readForm yields no
 * values until a valid form is sent, and until then the form is shown.
 */
import { html } from 'hono/html';
import { followCut } from '../deals/bargaining.ts';
import { type Car, isFeatured, isOnSale, isPublic } from '../market/car.ts';
import { pagePaths } from '../page-paths.ts';
import { cutTo } from '../selling/prices.ts';
import { DAY } from '../time.ts';
import { figuresOf } from './car-fields.ts';
import { draftPage, inspectionRequest } from './drafts.ts';
import { formOf, readForm } from './form.ts';
import { backButton, carCard, notFound, show } from './layout.ts';
import { cardField, isChargeable } from './payment.ts';
import type { Page, Visit } from './visit.ts';

const FEATURED_DAYS = 14;
/**
 * The same figure in both regions; money shows it in the currency of the car's region.
 */
const FEATURED_PRICE = 199;

/**
 * Gives a falsy result without an account. A missing id becomes 0 and text becomes NaN, which
 * equals no inspection id.
 */
function ownCarOf({ world, account }: Visit, inspectionId = '') {
  return account && world.market.adsOf(account.id).find((car) => car.inspectionId === Number(inspectionId));
}

function signInFirst(visit: Visit) {
  const { say, hrefOf, region } = visit;
  return show(visit, {
    status: 403,
    title: say('Sign in to continue', 'سجّل الدخول للمتابعة'),
    lead: say('All it takes is your mobile number.', 'كل ما تحتاجه هو رقم جوالك.'),
    body: html`<a class="button" href="${hrefOf(pagePaths.sell(region))}">${say('Sign in', 'تسجيل الدخول')}</a>`,
  });
}

/** The ad that the address names, or else the request for a new one. */
export const adPage: Page = (visit) => {
  const inspectionId = visit.c.req.query('insp_id');
  if (!visit.account) return signInFirst(visit);
  // Signed in but without an inspection id means a new ad, so this comes before the search for a
  // car.
  if (!inspectionId) return inspectionRequest(visit, visit.account);
  const car = ownCarOf(visit, inspectionId);
  if (!car) return notFound(visit);
  return isPublic(car) ? editAd(visit, car) : draftPage(visit, car);
};

function editAd(visit: Visit, car: Car) {
  const { say, world } = visit;
  const { values, inputs, status } = readForm(visit, figuresOf(visit, car));
  if (!values) {
    return show(visit, {
      status,
      title: say('Edit your ad', 'عدّل إعلانك'),
      body: html`${carCard(visit, car)} ${formOf(inputs, say('Save', 'حفظ'))}`,
    });
  }

  // The mileage is stored as typed, because the field already asks for it in the car's own unit.
  const edited = { ...repriced(car, values.price), mileage: values.mileage };
  world.market.update(car.id, edited);
  // Runs after the new price is stored, and for a cut alone: a raise or a change of mileage does
  // not reach followCut.
  if (edited.price < car.price) followCut(world, edited);
  return show(visit, {
    outcome: 'done',
    title: say('Your ad is up to date', 'تم تحديث إعلانك'),
    body: html`${carCard(visit, edited)} ${backButton(visit)}`,
  });
}

/**
 * A raise ends any price drop and lifts the highest price only when it passes it. With a highest
 * price of 60,000, going from 50,000 to 55,000 keeps 60,000, while going to 65,000 makes it
 * 65,000.
 */
function repriced(car: Car, price: number): Car {
  if (price === car.price) return car;
  if (price < car.price) return cutTo(car, price);
  return { ...car, price, priceDrop: undefined, highestPrice: Math.max(car.highestPrice, price) };
}

/** Ends on "feature-ad-success" or "feature-ad-failure", by which the app knows the outcome. */
export const featureAdPage: Page = (visit) => {
  const { c, say, money, world, hrefOf } = visit;
  if (!visit.account) return signInFirst(visit);
  const car = ownCarOf(visit, c.req.query('inspection_id'));
  if (!car || !isOnSale(car)) return notFound(visit);

  const { values, inputs, status } = readForm(visit, { card: cardField(visit) });
  if (!values) {
    const price = money(FEATURED_PRICE, car.region);
    return show(visit, {
      status,
      title: say('Feature your ad', 'ميّز إعلانك'),
      lead: say(
        `It stands out in the list for ${FEATURED_DAYS} days.`,
        `يبرز في القائمة لمدة ${FEATURED_DAYS} يومًا.`,
      ),
      body: html`${carCard(visit, car)} ${formOf(inputs, say(`Pay ${price}`, `ادفع ${price}`))}`,
    });
  }

  // Status 303 makes the browser load the outcome with GET, so reloading that page does not send
  // the payment again.
  if (!isChargeable(values.card)) return c.redirect(hrefOf('feature-ad-failure'), 303);
  // Days already paid for are kept: with 3 days left the ad runs for 17 more, and one whose time
  // has passed gets 14 from now.
  world.market.update(car.id, {
    featuredUntil: Math.max(car.featuredUntil ?? 0, Date.now()) + FEATURED_DAYS * DAY,
  });
  return c.redirect(hrefOf(`feature-ad-success?inspection_id=${car.inspectionId}`), 303);
};

export const featureAdSuccessPage: Page = (visit) => {
  const car = visit.world.market.byInspectionId(Number(visit.c.req.query('inspection_id')));
  if (!car || !isFeatured(car)) return notFound(visit);
  const title = visit.say('Your ad is featured', 'أصبح إعلانك مميزًا');
  return show(visit, { outcome: 'done', title, body: carCard(visit, car) });
};

export const featureAdFailurePage: Page = (visit) =>
  show(visit, {
    outcome: 'failed',
    title: visit.say('The payment was declined', 'رُفضت عملية الدفع'),
    lead: visit.say('Nothing was charged.', 'لم يُخصم أي مبلغ.'),
  });
