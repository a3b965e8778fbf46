/*
 * Takes a deposit for a car and reserves it. The checkout page first turns away cars that cannot
 * be reserved, then reads the buyer's details and the payment, and hands over to reserve when both
 * are good. Reserving files a request in the inbox and marks the car, and the success page finds
 * that request again by the reference in its address.
 */
import { html } from 'hono/html';
import type { Car } from '../market/car.ts';
import { depositOf } from '../market/pricing.ts';
import { pagePaths } from '../page-paths.ts';
import { fullName } from '../people/accounts.ts';
import { carIdIn, carOf } from './cars.ts';
import { emailField, nameField, phoneField, problemLine, readForm } from './form.ts';
import { carCard, notFound, referenceLine, show } from './layout.ts';
import { cardField, isChargeable } from './payment.ts';
import type { Page, Visit } from './visit.ts';

/** Without a price: the buyer may have agreed on a lower one than the car is listed for. */
const plainCard = (visit: Visit, car: Car) => carCard(visit, car, { hasPrice: false });

type Buyer = { name: string; email: string; phone: string };

export const checkoutPage: Page = (visit) => {
  const { c, say, money, account, world } = visit;
  const car = carOf(visit);
  // The visitor may have paid, and lost the reply.
  const lead = say(
    'If you have paid the deposit, we will call you. Otherwise nothing was charged.',
    'إذا كنت قد دفعت العربون فسنتصل بك، وإلا فلم يُخصم أي مبلغ.',
  );
  // carOf no longer finds a removed car, so the record is asked before the general "not found".
  // This way a visitor who may have paid still reads what happens next.
  if (!car && world.market.onRecord(carIdIn(visit))?.status === 'removed') {
    const title = say('This car is no longer on sale', 'لم تعد هذه السيارة معروضة للبيع');
    return show(visit, { status: 410, outcome: 'failed', title, lead });
  }
  if (!car) return notFound(visit);
  // A second checkout of the same car ends here, because reserve sets this status.
  if (car.status === 'reserved') {
    const title = say('This car is reserved', 'هذه السيارة محجوزة');
    return show(visit, { status: 409, outcome: 'failed', title, lead, body: plainCard(visit, car) });
  }
  // Checked before any form is read, so no payment is taken for a car without a deposit.
  if (!depositOf(car)) {
    const title = say('This car cannot be reserved', 'لا يمكن حجز هذه السيارة');
    return show(visit, { status: 409, outcome: 'failed', title, body: plainCard(visit, car) });
  }

  const walletToken = visit.sent('wallet');
  const buyer = readForm(visit, {
    name: nameField(visit, account && fullName(account)),
    email: emailField(visit, account?.email),
    phone: phoneField(visit, account?.phone),
  });
  // The card counts as sent only when no wallet token came, so a wallet payment is not held up by
  // empty card fields.
  const card = readForm(visit, { card: cardField(visit) }, visit.isSent && !walletToken);
  // Stays falsy while the buyer's details are invalid. A good payment returns on the next line, so
  // below it a truthy value means a declined one, and that is when the problem line appears.
  const payment = buyer.values && (walletToken || card.values?.card);
  if (buyer.values && payment && isChargeable(payment)) return reserve(visit, car, buyer.values);

  const deposit = money(depositOf(car), car.region);
  const declined = say(
    'The payment was declined. Nothing was charged.',
    'رُفضت عملية الدفع. لم يُخصم أي مبلغ.',
  );
  // The hidden field carries the wallet's token. Both are added only when the address says
  // platform=ANDROID.
  const wallet = html`<input type="hidden" name="wallet" />
    <button type="button" class="dark in-app" data-wallet>${say('Pay with your wallet', 'ادفع بالمحفظة')}</button>`;

  return show(visit, {
    status: buyer.status,
    title: say('Reserve this car', 'احجز هذه السيارة'),
    body: html`${plainCard(visit, car)}
      <form method="post">
        ${!!payment && problemLine(declined)} ${buyer.inputs} ${card.inputs}
        <button>${say(`Pay a deposit of ${deposit}`, `ادفع عربون ${deposit}`)}</button>
        ${c.req.query('platform') === 'ANDROID' && wallet}
      </form>`,
  });
};

function reserve(visit: Visit, car: Car, { name, email, phone }: Buyer) {
  const { world, say, hrefOf } = visit;
  // The car id kept here is what the success page compares with the car in its address.
  const details = { carId: car.id, deposit: depositOf(car), email };
  // Filed first because the address of the next page needs the reference that add returns.
  const reference = world.inbox.add({ kind: 'reservation', name, phone, details });
  world.market.update(car.id, { status: 'reserved' });

  // The next page can be loaded again without the event counting twice.
  return show(visit, {
    outcome: 'done',
    title: say('Payment received', 'تم استلام الدفعة'),
    tell: {
      event_name: 'Reserve_Car_Success',
      email,
      buyer_phone: phone,
      backend_id: car.id,
      ProductID: car.inspectionId,
      Car_Make: car.make,
      Car_Model: car.model,
      Car_Year: car.year,
      Car_Price: car.price,
    },
    goOnTo: hrefOf(`${pagePaths.car(car)}/checkout-success?reference=${reference}`),
  });
}

export const checkoutSuccessPage: Page = (visit) => {
  const { c, say, world } = visit;
  // It stays readable when the ad has been removed.
  const car = world.market.onRecord(carIdIn(visit));
  const reference = c.req.query('reference') ?? '';
  // The reference must belong to this very car; one from another car's reservation gives "not
  // found".
  if (!car || world.inbox.byReference(reference)?.details.carId !== car.id) return notFound(visit);

  return show(visit, {
    outcome: 'done',
    title: say('The car is reserved for you', 'السيارة محجوزة لك'),
    lead: say('We will call you about the next steps.', 'سنتصل بك لإكمال الخطوات التالية.'),
    body: html`${plainCard(visit, car)} ${referenceLine(visit, reference)}`,
  });
};
