/*
 * Takes a seller from a first request to a standing ad, one page for each step.
 * `inspectionRequest` opens a draft and links to the address built by `hrefOfAd`, and a payment
 * that goes through redirects to that same address. `draftPage` looks at what the draft records
 * and chooses the page to answer with, so progress is kept in the world and not in the forms. Both
 * kinds of ad share `payment`, and they part again once the fee is paid.
 */
import { html } from 'hono/html';
import { type Car, type Specs, titleOf } from '../market/car.ts';
import { citiesOf } from '../market/places.ts';
import { type Account, fullName } from '../people/accounts.ts';
import { photoAngles } from '../picture-paths.ts';
import { INSPECTION_FEE, type InspectionBooking } from '../selling/ad.ts';
import { advanceDraft, openDraft } from '../selling/drafts.ts';
import { marketValueOf } from '../selling/estimate.ts';
import { slotDaysFor } from '../selling/inspection-slots.ts';
import { creationOf, publish } from '../selling/publishing.ts';
import { longDate } from '../wording.ts';
import { figuresOf, mileageField, modelAndYearFields } from './car-fields.ts';
import { choiceField, type Field, formOf, problemLine, readForm } from './form.ts';
import { backButton, carCard, referenceLine, show } from './layout.ts';
import { cardField, isChargeable } from './payment.ts';
import type { Visit } from './visit.ts';

/**
 * The least that `payment` needs from a form. `bookInspection` passes one that also has a `time`,
 * which fits because the extra field does no harm to the type.
 */
type CardForm = ReturnType<typeof readForm<{ card: Field<string> }>>;
/**
 * `fee` is the amount before tax, as the button adds "+ VAT" to it. `booking` stays undefined for
 * an ad without an inspection, and also while the booking form can't be read.
 */
type Order = { title: string; fee: number; booking?: InspectionBooking };

const LISTING_FEE = 149;

/**
 * Carries the visit's token along, so that the next page knows whose ad it is without another
 * sign-in.
 */
const hrefOfAd = ({ hrefOf, token }: Visit, car: Car) =>
  hrefOf(`sell-car?insp_id=${car.inspectionId}&auth_token=${token}`);

/** Begins an ad, and makes its sender a seller. */
export function inspectionRequest(visit: Visit, account: Account) {
  const { say, world, region, language, token } = visit;
  // The whole city is the choice's value, so its areas are at hand below without a second lookup.
  const cities = citiesOf(region).map((city) => ({ key: city.id, label: city.name[language], value: city }));
  const { values, inputs, status } = readForm(visit, {
    ...modelAndYearFields(visit),
    mileage: mileageField(visit),
    city: choiceField(visit, say('City', 'المدينة'), cities),
  });
  // Nothing is opened or sent to the inbox until every field can be read. The status is 200 for a
  // first look and 422 for an answer that needs correcting.
  if (!values) {
    return show(visit, {
      status,
      title: say('Which car are you selling?', 'ما السيارة التي تبيعها؟'),
      lead: say('We come and inspect it, wherever it stands.', 'نأتي لفحصها أينما كانت.'),
      body: formOf(inputs, say('Request an inspection', 'اطلب الفحص')),
    });
  }

  const { model, year, mileage, city } = values;
  // Read before `openDraft` runs, because `tell` below depends on the role the account had when
  // the request came in.
  const wasSeller = account.isSeller;
  const specs: Specs = region === 'ksa' ? 'saudi' : 'gcc';
  // The form asks for neither trim nor area, so the draft starts with the first of each that the
  // model and the city list.
  const said = { year, mileage, specs, trim: model.trims[0] };
  const marketValue = marketValueOf(model, said);
  // The asking price starts out equal to the estimate: an estimate of 80,000 gives a draft priced
  // at 80,000.
  const prices = { marketValue, price: marketValue };
  const place = { region, city, area: city.areas[0] };
  const car = openDraft(world, account, { model: model.model, trimLevel: 1, ...said, ...prices, ...place });
  // Comes after `openDraft`, as the entry names the draft by its id. The reference that it returns
  // is shown to the seller.
  const reference = world.inbox.add({
    kind: 'inspection',
    name: fullName(account),
    phone: account.phone,
    details: { car: car.id, model: titleOf(model, 'en'), year, mileage },
  });

  return show(visit, {
    outcome: 'done',
    title: say('We have your request', 'استلمنا طلبك'),
    // The app learns of the new role by signing in again.
    tell: wasSeller ? undefined : { event_name: 'login_from_web', auth_token: token },
    body: html`${referenceLine(visit, reference)}
      <a class="button" href="${hrefOfAd(visit, car)}">${say('Book the inspection', 'احجز الفحص')}</a>
      ${backButton(visit)}`,
  });
}

