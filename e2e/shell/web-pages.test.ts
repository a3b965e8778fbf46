/*
 * Shows web pages in a frame inside the app and checks what they can do there: sign in, take
 * payment, report events, close themselves. A page talks to the app by posting a message, such as
 * JSON text with an event_name, to the window around its frame, and what the app does with it
 * depends on the host the page comes from. The counter successes lives in the app's window:
 * openOverTwoScreens sets it to 0, and the journeys read it to see whether the opener was told of
 * a success.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { eventsNamed, isOnTop, seeTitle } from '../support/app.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { DECLINED_CARD, fill, frameOf, pageOf, press, seePage, TEST_CARD } from '../support/web-page.ts';

/**
 * It is appended to the backend's origin, which ends in a slash, so it starts without one.
 */
const CHECKOUT = 'uae/used-car/toyota/prado/2021/50001-10001/checkout?show_call_button=false';
const OUTSIDE = 'https://outside.example/';

/**
 * Retries until exactly one event of this name is there, then returns its parameters; a second
 * event makes it fail as well.
 */
const eventOf = (phone: Phone, name: string) =>
  eventually(async () => {
    const events = await eventsNamed(phone, name);
    assert.equal(events.length, 1);
    return events[0];
  });

/** Opens the web-page screen over two others, and counts the calls of its `onSuccess`. */
async function openOverTwoScreens(phone: Phone, params: object) {
  await phone.openRoute('MoreInitial');
  await seeTitle(phone, 'Guest');
  await phone.openRoute('UserProfile');
  // Sent as text because onSuccess is a function that has to be made in the page and cannot be
  // passed in from the test. The counter is a global of that page and starts again at 0 with each
  // opening.
  await phone.page.evaluate(`successes = 0; standIns.navigation.navigate('WebViewComponent', {
    ...${JSON.stringify(params)}, onSuccess: () => successes++ })`);
}

const successes = ({ page }: Phone) => page.evaluate('successes');

async function serveOutsideSite({ page }: Phone) {
  await page.route(`${OUTSIDE}**`, (request) =>
    request.fulfill({
      contentType: 'text/html',
      body: `<h1>Page ${new URL(request.request().url()).pathname}</h1><a href="/next${Date.now()}">On</a>`,
    }),
  );
}

for (const [edition, language, words] of [
  ['uae', 'en', ['Mobile number', 'Get started', 'One-time code', 'Confirm', 'Welcome, Omar', 'Go back']],
  ['ksa', 'ar', ['رقم الجوال', 'ابدأ الآن', 'رمز التحقق', 'تأكيد', 'أهلًا Fahad', 'رجوع']],
] as const) {
  const [number, start, codeLabel, confirm, welcome, goBack] = words;

  journey(`the seller page signs the user in when it is left (${language})`, { edition }, async (phone) => {
    const { seller } = demoAccounts[edition];
    await phone.start({ language, link: 'rovendix://used-car/sell' });
    // Drops the three digits of the country code and puts a 0 in front, as in 971501234567 to
    // 0501234567. The next journey enters the number without the 0.
    await fill(phone, { [number]: `0${seller.phone.slice(3)}` });
    await press(phone, start);
    assert.equal((await eventOf(phone, 'Sell_Phone_Submitted'))?.country, edition.toUpperCase());

    const { code } = await phone.backend.control<{ code: string }>(`code?phone=${seller.phone}`);
    await fill(phone, { [codeLabel]: code });
    await press(phone, confirm);
    await seePage(phone, welcome);
    assert.equal(await phone.stored('userId'), null);

    await phone.tap(goBack);
    await eventually(async () => assert.equal(await phone.stored('userId'), seller.id));
  });
}

journey(
  "a sign-in on the Sell tab's page outlasts replies that fail, and leads back to the ads",
  async (phone) => {
    const { seller } = demoAccounts.uae;
    await phone.start();
    await phone.tap('Sell', 'tab');
    await fill(phone, { 'Mobile number': seller.phone.slice(3) });
    await press(phone, 'Get started');
    await eventOf(phone, 'Sell_Phone_Submitted');
    await fill(phone, { 'One-time code': await phone.backend.codeFor(seller.phone) });
    await press(phone, 'Confirm');
    await seePage(phone, 'Welcome, Omar');

    // Each failure is followed by the question whether the session is over.
    await phone.backend.fault({ path: 'get-user-detail', status: 500, times: 4 });
    await phone.tap('Home', 'tab');
    await phone.backend.received('get-user-detail', 2);
    await phone.tap('Buy', 'tab');
    await phone.backend.received('get-user-detail', 4);
    await phone.tap('Sell', 'tab');
    await phone.see('Live ads');
    assert.equal(await phone.stored('userId'), seller.id);
  },
);

