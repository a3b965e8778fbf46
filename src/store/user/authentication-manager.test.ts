/*
 * Drives sign-in, sign-out, magic links and the unread check through a launched store that talks
 * to a local backend. The tests then compare the Redux state with the managers, the device storage
 * and the event journals. Launching a second store plays a restart: it has to find its user in
 * storage. Faults set on the backend delay or replace an answer, which brings about the races and
 * failures.
 */
import { type LaunchedStore, launchStore, listing } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { engagementJournal, userPropertiesJournal } from '@/platform/services/events/event-journals';
import { storeFinanceChoices } from '@/search/finance-preferences';
import { createMagicLink, demoAccounts } from '../../../local-backend/demo-accounts.ts';

const backend = useLocalBackend();
const { buyer, seller } = demoAccounts.uae;

describe('the stored user', () => {
  const { kUserDefaultsRole: ROLES, kUserDefaultsToken: TOKEN, kUserId: ID } = AppConstants;
  const { kUserDefaultsUserEmailKey: EMAIL, kUserDefaultsPhoneNumberKey: PHONE } = AppConstants;
  // A signed-in user without a role. The rows below override single keys of it, so a row's name
  // tells its whole difference.
  const complete = {
    [AppConstants.kUserDefaultsUserNameKey]: 'Layla',
    [PHONE]: '971501234567',
    [EMAIL]: 'layla@example.com',
    [TOKEN]: 'session',
    [ID]: '7',
  };

  // A role_id of 12 makes a seller, as a number or as text and also behind another role, while
  // roles that cannot be parsed count as none. Without a session the phone number decides: with
  // one the user is NotLoggedIn, without one NewRegister. The e-mail 'none' is the text that
  // storage.get also gives for the forgotten preferences further down.
  test.each([
    ['complete', {}, 'LoggedIn'],
    ['with the role 12', { [ROLES]: '[{"role_id":12}]' }, 'Seller'],
    ['with that role as text', { [ROLES]: '[{"role_id":3},{"role_id":"12"}]' }, 'Seller'],
    ['with unreadable roles', { [ROLES]: '[{"role_' }, 'LoggedIn'],
    ['a seller without an e-mail', { [ROLES]: '[{"role_id":12}]', [EMAIL]: 'none' }, 'NewRegister'],
    ['without a session', { [TOKEN]: '', [ID]: '' }, 'NotLoggedIn'],
    ['without a session or a number', { [TOKEN]: '', [ID]: '', [PHONE]: '' }, 'NewRegister'],
  ])('%s', async (_, changes, userState) => {
    await storage.multiSet({ ...complete, ...changes });
    const app = launchStore();

    await app.auth.getUserInfo();

    // Compares the Redux copy with the manager's own user, so the two cannot drift apart
    // unnoticed.
    expect(app.state().authReducer).toMatchObject({ userState, authUserObject: app.auth.user });
  });
});

test('a sign-in outlasts a restart, and so does becoming a seller', async () => {
  const first = launchStore();
  await first.signIn(backend.origin, buyer);
  expect(first.auth.userState).toBe('LoggedIn');
  await first.auth.setSeller();

  // Nobody signs in on this second store, so the role, the name and the token can only come from
  // what the first one left in storage.
  const { auth } = launchStore();
  await auth.getUserInfo();

  expect(auth.userState).toBe('Seller');
  expect(auth.user).toMatchObject({ name: 'Layla Haddad', phone: '500000101', token: first.auth.token });
});