/** The next step of an ad under creation. */
export function draftPage(visit: Visit, car: Car) {
  // The order of the checks matters. An unpaid ad gets a payment page whatever else is recorded;
  // next, a paid draft that we don't inspect goes to `finishAd`; only then does the inspection
  // decide between the last two pages. A paid ad of the tier 'inspected' whose inspection is still
  // to come falls through to the end and shows its booking.
  const { booking, isPaid, isInspected } = creationOf(car);
  const isOurs = car.tier === 'inspected';
  if (!isPaid) return isOurs ? bookInspection(visit, car) : payForAd(visit, car);
  if (car.status === 'draft' && !isOurs) return finishAd(visit, car);
  if (isInspected) return standing(visit, car, visit.say('Your ad will go live soon', 'سيُنشر إعلانك قريبًا'));
  return standing(
    visit,
    car,
    visit.say('Your inspection is booked', 'تم حجز الفحص'),
    booking && timeOf(booking, visit),
  );
}

/**
 * U+2066 and U+2069 isolate the time as left-to-right text, so that a range such as "9 am - 12 pm"
 * keeps its order within an Arabic line.
 */
const timeOf = ({ date, time }: Pick<InspectionBooking, 'date' | 'time'>, { language }: Visit) =>
  `${longDate(Date.parse(date), language)} · \u2066${time}\u2069`;

function bookInspection(visit: Visit, car: Car) {
  const { say, world } = visit;
  // Rebuilt for each request, the sent form included. A slot that was booked since the page was
  // shown is therefore no longer a choice, and the form comes back with a problem. A key joins day
  // and slot, such as "2030-05-01/1", and its value has the slot's number as `slotId`.
  const times = slotDaysFor(car, world.market).flatMap(({ date, slots }) =>
    slots
      .filter(({ booked }) => !booked)
      .map(({ id, time }) => ({
        key: `${date}/${id}`,
        label: timeOf({ date, time }, visit),
        value: { date, slotId: Number(id), time },
      })),
  );
  const form = readForm(visit, {
    time: choiceField(visit, say('Day and time', 'اليوم والوقت'), times),
    card: cardField(visit),
  });
  const place = { address: car.area.en, parkingType: '', streetNo: '', villaNo: '', instructions: '' };
  // Later spreads win: the car's area and empty strings fill the gaps, details from an earlier
  // booking replace them, and the newly chosen time replaces the earlier one.
  const booking = form.values && { ...place, ...creationOf(car).booking, ...form.values.time };
  return payment(visit, car, form, {
    title: say('Book the inspection', 'احجز الفحص'),
    fee: INSPECTION_FEE,
    booking,
  });
}

const payForAd = (visit: Visit, car: Car) =>
  payment(visit, car, readForm(visit, { card: cardField(visit) }), {
    title: visit.say('Pay for your ad', 'ادفع رسوم إعلانك'),
    fee: LISTING_FEE,
  });

function payment(
  visit: Visit,
  car: Car,
  { values, inputs, status }: CardForm,
  { title, fee, booking }: Order,
) {
  const { c, say, money, world } = visit;
  // Two checks in turn: `values` says that the fields can be read, `isChargeable` that the card
  // pays. The draft advances before the redirect, so the page that follows finds it paid. The 303
  // makes the browser fetch that page with GET, and reloading it doesn't send the payment again.
  if (values && isChargeable(values.card)) {
    advanceDraft(world, car, { isPaid: true, booking });
    return c.redirect(hrefOfAd(visit, car), 303);
  }

  const price = money(fee, car.region);
  // Set only when the form was readable and the card refused. Otherwise it is `false`, which the
  // `html` tag leaves out. A declined payment is answered with 422, as `readForm` gives that
  // status to any sent form.
  const declined = values !== undefined && problemLine(say('The payment was declined', 'رُفضت عملية الدفع'));
  return show(visit, {
    status,
    title,
    body: html`${carCard(visit, car)} ${formOf([declined, ...inputs], say(`Pay ${price} + VAT`, `ادفع ${price} + الضريبة`))}`,
  });
}

/** A seller-managed ad goes live without us. The site takes no uploads, so its photos are drawn. */
function finishAd(visit: Visit, car: Car) {
  const { say, world } = visit;
  const { values, inputs, status } = readForm(visit, figuresOf(visit, car));
  if (!values) {
    return show(visit, {
      status,
      title: say('Finish your ad', 'أكمل إعلانك'),
      lead: say('Check the figures, and it goes live.', 'راجع الأرقام ليُنشر إعلانك.'),
      body: html`${carCard(visit, car)} ${formOf(inputs, say('Publish', 'انشر'))}`,
    });
  }

  // A copy with the checked figures laid over the car, and with its own array of photo angles. The
  // market, `publish` and the closing page all get this copy, so they agree on the figures.
  const finished = { ...car, ...values, photoAngles: [...photoAngles] };
  world.market.update(car.id, finished);
  publish(world, finished);
  return standing(visit, finished, say('Your ad is live', 'تم نشر إعلانك'));
}

/**
 * The closing page of several steps: the car's card and a way back to the app, with no form.
 */
const standing = (visit: Visit, car: Car, title: string, lead?: string) =>
  show(visit, { outcome: 'done', title, lead, body: html`${carCard(visit, car)} ${backButton(visit)}` });