journey("the seller page's banner opens the dealer form, whose button goes back", async (phone) => {
  await phone.start({ link: 'rovendix://uae/used-car/sell' });
  // The page has to know that it runs inside the app before the banner is clicked, because the
  // click must open a screen of the app.
  await pageOf(phone).locator('html.is-in-app').waitFor();
  await pageOf(phone).getByText('Are you a dealer?').click();
  await seeTitle(phone, 'Rovendix for dealers');
  await fill(phone, { Dealership: '<b>Oasis</b>', 'Full name': 'Sara Ali', 'Mobile number': '501234567' });
  await press(phone, 'Send request');
  // The name has to come back as typed, tags included; put in as markup, the tags would vanish
  // from the text and not be found.
  await pageOf(phone).getByText('We have the request of <b>Oasis</b>.').waitFor();
  await press(phone, 'Back to the app');
  await seeTitle(phone, 'Home');
});

journey(
  "a page reaches the app through an iPhone's own bridge where the web view gives none",
  async (phone) => {
    // Runs before the page's scripts, so they find the bridge. The page is opened directly,
    // without the app around it, and heard collects what it would have told the app.
    await phone.page.addInitScript(`heard = [];
    webkit = { messageHandlers: { ReactNativeWebView: { postMessage: (text) => heard.push(text) } } }`);
    await phone.page.goto(`${phone.backend.origin}uae/used-car/sell`);
    await phone.page.getByText('Are you a dealer?').click();
    assert.deepEqual(await phone.page.evaluate('heard.map(JSON.parse)'), [
      { event_name: 'drevona-banner-click' },
    ]);
  },
);

journey('the wallet pays a deposit, and the opener hears of it when the page is left', async (phone) => {
  await phone.start();
  await openOverTwoScreens(phone, { uri: phone.backend.origin + CHECKOUT, type: 'offer_reserve_car' });
  await fill(phone, { 'Full name': 'Sara Ali', Email: 'Sara@a.example', 'Mobile number': '501234567' });

  // The answer is true only from the second request on: the first press makes 1 request and is
  // refused, the next makes 2 and is paid.
  await phone.page.evaluate('standIns.wallet.answer = () => standIns.wallet.requests.length > 1');
  await press(phone, 'Pay with your wallet');
  await phone.page.waitForFunction('standIns.wallet.requests.length === 1');
  await press(phone, 'Pay with your wallet');
  await seePage(phone, 'The car is reserved for you');

  // The address is typed with a capital letter but hashed in lower case. The backend_id is the
  // number at the end of 50001-10001 in the checkout path.
  const hash = createHash('sha256').update('sara@a.example').digest('hex');
  assert.partialDeepStrictEqual(await eventOf(phone, 'Reserve_Car_Success'), {
    email: hash,
    backend_id: 10_001,
  });
  assert.equal(await successes(phone), 0);
  await phone.tap('Go back');
  // The app's own button passes over My Profile and lands on Guest, while the browser's Back in
  // the next journey leaves by one screen.
  await seeTitle(phone, 'Guest');
  assert.equal(await successes(phone), 1);
});

journey("the browser's Back leaves a paid checkout by one screen, and goes on working", async (phone) => {
  await phone.start();
  await openOverTwoScreens(phone, { uri: phone.backend.origin + CHECKOUT, type: 'offer_reserve_car' });
  await fill(phone, { 'Full name': 'Sara Ali', Email: 'sara@a.example', 'Mobile number': '501234567' });
  await fill(phone, { 'Card number': DECLINED_CARD });
  await press(phone, /^Pay a deposit/);
  await pageOf(phone).getByText('The payment was declined').waitFor();
  await fill(phone, { 'Card number': TEST_CARD });
  await press(phone, /^Pay a deposit/);
  await seePage(phone, 'The car is reserved for you');

  for (const title of ['My Profile', 'Guest', 'Home']) {
    // Gives the app time to finish its own step in history, during which another press would be
    // lost.
    await phone.page.waitForTimeout(200);
    await phone.page.evaluate(() => history.back());
    await seeTitle(phone, title);
  }
  assert.equal(await successes(phone), 1);
  await eventually(async () => assert.equal(await phone.page.evaluate(() => history.state), null));
});

