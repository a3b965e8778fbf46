import { html } from 'hono/html';
import { type Car, isFeatured, isOnSale, mileageUnitOf, titleOf } from '../market/car.ts';
import { pagePaths } from '../page-paths.ts';
import { type Account, fullName } from '../people/accounts.ts';
import { DAY } from '../time.ts';
import { modelAndYearFields } from './car-fields.ts';
import { formOf, numberField, readForm } from './form.ts';
import { backButton, carCard, notFound, referenceLine, show } from './layout.ts';
import { cardField, isChargeable } from './payment.ts';
import type { Page, Visit } from './visit.ts';

const FEATURED_DAYS = 14;
const FEATURED_PRICE = 199;
const MILEAGES: [number, number] = [0, 999_999];

function ownCarOf({ world, account }: Visit, inspectionId = '') {
  const car = world.market.byInspectionId(Number(inspectionId));
  return account && car?.seller.accountId === account.id && isOnSale(car) ? car : undefined;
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
  if (!inspectionId) return inspectionRequest(visit, visit.account);
  const car = ownCarOf(visit, inspectionId);
  return car ? editAd(visit, car) : notFound(visit);
};

function inspectionRequest(visit: Visit, account: Account) {
  const { say, world } = visit;
  const { values, inputs, status } = readForm(visit, {
    ...modelAndYearFields(visit),
    mileage: numberField(visit, say('Mileage (km)', 'الممشى (كم)'), MILEAGES),
  });
  if (!values) {
    return show(visit, {
      status,
      title: say('Which car are you selling?', 'ما السيارة التي تبيعها؟'),
      lead: say('We will call you to arrange its inspection.', 'سنتصل بك لتحديد موعد فحصها.'),
      body: formOf(inputs, say('Request an inspection', 'اطلب الفحص')),
    });
  }

  const details = { ...values, model: titleOf(values.model, 'en') };
  const reference = world.inbox.add({
    kind: 'inspection',
    name: fullName(account),
    phone: account.phone,
    details,
  });
  return show(visit, {
    outcome: 'done',
    title: say('We have your request', 'استلمنا طلبك'),
    body: html`${referenceLine(visit, reference)} ${backButton(visit)}`,
  });
}

function editAd(visit: Visit, car: Car) {
  const { say, world, language } = visit;
  const mileageLabel = `${say('Mileage', 'الممشى')} (${mileageUnitOf(car, language)})`;
  const { values, inputs, status } = readForm(visit, {
    price: numberField(visit, say('Advertising price', 'سعر الإعلان'), [1000, 9_999_999], car.price),
    mileage: numberField(visit, mileageLabel, MILEAGES, car.mileage),
  });
  if (!values) {
    return show(visit, {
      status,
      title: say('Edit your ad', 'عدّل إعلانك'),
      body: html`${carCard(visit, car)} ${formOf(inputs, say('Save', 'حفظ'))}`,
    });
  }

  const priceDrop = values.price < car.price ? { from: car.price, at: Date.now() } : undefined;
  const changes = values.price === car.price ? values : { ...values, priceDrop };
  world.market.update(car.id, changes);
  return show(visit, {
    outcome: 'done',
    title: say('Your ad is up to date', 'تم تحديث إعلانك'),
    body: html`${carCard(visit, { ...car, ...changes })} ${backButton(visit)}`,
  });
}

/** Ends on "feature-ad-success" or "feature-ad-failure", by which the app knows the outcome. */
export const featureAdPage: Page = (visit) => {
  const { c, say, money, world, hrefOf } = visit;
  if (!visit.account) return signInFirst(visit);
  const car = ownCarOf(visit, c.req.query('inspection_id'));
  if (!car) return notFound(visit);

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

  if (!isChargeable(values.card)) return c.redirect(hrefOf('feature-ad-failure'), 303);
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
