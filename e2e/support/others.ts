import { demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import { Endpoints } from '../../src/network/endpoints.ts';
import { launchLeanBrowser } from './browser.ts';
import { openPhone, PHONE, type Phone } from './phone.ts';
import { TEST_CARD } from './web-page.ts';

// What others do at the backend while the journey's phone shows something older.

async function send({ backend }: Phone, as: 'buyer' | 'seller', path: string, fields: object) {
  const { token: authToken } = await openSession(backend.origin, demoAccounts.uae[as]);
  const body = JSON.stringify({ authToken, ...fields });
  const reply = await fetch(backend.origin + path, { method: 'POST', body });
  return (await reply.json()) as { id: number };
}

/** The demo seller removes an ad. */
export const removeAd = (phone: Phone, carId: number) =>
  send(phone, 'seller', Endpoints.DELIST_CAR, { carId });

/** The demo seller moves to Sharjah with the car. */
export const moveCar = (phone: Phone, carId: number) =>
  send(phone, 'seller', Endpoints.UPDATE_EDIT_CAR, { carId, mileage: 300_000, city: 6, address: 'Al Majaz' });

/** From now on the demo seller shows the car in this area of its city. */
export const showCarIn = (phone: Phone, carId: number, homeLocation: string) =>
  send(phone, 'seller', Endpoints.UPDATE_CAR_TEST_DRIVE, {
    ...{ carId, city: 0, homeLocation, officeLocation: '' },
    ...{ weekdaySelectedSlots: [], weekendSelectedSlots: [] },
  });

/** The demo seller cuts the price on another device. */
export const cutPrice = (phone: Phone, carId: number, price: number) =>
  send(phone, 'seller', Endpoints.UPDATE_LISTING_PRICE, { carId, price });

/** The demo buyer, or the owner of another number, offers this much for a car. Gives the offer's id. */
export async function makeOffer(
  phone: Phone,
  inspectionId: number | undefined,
  price: number,
  buyerPhone = '500000101',
) {
  const offer = { id: inspectionId, price, payment: 'cash', name: 'Layla', phone: buyerPhone };
  return (await send(phone, 'buyer', Endpoints.MAKE_OFFER, offer)).id;
}

/** The demo seller accepts it. */
export const acceptOffer = (phone: Phone, carId: number, offerId: number, price: number) =>
  send(phone, 'seller', Endpoints.UPDATE_LAST_PRICE, {
    carId,
    price,
    update_reason: `accepted_${offerId}`,
  });

/** Somebody without an account pays the deposit that reserves the car. */
export async function reserve(carUrl: string | undefined) {
  const person = { name: 'Sara Khalil', email: 'sara@a.example', phone: '501234567' };
  await fetch(`${carUrl}/checkout`, {
    method: 'POST',
    body: new URLSearchParams({ ...person, card: TEST_CARD }),
  });
}

/** Another person's phone, on the same backend. */
export async function onOtherPhone({ backend }: Phone, use: (phone: Phone) => Promise<void>) {
  const browser = await launchLeanBrowser();
  try {
    await use(await openPhone(await browser.newContext(PHONE), backend));
  } finally {
    await browser.close();
  }
}

/** The app comes to the front, as after a look at another one. */
export const returnToApp = ({ page }: Phone) =>
  page.evaluate("document.dispatchEvent(new Event('visibilitychange'))");