describe('what a person did on this phone', () => {
  const savedSearch = { makeModelTags: ['kia'], criteriaId: 9 };

  // Leaves one trace of every kind that the traces helper reads. A new kind of personal data
  // belongs here, in that helper and in NOTHING; otherwise these tests do not notice when it
  // outlives the session.
  async function useAsBuyer() {
    const app = await launchStore().configure();
    await app.signIn(backend.origin, buyer);
    const request = { name: 'Layla', phone: '500000101', carID: 10_020, price: 30_000 };
    await app.favorites.carAutoFavorite(10_020, listing(10_020));
    await app.favorites.saveMakeAnOfferRequest({ ...request, inspectionID: 50_020 });
    await app.favorites.subscribeToPriceDropNotificationWith({ ...request, payment: 'Cash' });
    await storage.setItems(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY, [savedSearch]);
    const affordable = { isFinanceSelected: true, emiSelectedMaxValue: 1.234 };
    await storage.setItems(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY, [affordable]);
    await app.dispatch(app.actions.fetchAlerts(true));
    // One is the search stored on the device, the other belongs to the account: only the first is
    // still there after the session ends.
    expect(app.buyer().recentSearches).toHaveLength(2);
    await storage.setObject(AppConstants.FINANCE_ELIGIBILTY_DATA, { current_time: 1, maxEMI: 1234 });
    await storeFinanceChoices({ emiSelectedMaxValue: 1.234, downPayment: 20 });
    app.dispatch(app.actions.setEligibilityInfo({ eligibleForFinance: false, maxEMI: 1234 }));
    const chat = { ...app.state().detailReducer.carGptHistory, chat_id: 7, inspectionId: 50_020 };
    app.dispatch({ type: 'UPDATE_CAR_GPT_CHAT_HISTORY', payload: chat });
    const list = { label: 'Favourites', tagKey: AppConstants.FAVOURITES_TAG };
    app.search.setGroupTagFilters([{ ...list, ids: [10_020], tags: ['c-10020'] }]);
    return app;
  }

  // Reads from the managers' memory, the Redux state and the storage, so an ending that clears
  // just one of these places fails.
  const traces = async ({ state, favorites, search }: LaunchedStore) => ({
    offers: favorites.getOffers().length,
    alerts: favorites.getPriceDropDataArray().length,
    hearts: favorites.favoritesCarArray.length,
    searchedLists: search.groupTags.length,
    chat: state().detailReducer.carGptHistory.chat_id,
    verdict: state().explore.maxEMI,
    answers: await storage.getObject(AppConstants.FINANCE_ELIGIBILTY_DATA),
    highestInstalment: await storage.get(AppConstants.EMI_MAX_USER_PREFERENCE),
    downPayment: await storage.get(AppConstants.DOWN_PAYMENT_USER_PREFERENCE),
  });

  // Forgotten objects read as null and forgotten texts as 'none', so these two differ from the
  // empty strings of the Redux state.
  const NOTHING = {
    offers: 0,
    alerts: 0,
    hearts: 0,
    searchedLists: 0,
    chat: '',
    verdict: '',
    answers: null,
    highestInstalment: 'none',
    downPayment: 'none',
  };

  // A row gives the way the session ends and the user expected afterwards. Logout and a refused
  // session keep the name, a deleted account loses it, and another sign-in replaces it.
  test.each<[string, (app: LaunchedStore) => Promise<unknown>, { userState: string; name: string }]>([
    ['a logout', ({ auth }) => auth.logoutUser(), { userState: 'NotLoggedIn', name: 'Layla Haddad' }],
    [
      'a refused session',
      ({ auth }) => auth.expireSession(),
      { userState: 'NotLoggedIn', name: 'Layla Haddad' },
    ],
    ['a deleted account', ({ auth }) => auth.resetUserData(), { userState: 'NewRegister', name: '' }],
    [
      "another user's sign-in",
      (app) => app.signIn(backend.origin, seller),
      { userState: 'Seller', name: 'Omar Nasser' },
    ],
  ])('is forgotten with %s; what is the device’s stays', async (_, end, { userState, name }) => {
    const app = await useAsBuyer();
    await end(app);

    expect(app.state().authReducer).toMatchObject({ userState, authUserObject: { name } });
    expect(await traces(app)).toEqual(NOTHING);
    // Hearts go with the account, while the search that was stored on the device remains in the
    // list.
    expect(app.buyer()).toMatchObject({
      listFav: [],
      listIdsFav: [],
      recentSearches: [savedSearch],
    });

    // Clearing memory alone would pass the checks above. The new store loads its lists from
    // storage, where nothing of the buyer may have stayed either.
    const restarted = launchStore();
    await restarted.favorites.getDefaultArrayFromLocalStorage();
    expect(await traces(restarted)).toEqual(NOTHING);
  });

  test('is forgotten without waiting for an alert that is still being sent', async () => {
    const app = await useAsBuyer();
    // The answer is held back for a second, so 'out' can win the race below only if the logout
    // does not wait for the alert.
    await backend.fault({ path: 'add-wish-list', delayMs: 1000, times: 1 });
    const sent = app.dispatch(app.actions.addAlertToSearch({ makeModelTags: ['kia'] }));

    const first = await Promise.race([sent.then(() => 'sent'), app.auth.logoutUser().then(() => 'out')]);
    expect(first).toBe('out');
    // The alert under way has not slipped into the list that the logout left.
    expect(app.buyer().recentSearches).toEqual([savedSearch]);
  });

  test('as a guest goes along with the sign-in, also after the session of another', async () => {
    const app = await useAsBuyer();
    await app.auth.expireSession();
    // Entered after the buyer's session has ended, so this offer and the answers below are a
    // guest's.
    await app.favorites.saveMakeAnOfferRequest({
      name: 'Omar',
      phone: '500000102',
      carID: 10_021,
      price: 1,
      inspectionID: 50_021,
    });
    await storage.setObject(AppConstants.FINANCE_ELIGIBILTY_DATA, { current_time: 2 });

    await app.signIn(backend.origin, seller);

    // One offer and not two: the buyer's went with the expired session, and the guest's was kept
    // for the seller who signed in.
    expect(await traces(app)).toMatchObject({ offers: 1, answers: { current_time: 2 } });
  });
});

