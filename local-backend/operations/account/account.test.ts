/*
 * Runs the account requests against a test backend: sessions, phone lookup, magic links, a
 * seller's ads and portal, profile changes and deletion. The helpers unwrap the replies, and some
 * return the body's own `status` while others return the HTTP one, so check which of them an
 * assertion reads. Tokens come from `tokenOf` for the demo accounts and from `signIn` where an
 * account has to be created anew.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { createMagicLink, demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const { buyer, seller } = demoAccounts.uae;
const token = expected.SELLER_API_TOKEN;

const session = async (authToken: string) =>
  (await backend.get(Endpoints.GET_USER_SESSION_DATA, { authToken })).body.response;
const portal = async (authToken: string, carId: number) =>
  (await backend.get(Endpoints.CAR_DETAIL_POST_PUBLISH, { token, authToken, carId })).body;

test('a session gives its user until it is signed out, and other sessions go on', async () => {
  // Two tokens of one account, so that signing out the first can be seen to leave the second
  // working.
  const [phone, tablet] = [await backend.tokenOf(seller), await backend.tokenOf(seller)];
  assert.partialDeepStrictEqual(await session(phone), {
    status: 'success',
    data: { userID: seller.id, phone: seller.phone, token: phone, userRoles: [{ role_id: 12 }] },
  });

  await backend.post(Endpoints.LOGOUT, { authToken: phone });
  assert.deepEqual([(await session(phone)).status, (await session(tablet)).status], ['fail', 'success']);
  assert.equal((await session('')).status, 'fail');
});

test('a phone number alone tells that an account exists, and nothing that opens it', async () => {
  const lookUp = async (phone: string | number, authToken = '') =>
    (await backend.post(Endpoints.USER_AUTHENICATE, { phone, authToken })).body;
  // What a caller gets for a number that exists but is not theirs: no id, name, email or token.
  const bare = { status: true, user: { userDetails: { alternatePhone: '' } } };
  const own = await backend.tokenOf(seller);

  assert.deepEqual(await lookUp('+971509999999'), { status: false });
  // The same number is looked up with a plus sign, as a plain string and as a number, and has to
  // be found each time. A signed-in buyer learns no more about the seller than somebody without a
  // session.
  assert.deepEqual(await lookUp(`+${seller.phone}`), bare);
  assert.deepEqual(await lookUp(seller.phone, await backend.tokenOf(buyer)), bare);
  assert.partialDeepStrictEqual((await lookUp(Number(seller.phone), own)).user, {
    token: own,
    email: seller.email,
  });
});

test('a magic link signs in once', async () => {
  const follow = async (magicLinkToken: string) =>
    (await backend.get(Endpoints.SELLER_LOGIN_GENERIC, { token, magicLinkToken })).body;
  const link = await createMagicLink(backend.origin(), seller);

  const { status, response } = await follow(link.token);
  assert.deepEqual([status, response.name], ['200', 'Omar Nasser']);
  assert.equal((await session(response.token)).data.userID, seller.id);
  // A used link and an invented one fail differently: the first with status 422, the second with
  // the message for invalid credentials. The statuses of this reply are strings.
  assert.equal((await follow(link.token)).status, '422');
  assert.equal((await follow('guessed')).response, 'Invalid Credentials.');
});

test('a seller sees their own ads and nobody else does', async () => {
  const ads = async (authToken: string) => (await backend.post(Endpoints.GET_SELLER_ADS, { authToken })).body;
  const own = await backend.tokenOf(seller);
  const buyers = await backend.tokenOf(buyer);

  // The comparison is partial, so the reply may hold more ads and more fields than are named here.
  assert.partialDeepStrictEqual(await ads(own), {
    status: 200,
    ads: [
      { carId: demoAds.uae.bargaining, adType: 'published' },
      { carId: demoAds.uae.paid, adType: 'pre', is_under_creation: 1, paidOnline: 1, is_inspected: 0 },
      { carId: demoAds.uae.inReview, adType: 'post' },
    ],
  });
  // A valid session without ads is a success with an empty list; only an unknown token gets a 401.
  assert.deepEqual(await ads(buyers), { status: 200, ads: [] });
  assert.equal((await ads('over')).status, '401');

  // Car id 0 names no ad, and the portal then opens on 10_001. An id that is given but is not the
  // seller's, such as 20_001, is refused with 403 and not replaced in this way.
  assert.partialDeepStrictEqual((await portal(own, 0)).response, { carId: 10_001, total_cars: 7 });
  assert.equal((await portal(own, 10_002)).response.carType, 'Autarko');
  assert.equal((await portal(own, 20_001)).status, '403');
  assert.deepEqual((await portal(buyers, 10_001)).response.cars, []);
  assert.equal((await portal('over', 10_001)).response, 'Invalid Credentials.');
});

test("what buyers do shows in the seller's portal", async () => {
  const authToken = await backend.tokenOf(seller);
  // Read before the buyer's actions, because the test checks that the counters grow by one and not
  // what they start from.
  const before = (await portal(authToken, 10_002)).response;

  // Each request names the car in its own way: `carID` as a number, `carId` as a string and `cars`
  // as a number. All three have to reach the same ad.
  await backend.post(Endpoints.VIEW_DETAIL_PAGE, { carID: 10_002, inspectionID: 50_002 });
  await backend.post(Endpoints.CALL_NOW_TIME, { carId: '10002' });
  await backend.post(Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, { Uid: 'guest', cars: 10_002, price: '21000' });

  // The price is compared with what the car's page shows, so the two views have to agree whatever
  // the demo price is. The watcher's 21000 comes back as an offer, with a thousands separator.
  assert.partialDeepStrictEqual((await portal(authToken, 10_002)).response, {
    price: (await backend.get('detailapi/view/50002')).body.salePrice,
    totalViews: before.totalViews + 1,
    total_phone_number_viewed: before.total_phone_number_viewed + 1,
    buyerOffers: [{ offeredPrice: '21,000' }],
  });
});

test('a changed profile shows in every session, and needs one', async () => {
  const change = { name: 'Omar Al Nasser', email: 'omar@example.com', alternatePhone: '507654321' };
  const update = (authToken: string, fields = {}) =>
    backend.post(Endpoints.UPDATE_USER_PROFILE, { authToken, ...change, ...fields });

  // These two read the HTTP status. The first sends valid fields with an unknown token, the second
  // a valid token with a malformed email, so each can fail for one reason only.
  assert.equal((await update('over')).status, 401);
  assert.equal((await update(await backend.tokenOf(seller), { email: 'omar' })).status, 400);
  assert.equal((await update(await backend.tokenOf(seller))).body.userID, seller.id);
  // Read through a new session, which shows that the change belongs to the account and not to the
  // token that made it. Of "Omar Al Nasser", everything after the first word is the last name.
  assert.partialDeepStrictEqual((await session(await backend.tokenOf(seller))).data, {
    lastName: 'Al Nasser',
    email: change.email,
    userDetails: { alternatePhone: change.alternatePhone },
  });
});

const deleteAccount = async (authToken: string, sellerId: string) =>
  (
    await backend.post(Endpoints.DELETE_SELLER_ACCOUNT, {
      token: expected.REQUEST_SECRET,
      authToken,
      sellerId,
    })
  ).body.status;

/**
 * The order is fixed: a code must be requested before the control route can hand it out, and it is
 * then used to verify. A number without an account gets a new one with this name and email.
 */
