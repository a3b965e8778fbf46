/*
 * Tests the pages over HTTP, as a browser would see them. `open` fetches a page or posts a form,
 * and returns the final reply with the message meant for the app; `codeOf` and the backend's own
 * calls supply codes, tokens and the state behind the pages. The tests count on fresh state: two
 * of them pay for the same car and expect the reference RX-1001.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../src/network/endpoints.ts';
import { demoAccounts } from '../demo-accounts.ts';
import { pagePaths } from '../page-paths.ts';
import { useBackend } from '../test-backend.ts';
import { DAY } from '../time.ts';
import { createWorld } from '../world.ts';

const backend = useBackend();
/**
 * A separate world, used to pick cars with certain features. The requests go to the backend, so
 * changes made there don't show here.
 */
const { market } = createWorld(Date.now());
const { buyer, seller } = demoAccounts.uae;

const SELL = 'uae/used-car/sell';
/**
 * The path ends in the inspection's id and the car's id. Later tests use 50001 to edit the ad and
 * 10001 to delist it.
 */
const CAR = 'uae/used-car/toyota/prado/2021/50001-10001';
const CHECKOUT = `${CAR}/checkout`;
/**
 * The phone mixes Arabic-Indic digits, Latin digits and spaces, so each use also tests the
 * cleaning of numbers. It should end up as 971501234567.
 */
const BUYER = { name: 'Sara Ali', email: 'sara@rovendix.example', phone: '٠٥٠ 123 4567' };

/**
 * Posts if a form is given, even an empty one, and otherwise gets. `fetch` follows redirects, so
 * `status` and `url` belong to the page where the visit ends.
 */
async function open(path: string, form?: Record<string, string>, region: 'uae' | 'ksa' = 'uae') {
  const reply = await fetch(new URL(path, backend.origin(region)), {
    headers: { accept: 'text/html' },
    ...(form && { method: 'POST', body: new URLSearchParams(form) }),
  });
  const text = await reply.text();
  // The attribute is empty when a page has nothing to tell. The pattern needs at least one
  // character, so `told` is then undefined.
  const told = /data-tell="([^"]+)"/.exec(text)?.[1]?.replaceAll('&quot;', '"');
  return { status: reply.status, url: reply.url, text, told: told && JSON.parse(told) };
}

/**
 * Asks the backend's control route for the code that the phone would have received.
 */
const codeOf = async (phone: string) => (await backend.send('GET', '_control/code', { phone })).body.code;
test('every page answers in the language that its prefix and its edition mean', async () => {
  // Needs both features, as the same car is opened on its own page and in the 3D view.
  const car = market.cars.find((each) => each.has3dView && each.status === 'live');
  assert.ok(car);
  const paths = [
    ...[
      pagePaths.sell('ksa'),
      pagePaths.car(car),
      pagePaths.listings('uae', 'Toyota'),
      pagePaths.view3d(car),
    ],
    ...[
      CHECKOUT,
      'dealers/request?',
      'carvaluator?',
      'newsroom/?',
      'newsroom/home/',
      'car-insurance/buy-insurance/',
    ],
  ];
  // Without a prefix the UAE edition is in English and the KSA edition in Arabic; a prefix
  // switches to the other language. Ten paths in four variants make 40 requests.
  const editions = [
    ['uae', '', 'en'],
    ['uae', 'ar/', 'ar'],
    ['ksa', '', 'ar'],
    ['ksa', 'en/', 'en'],
  ] as const;
  for (const path of paths) {
    for (const [region, prefix, language] of editions) {
      const { status, text } = await open(prefix + path, undefined, region);
      // The path is compared with itself so that a failure names the page that caused it.
      assert.deepEqual([path, status, /<html lang="(\w+)"/.exec(text)?.[1]], [path, 200, language]);
    }
  }
  assert.equal((await open('no/such/page')).status, 404);
});

test('a history report is a PDF of two pages, for a car that has one', async () => {
  const [reported, other] = [true, false].map((has) =>
    market.cars.find((car) => car.hasHistoryReport === has),
  );
  assert.ok(reported && other);
  // The `s` flag lets the dots cross line breaks. The picture bytes don't survive being read as
  // text, but the ASCII markers looked for here do.
  assert.match((await open(pagePaths.historyReport(reported))).text, /^%PDF.*\/Count 2 .*%%EOF\n$/s);
  assert.equal((await open(pagePaths.historyReport(other))).status, 404);
});