test('the services learn of a sign-in and of the sign-out', async () => {
  const app = launchStore();

  await app.signIn(backend.origin, buyer);
  await app.auth.logoutUser();

  // The comparison covers the order too: each change of the login flag is followed by the user id,
  // which is null after the logout.
  expect(userPropertiesJournal.entries.map(({ name, value }) => `${name}=${value}`)).toEqual([
    'logged_in=1',
    `userId=${buyer.id}`,
    'logged_in=0',
    'userId=null',
  ]);
  expect(engagementJournal.entries).toContainEqual({ kind: 'logout' });
});

describe('a magic link', () => {
  test('signs its seller in and is then forgotten', async () => {
    const app = launchStore();
    const { token } = await createMagicLink(backend.origin, seller);
    // Puts the link into the store first, so that the empty token at the end shows that it was
    // removed.
    app.dispatch(app.actions.setMagicLink(token, true));

    // The second argument is called once the user is signed in. If that never happens, the promise
    // stays pending and the test times out.
    await new Promise<void>((signedIn) => app.dispatch(app.actions.loginWithMagicLink(token, signedIn)));

    expect(app.state().authReducer).toMatchObject({
      userState: 'Seller',
      authUserObject: { userId: seller.id, phone: '500000102' },
      magicLinkToken: '',
      isMagicLink: false,
    });
  });

  test('answered late replaces nobody who has signed in since', async () => {
    const app = launchStore();
    const { token } = await createMagicLink(backend.origin, seller);
    app.dispatch(app.actions.setMagicLink(token, true));
    await backend.fault({ path: 'login-v2', delayMs: 500 });

    const login = app.dispatch(app.actions.loginWithMagicLink(token));
    // Makes sure that the link's request is under way before the buyer signs in; its answer is
    // still held back at that point.
    await backend.arrived('login-v2');
    await app.signIn(backend.origin, buyer);
    await login;

    // The late answer is dropped without an alert, and the link is cleared although its seller was
    // not signed in.
    expect(app.alert.current()).toBeUndefined();
    expect(app.state().authReducer).toMatchObject({
      authUserObject: { userId: buyer.id },
      magicLinkToken: '',
    });
  });

  // The last column is the token left in the store: a refusal by the backend keeps the link, while
  // an answer without a user or a failed request clears it.
  test.each([
    ['that the backend does not know', undefined, 'You might not have an account', 'link'],
    ['refused with a reason', { body: { status: '422', response: 'Link expired' } }, 'Link expired', 'link'],
    ['answered without a user', { body: { status: '200' } }, 'Oops!', ''],
    ['whose request fails', { status: 500 }, 'Oops!', ''],
  ])('%s shows an alert and leaves the user alone', async (_, fault, message, magicLinkToken) => {
    const app = launchStore();
    await app.signIn(backend.origin, buyer);
    // The row is spread last, so its 500 wins over the 200. The first row sets no fault and gets
    // the backend's own answer to an unknown link.
    if (fault) await backend.fault({ path: 'login-v2', status: 200, ...fault });
    app.dispatch(app.actions.setMagicLink('link', true));

    await app.dispatch(app.actions.loginWithMagicLink('link'));

    expect(app.alert.current()).toMatchObject({ title: 'Error', message: expect.stringContaining(message) });
    expect(app.state().authReducer).toMatchObject({ userState: 'LoggedIn', magicLinkToken });
    // The stored id is checked as well, since a restart would otherwise bring up someone else.
    expect(await storage.get(AppConstants.kUserId)).toBe(buyer.id);
  });
});

// The status is accepted in either case, but a failed one outweighs a true flag. The text '0'
// counts as false, and so does a body that is not JSON.
test.each([
  [{ response: { status: 'SUCCESS', data: { has_unviewed_buyer_notification: true } } }, true],
  [{ response: { status: 'fail', data: { has_unviewed_buyer_notification: true } } }, false],
  [{ response: { status: 'success', data: { has_unviewed_buyer_notification: '0' } } }, false],
  ['<html>Maintenance</html>', false],
])('the unread check reads %j as %s', async (body, isUnread) => {
  const app = launchStore();
  // The buyer's flag starts as the opposite of what is expected and the seller's as true, so the
  // test passes only if the check writes both.
  const before = { buyer: !isUnread, seller: true, notificationUserType: 'BUYER' } as const;
  app.dispatch(app.actions.updateNotificationViewedState(before));
  await backend.fault({ path: 'user-notification-status', status: 200, body });

  await app.dispatch(app.actions.checkForNewNotifications());

  expect(app.buyer()).toMatchObject({
    has_unviewed_buyer_notification: isUnread,
    has_unviewed_seller_notification: false,
  });
});