async function signIn(phone: string) {
  await backend.post(Endpoints.GET_OTP, { phone, service_id: 2 });
  const otp_code = (await backend.get('_control/code', { phone })).body.code;
  return (await backend.post(Endpoints.VERFIY_OTP, { phone, otp_code, name: 'Sara', email: 'a@b.example' }))
    .body;
}

test('only its owner deletes an account, and with it go its sessions and ads', async () => {
  const [phone, tablet] = [await backend.tokenOf(seller), await backend.tokenOf(seller)];
  const adPage = async () => (await backend.get('en/uae/used-car/toyota/prado/2021/50001-10001')).status;

  // The refused attempts come first, and the ad that still opens afterwards shows that they
  // changed nothing.
  assert.equal(await deleteAccount(await backend.tokenOf(buyer), seller.id), 403);
  assert.equal(await deleteAccount('over', seller.id), 401);
  assert.equal(await adPage(), 200);

  assert.equal(await deleteAccount(phone, seller.id), 200);
  // The deletion came from the phone's session, yet the tablet's has to end as well.
  assert.equal((await session(tablet)).status, 'fail');
  assert.equal(await adPage(), 404);
});

test('whoever takes the number of a deleted account gets neither its id nor its offers and appointments', async () => {
  // Counts the cards that are filled in. The demo buyer starts with two, an offer and an
  // appointment, which gives the later zero its meaning.
  const ownCards = async (auth_token: string) => {
    const fields = { auth_token, inspection_id: 50_022 };
    const { data } = (await backend.get(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER, fields)).body
      .response;
    return Object.values(data).filter(Boolean).length;
  };
  const first = await signIn(buyer.phone);
  assert.equal(await ownCards(first.token), 2);
  await deleteAccount(first.token, first.userID);

  const second = await signIn(buyer.phone);
  assert.equal(await ownCards(second.token), 0);
  // The second account is deleted too, so that a third sign-up can show that no id is used again:
  // three sign-ups, three different ids.
  await deleteAccount(second.token, second.userID);

  assert.equal(new Set([first.userID, second.userID, (await signIn(buyer.phone)).userID]).size, 3);
});