test('a code signs in once, and not after five wrong guesses', async () => {
  const answer = (code: string) => open(SELL, { phone: buyer.phone, step: 'code', code });
  assert.equal((await open(SELL, { phone: '12345' })).told, undefined);

  await open(SELL, { phone: buyer.phone });
  // After five wrong guesses even the right code signs nobody in, which the next line checks.
  for (let guess = 0; guess < 5; guess++) assert.equal((await answer('000000')).told, undefined);
  assert.equal((await answer(await codeOf(buyer.phone))).told, undefined);

  // Sending the phone again starts over with a new code, so the lockout doesn't outlast the old
  // one.
  await open(SELL, { phone: buyer.phone });
  const code = await codeOf(buyer.phone);
  assert.equal((await answer(code)).told.event_name, 'login_from_web');
  // The same code a second time: it was used up by the sign-in just before.
  assert.equal((await answer(code)).told, undefined);
});

test('a new number gets an account once it has a name and an email address', async () => {
  await open(SELL, { phone: BUYER.phone });
  const answer = { ...BUYER, step: 'code', code: await codeOf('971501234567') };
  // A faulty email address is refused without using up the code, as the same code succeeds in the
  // next request.
  assert.equal((await open(SELL, { ...answer, email: 'sara' })).status, 422);

  const { told } = await open(SELL, answer);
  // Asks the API with the token told to the app, which shows that the token works and that the
  // name was split.
  const { body } = await backend.get('Api/user/get-user-detail', { authToken: told.auth_token });
  assert.partialDeepStrictEqual(body.response.data, {
    lastName: 'Ali',
    phone: '971501234567',
    email: BUYER.email,
  });
});

test('only a payment that is accepted reserves the car, and only once', async () => {
  // Two ways to fail: a well-formed card number that isn't the accepted one, and a wallet token
  // that isn't known.
  for (const payment of [{ card: '4000 0000 0000 0002' }, { wallet: 'made-up' }] as Record<
    string,
    string
  >[]) {
    const { text, told } = await open(CHECKOUT, { ...BUYER, ...payment });
    assert.match(text, /declined/);
    assert.equal(told, undefined);
  }
  // The reference that the first payment will get has no page yet, so the failed attempts reserved
  // nothing. The same address answers 200 after the payment.
  assert.equal((await open(`${CHECKOUT}-success?reference=RX-1001`)).status, 404);

  const paid = { ...BUYER, card: '4242 4242 4242 4242' };
  assert.equal((await open(CHECKOUT, paid)).told.event_name, 'Reserve_Car_Success');
  assert.equal((await open(`${CHECKOUT}-success?reference=RX-1001`)).status, 200);
  const again = await open(CHECKOUT, paid);
  // A second payment for a reserved car is a conflict, even from the same buyer with a good card.
  assert.equal(again.status, 409);
  assert.match(again.text, /This car is reserved.*If you have paid the deposit, we will call you/s);
});

test('a removed car takes no deposit, and one that was paid stays confirmed', async () => {
  const delist = async () =>
    backend.post(Endpoints.DELIST_CAR, { authToken: await backend.tokenOf(seller), carId: 10_001 });
  const pay = () => open(CHECKOUT, { ...BUYER, card: '4242 4242 4242 4242' });

  // Pays first and delists afterwards, so the confirmation has to hold for a car that has left the
  // market.
  await pay();
  await delist();
  const confirmation = await open(`${CHECKOUT}-success?reference=RX-1001`);
  assert.match(confirmation.text, /The car is reserved for you/);
  assert.doesNotMatch(confirmation.text, /AED/);

  // Starts afresh for the other order, with the car delisted before anyone pays.
  await backend.control('reset');
  // `carCard` sets a price in `<strong>`, so its absence means that the checkout shows the car
  // without one.
  assert.doesNotMatch((await open(CHECKOUT)).text, /<strong>/);
  await delist();
  assert.match(
    (await pay()).text,
    /This car is no longer on sale.*If you have paid the deposit, we will call you/s,
  );
});