journey('an address with "null" closes the page, with success only where it says so', async (phone) => {
  await phone.start();
  for (const [path, count] of [
    ['null', 0],
    ['null?checkout=success', 1],
  ] as const) {
    await openOverTwoScreens(phone, { uri: `${phone.backend.origin}newsroom/` });
    await seePage(phone, 'Newsroom');
    await frameOf(phone).evaluate(`location.href = '/${path}'`);
    await seeTitle(phone, 'My Profile');
    // A second close could follow shortly after the first, so the title is read again: Guest here
    // would mean that the page had stepped back twice.
    await phone.page.waitForTimeout(300);
    assert.equal(await successes(phone), count);
    await seeTitle(phone, 'My Profile');
  }
});

journey('a link may hold the word "null", and its page can be asked again when it fails', async (phone) => {
  await phone.backend.fault({ path: 'newsroom', status: 503, delayMs: 1500, times: 1 });
  // Here the word stands in the query and is not the path, as it is in the journey above, so the
  // page loads.
  await phone.start({ link: `${phone.backend.origin}newsroom/?utm_source=null` });
  await phone.role('progressbar').waitFor();
  await phone.see('Something went wrong. Please try again');
  await phone.tap('Try again');
  await seePage(phone, 'Newsroom');
  await phone.role('progressbar').waitFor({ state: 'detached' });
});

journey('a covered page that closes itself leaves the screen above it alone', async (phone) => {
  await phone.start();
  await openOverTwoScreens(phone, { uri: `${phone.backend.origin}newsroom/` });
  await seePage(phone, 'Newsroom');
  await phone.openRoute('PhotoBrowser');
  await frameOf(phone).evaluate(`location.href = '/null'`);
  // The web page is taken out from under PhotoBrowser, so the next Go back passes straight to My
  // Profile.
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
  await phone.tap('Go back');
  await seeTitle(phone, 'My Profile');
});

journey('a covered page that goes on stays where it is when what covers it closes', async (phone) => {
  await phone.start();
  await openOverTwoScreens(phone, { uri: `${phone.backend.origin}newsroom/` });
  await seePage(phone, 'Newsroom');
  for (const name of ['DealTypeDetail', 'PhotoBrowser'] as const) await phone.openRoute(name);
  // Guest is 1, My Profile 2, the web page 3, DealTypeDetail 4 and PhotoBrowser 5.
  await phone.page.waitForFunction('history.state?.depth === 5');
  // The frame's own move adds to the history that it shares with the app while the page is
  // covered. It must neither use up a later Back nor be undone by one.
  await frameOf(phone).evaluate(`location.href = '/ar/newsroom/'`);
  await pageOf(phone).getByText('المدونة').first().waitFor({ state: 'attached' });
  await phone.page.waitForTimeout(200);

  await phone.tap('Go back');
  await isOnTop(phone, { name: 'DealTypeDetail' });
  for (const name of ['WebViewComponent', 'UserProfile']) {
    await phone.page.waitForTimeout(200);
    if (name === 'UserProfile') await seePage(phone, 'المدونة');
    await phone.page.evaluate(() => history.back());
    await isOnTop(phone, { name });
  }
});

journey(
  'an outside page gets no token, and can neither sign in, nor pay, nor move the app',
  async (phone) => {
    const site = phone.backend.origin;
    const { token } = await phone.backend.control<{ token: string }>('sessions', demoAccounts.uae.buyer);
    await serveOutsideSite(phone);
    await phone.start();
    await openOverTwoScreens(phone, {
      uri: OUTSIDE,
      authToken: token,
      title: 'A title',
      headerTranslate: false,
    });
    await seeTitle(phone, 'A title');
    await seePage(phone, 'Page /');
    // The token handed to the screen is left out of an outside address; the platform and version
    // are still added.
    assert.equal(frameOf(phone).url(), `${OUTSIDE}?platform=ANDROID&app_version=1.0.0`);

    // The closing address goes first and a plain event last. Messages keep their order, so once
    // the event has arrived the three before it have been delivered too, and the checks at the end
    // do not run ahead of them.
    const messages = [
      { url: `${site}null?checkout=success` },
      JSON.stringify({ event_name: 'login_from_web', auth_token: token }),
      JSON.stringify({ event_name: 'gpay_button_pressed' }),
      JSON.stringify({ event_name: 'Sell_Phone_Submitted' }),
    ];
    await frameOf(phone).evaluate((all) => all.map((message) => parent.postMessage(message, '*')), messages);
    await eventOf(phone, 'Sell_Phone_Submitted');
    // The browser does not let the frame move the window around it, and the assignment throws.
    await assert.rejects(frameOf(phone).evaluate(`top.location = '${OUTSIDE}'`));

    await pageOf(phone).getByRole('link').click();
    await seePage(phone, 'Page /next');
    // The link has moved the frame one page on, but Go back leaves the whole screen instead of
    // returning to the first page.
    await phone.tap('Go back');
    await seeTitle(phone, 'My Profile');
    // A press during the app's own step back would be lost.
    await phone.page.waitForFunction('history.state.depth === 2');
    await phone.page.evaluate(() => history.back());
    await seeTitle(phone, 'Guest');

    assert.deepEqual(await phone.backend.requests('get-user-detail'), []);
    assert.deepEqual(await phone.page.evaluate('[successes, standIns.wallet.requests]'), [0, []]);
  },
);