test('an ad is changed and featured by its owner alone', async () => {
  const [own, foreign] = [await backend.tokenOf(seller), await backend.tokenOf(buyer)];
  const edit = (token: string, mileage = '200000') =>
    open(`create-ad?insp_id=50001&auth_token=${token}`, { price: '77,000', mileage });
  const feature = (token: string, card: string) =>
    open(`feature-ad?authToken=${token}&inspection_id=50001`, { card });

  // No token at all gives 403, while somebody else's gives 404, as if the ad didn't exist.
  assert.deepEqual([(await edit('')).status, (await edit(foreign)).status], [403, 404]);
  // The mileage is out of range but the price is fine. The next check shows that the price wasn't
  // stored on its own.
  assert.equal((await edit(own, '9')).status, 422);
  assert.doesNotMatch((await open(CAR)).text, /77,000/);
  await edit(own);
  // The currency and the amount are joined by a no-break space, so an ordinary space wouldn't
  // match here.
  assert.match((await open(CAR)).text, /AED\u00a077,000/);

  assert.equal((await feature(foreign, '4242424242424242')).status, 404);
  // A refused card ends on the failure page and an accepted one on the success page; `url` shows
  // which, as the redirect has been followed.
  assert.match((await feature(own, '4000000000000002')).url, /feature-ad-failure/);
  assert.partialDeepStrictEqual(await feature(own, '4242424242424242'), {
    status: 200,
    url: `${backend.origin()}feature-ad-success?inspection_id=50001`,
  });
});

test('an inspection request begins an ad, which only an accepted payment moves on', async () => {
  const token = await backend.tokenOf(buyer);
  const ads = async () => (await backend.post(Endpoints.GET_SELLER_ADS, { authToken: token })).body.ads;
  // The year is counted back from today so that it stays within the range on offer. The mileage
  // has a comma, to be read as 41,000.
  const car = {
    model: 'Toyota Camry',
    year: String(new Date().getFullYear() - 3),
    mileage: '41,000',
    city: '3',
  };

  const { told } = await open(`sell-car?auth_token=${token}`, car);
  // The buyer wasn't a seller before, so the page tells the app to sign in again with the same
  // token.
  assert.deepEqual(told, { event_name: 'login_from_web', auth_token: token });
  const [ad] = await ads();
  assert.partialDeepStrictEqual(ad, { adType: 'pre', name: 'Toyota Camry', mileage: 41_000, paidOnline: 0 });

  // The key of a choice of time: a day, a slash and the slot's id, here the first slot two days
  // from now.
  const time = `${new Date(Date.now() + 2 * DAY).toISOString().slice(0, 10)}/1`;
  const resume = (authToken: string, card: string) =>
    open(`sell-car?insp_id=${ad.inspectionId}&auth_token=${authToken}`, { time, card });
  // A good card doesn't help with someone else's token: the ad isn't found for that account.
  assert.equal((await resume(await backend.tokenOf(seller), '4242424242424242')).status, 404);
  assert.match((await resume(token, '4000000000000002')).text, /declined/);
  assert.equal((await ads())[0].paidOnline, 0);
  // The payment redirects to the ad's own address, so this text comes from the page for a paid ad
  // and proves that the slot was stored.
  assert.match((await resume(token, '4242424242424242')).text, /inspection is booked.*9 am - 12 pm/s);
  assert.partialDeepStrictEqual(await ads(), [{ adType: 'pre', paidOnline: 1, is_inspected: 0 }]);
  // Paying for the inspection isn't enough to feature an ad that is still being created.
  const feature = await open(`feature-ad?authToken=${token}&inspection_id=${ad.inspectionId}`);
  assert.equal(feature.status, 404);
});

test('a page escapes what it echoes', async () => {
  const attack = '"><script>alert(1)</script>';
  const form = { dealership: attack, name: attack, city: '3' };
  // The first phone can't be read, so the form comes back with what was typed. The second can,
  // which covers the reply to a phone that passes.
  for (const phone of [attack, '501234567']) {
    const { text } = await open(`dealers/request?x=${attack}`, { ...form, phone });
    // Both checks are needed: the first proves that the text was echoed at all, the second that it
    // wasn't echoed as a working tag.
    assert.match(text, /&lt;script&gt;/);
    assert.doesNotMatch(text, /<script>alert/);
  }
});