/** The build's setting, which the start page brings. */
const nameHosts = ({ page }: Phone, SITE_HOSTS: string) =>
  page.addInitScript((hosts) => {
    let settings: object;
    // The start page assigns buildSettings itself and would overwrite a plain value. The setter
    // catches that assignment, keeps the other settings and puts the given hosts on top.
    Object.defineProperty(window, 'buildSettings', {
      get: () => settings,
      set: (given) => {
        settings = { ...given, SITE_HOSTS: hosts };
      },
    });
  }, SITE_HOSTS);

for (const [host, isOurs] of [
  ['www.rovendix.example', true],
  ['www.outside.example', false],
] as const) {
  const outcome = isOurs ? 'signs in and is paid' : 'can do neither';

  journey(`where the site sends its seller to ${host}, that page ${outcome}`, async (phone) => {
    const { seller } = demoAccounts.uae;
    const { token } = await phone.backend.control<{ token: string }>('sessions', seller);
    await nameHosts(phone, 'rovendix.example,www.rovendix.example');
    // The seller page moves on to the other host by itself, so what counts is the address where
    // the frame ends up, not the one the app opened.
    await phone.page.route('**/uae/used-car/sell?**', (request) =>
      request.fulfill({
        contentType: 'text/html',
        body: `<script>location.replace('https://${host}/sell')</script>`,
      }),
    );
    // The page writes the googlePaySignature of the app's reply into its body, which is how the
    // test sees that a payment was answered.
    await phone.page.route(`https://${host}/**`, (request) =>
      request.fulfill({
        contentType: 'text/html',
        body: '<h1>Sell</h1><script>onmessage = ({ data }) => document.body.append(data.googlePaySignature)</script>',
      }),
    );
    await phone.start();
    await phone.tap('Sell', 'tab');
    await seePage(phone, 'Sell');
    assert.equal(new URL(frameOf(phone).url()).host, host);

    const events = [
      { event_name: 'gpay_button_pressed' },
      { event_name: 'login_from_web', auth_token: token },
      { event_name: 'Sell_Phone_Submitted' },
    ];
    await frameOf(phone).evaluate(
      (all) => all.map((event) => parent.postMessage(JSON.stringify(event), '*')),
      events,
    );
    await eventOf(phone, 'Sell_Phone_Submitted');
    if (isOurs) await pageOf(phone).getByText('stand-in:').waitFor();
    await phone.tap('Home', 'tab');

    if (isOurs) return eventually(async () => assert.equal(await phone.stored('userId'), seller.id));
    // Nothing is to happen for this host, so the backend is left to settle before the lists are
    // expected to be empty.
    await phone.backend.settled();
    assert.deepEqual(await phone.backend.requests('get-user-detail'), []);
    assert.deepEqual(await phone.page.evaluate('standIns.wallet.requests'), []);
  });
}

journey('an open page that is handed a new address takes all its parameters anew', async (phone) => {
  const site = phone.backend.origin;
  await phone.start();
  await phone.openRoute('WebViewComponent', {
    uri: `${site}newsroom/`,
    forceNoParams: true,
    headerRight: true,
  });
  await seePage(phone, 'Newsroom');
  await phone.role('button', 'Call helpline').waitFor();

  await phone.openRoute('WebViewComponent', {
    uri: `${site}carvaluator?`,
    title: 'sell_car',
    authToken: 'T',
  });
  await seeTitle(phone, 'Sell your used car');
  await seePage(phone, 'What is your car worth?');
  // The given address already has a question mark, so the first parameter is joined with an
  // ampersand; the outside address above has none and gets one. That parameters are added at all
  // shows that the earlier forceNoParams no longer holds.
  assert.equal(frameOf(phone).url(), `${site}carvaluator?&auth_token=T&platform=ANDROID&app_version=1.0.0`);
  await phone.seeNo('Call helpline');

  // An address that is script and not a page gets no frame at all.
  await phone.openRoute('WebViewComponent', { uri: 'javascript:parent.successes=1' });
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
});
