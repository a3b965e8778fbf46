/*
 * Checks where the app goes for each kind of link it may be handed: a list, a car, a framed web
 * page or another screen. A link comes in either with phone.start, as a cold start, or as a
 * message posted to a page that already runs. One table pairs link forms with the check of what
 * they open, and the first two journeys walk it once in each way. The later journeys treat what
 * surrounds a link, such as an open sheet, the way back, a failed start or the language page.
 */
import assert from 'node:assert/strict';
import { goBack, isOnTop, tapInDialog } from '../support/app.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards } from '../support/list.ts';
import type { Phone } from '../support/phone.ts';
import { asSeller } from '../support/seller.ts';

/**
 * There is no slash in front because the origin it is joined to already ends in one.
 */
const PRADO = 'uae/used-car/toyota/prado/2021/50001-10001';

/**
 * page.evaluate runs in the top frame, so the message comes from that window itself. The link is
 * unknown rather than a string so that 7 and null can be sent as well.
 */
const send = ({ page }: Phone, link: unknown) => page.evaluate((data) => postMessage(data), { link });

const framed = ({ page }: Phone, title: string) =>
  page.frameLocator('iframe').getByRole('heading', { name: title }).waitFor();

/**
 * The list of the link before may still stand when this begins, so the cards are read afresh on
 * each try until all of them match. The length check matters: with no cards the loop would assert
 * nothing and an empty list would pass.
 */
async function seeOnly(phone: Phone, name: RegExp) {
  await eventually(async () => {
    const texts = await cards(phone).allInnerTexts();
    assert.ok(texts.length > 0);
    for (const text of texts) assert.match(text, name);
  });
}

/**
 * The name is looked for last, because a list card could carry it too. Waiting for hidden also
 * succeeds when there is no card at all, as after a cold start. The default name serves the table,
 * which passes the phone alone.
 */
async function seeCar(phone: Phone, name = /Toyota Prado/) {
  await phone.backend.received('detailapi/view');
  await cards(phone).first().waitFor({ state: 'hidden' });
  await phone.see(name);
}

/**
 * The site passed to link ends in a slash. A check fails by rejecting, so whatever opens resolves
 * to is ignored.
 */
type Form = { link(site: string): string; opens(phone: Phone): Promise<unknown> };

/**
 * The entries run in the order written, and in the running app each begins on the screen its
 * predecessor left.
 */
const forms: Record<string, Form> = {
  'a make and a model': {
    link: (site) => `${site}en/dubai/used-cars/toyota/camry`,
    opens: (phone) => seeOnly(phone, /Toyota Camry/),
  },
  'a car': { link: (site) => `${site}${PRADO}/make-offer`, opens: seeCar },
  'an escaped search': {
    link: (site) => `${site}uae/used-cars/search---keyword=nissan___minyear=2020___maxyear=2020`,
    // Both lookaheads start from the same place, so a card needs both words but in either order.
    // The s flag lets the dots cross the line breaks in a card's text.
    opens: (phone) => seeOnly(phone, /(?=.*Nissan)(?=.*2020)/s),
  },
  'the sell page': {
    link: (site) => `${site}dubai/used-car/sell`,
    opens: (phone) => framed(phone, 'Sell your car without the hassle'),
  },
  'an Arabic price page': {
    // encodeURI escapes the Arabic letters and digits but keeps the slashes. The year is written
    // ٢٠٢١, while the cards must show 2021.
    link: (site) => encodeURI(`${site}ar/uae/حراج-السيارات/تويوتا/برادو/٢٠٢١-السعر`),
    opens: (phone) => seeOnly(phone, /(?=.*Prado)(?=.*2021)/s),
  },
  'a page without a screen': {
    link: (site) => `${site}ar/newsroom/`,
    opens: (phone) => framed(phone, 'المدونة'),
  },
  "the app's scheme": { link: () => 'rovendix://uae/used-cars/kia', opens: (phone) => seeOnly(phone, /Kia/) },
  'a dynamic link': {
    // Full escaping keeps the inner link in one piece as the value of link, with apn as a
    // parameter of its own.
    link: (site) => `https://links.rovendix.example/?link=${encodeURIComponent(site + PRADO)}&apn=x`,
    opens: (phone) => isOnTop(phone, { name: 'CarDetail', params: { source: 'Dynamic_Link' } }),
  },
  "the attribution service's scheme": {
    link: () => 'rovendix-adjust://ar/uae/used-cars/ford',
    opens: (phone) => seeOnly(phone, /Ford/),
  },
  'a sign-in link': {
    link: (site) => `${site}seller/login?token=abc&utm=1`,
    async opens(phone) {
      await tapInDialog(phone, 'OK');
      await phone.role('dialog').waitFor({ state: 'hidden' });
      await isOnTop(phone, { name: 'HomeScreen' });
      // The step back over the dialog's entry would end the next start.
      await phone.page.waitForFunction('history.state === null');
      assert.equal((await phone.backend.received('login-v2')).at(-1)?.query.magicLinkToken, 'abc');
    },
  },
  "the social network's scheme": {
    link: () => 'fb://site/uae/used-cars/honda?al_applink_data=x',
    opens: (phone) => seeOnly(phone, /Honda/),
  },
};

journey('every form of link opens what it names from a cold start, and leaves the address', async (phone) => {
  for (const { link, opens } of Object.values(forms)) {
    await phone.start({ link: link(phone.backend.origin) });
    await opens(phone);
    // Only the bare origin may remain once the link has been followed.
    assert.equal(phone.page.url(), phone.backend.origin);
  }
});

journey('every form of link opens what it names in the running app, one after the other', async (phone) => {
  await phone.start();
  // A posted message is not kept for listeners added later, so the first one waits until the
  // running app has made this request.
  await phone.backend.received('user-notification-status');
  for (const { link, opens } of Object.values(forms)) {
    await send(phone, link(phone.backend.origin));
    await opens(phone);
  }
});

journey('a link closes the sheet that would cover what it opens', async (phone) => {
  await phone.start({ link: 'rovendix://uae/used-cars/toyota' });
  await phone
    .role('button', /^(Vettora|Dealer|Autarko) Cars$/)
    .first()
    .tap();
  await phone.role('dialog').waitFor();
  await send(phone, `${phone.backend.origin}${PRADO}`);
  await phone.role('dialog').waitFor({ state: 'detached' });
  await isOnTop(phone, { name: 'CarDetail' });
});

journey("a seller's links lead to the Sell tab, and the sell page knows the seller", async (phone) => {
  const site = phone.backend.origin;
  await phone.start({ stored: await asSeller(phone), link: `${site}seller/offers?id=10002&utm_source=mail` });
  // Two steps back show what the link put beneath the offers: first the car with the id from the
  // link, 10002, then the seller's ads.
  await isOnTop(phone, { name: 'OffersComponentScreen' });
  await goBack(phone);
  await isOnTop(phone, { name: 'BaseSeller', params: { carId: '10002' } });
  await goBack(phone);
  await phone.see('Live ads');

  await send(phone, `${site}uae/used-car/sell`);
  await framed(phone, 'Welcome, Omar');
  await send(phone, `${site}seller/ads`);
  await isOnTop(phone, { name: 'SellerAdsList' });
});

journey("a link to the buyer's favourites finds them at a cold start", async (phone) => {
  await phone.start({
    stored: { userDefaultsFavouritesArray: '["10001"]' },
    link: `${phone.backend.origin}uae/used-cars?list=favorites`,
  });
  // A card of any other car would fail here, so the stored favourite has to narrow the list.
  await seeOnly(phone, /Toyota Prado/);
});

journey('nonsense, and a link from a framed page, do nothing', async (phone) => {
  const site = phone.backend.origin;
  await phone.start({ link: `${site}newsroom/` });
  await framed(phone, 'Newsroom');

  for (const link of [7, null, '', '%', 'javascript:alert(1)', site, `${site}get-rovendix-app`]) {
    await send(phone, link);
  }
  // The link itself is a good one; what differs is the sender. frames()[0] is the app and
  // frames()[1] the page inside it, whose heading has been awaited above.
  await phone.page.frames()[1]?.evaluate((link) => parent.postMessage({ link }), site + PRADO);
  // Nothing is expected to happen, so there is no event to wait for and a fixed pause gives a
  // wrong step time to show.
  await phone.page.waitForTimeout(500);
  await isOnTop(phone, { name: 'WebViewComponent', params: { uri: `${site}newsroom/` } });
});

journey("a link to the site's start page never shows the app inside itself", async (phone) => {
  const site = phone.backend.origin;
  await phone.start();
  await phone.backend.received('user-notification-status');
  for (const path of ['?utm_source=mail', 'seller/unknown', 'en/?utm_source=mail', 'phone']) {
    await send(phone, site + path);
    await framed(phone, 'Used cars');
    // Leaving the page each time keeps its heading from satisfying the wait for the next path.
    await phone.tap('Go back');
  }
});

journey('a link does not search with the instalments of the link before it', async (phone) => {
  const list = `${phone.backend.origin}uae/used-cars`;
  await phone.start({ link: `${list}/kia?minEMI=8&maxEMI=9` });
  // minEMI=8 reaches the query as monthly_price>8000. Seeing it proves that the first link's
  // bounds were in use before the second link arrives.
  await eventually(async () =>
    assert.match(JSON.stringify(await phone.backend.requests('queries')), /monthly_price>8000/),
  );
  await send(phone, `${list}/toyota/yaris?loanYears=5`);
  await seeOnly(phone, /Yaris/);
});

journey('a link that waited behind a failed start is followed once', async (phone) => {
  const site = phone.backend.origin;
  await phone.start({ offline: true, link: `${site}newsroom/` });
  await phone.page.waitForFunction('history.state');
  await phone.setOffline(false);
  await phone.tap('Retry');
  await framed(phone, 'Newsroom');
  await phone.tap('Go back');
  // One step back must reach the entry without state; a link followed twice would leave another
  // entry in between.
  await phone.page.waitForFunction('history.state === null');
  assert.equal(phone.page.url(), site);
});

journey("a link outlives the first start's restarts", { edition: 'ksa' }, async (phone) => {
  const link = `${phone.backend.origin}riyadh/used-cars/toyota`;
  await phone.start({ language: 'none', link });
  await phone.role('radio').first().tap();
  // The link is kept in storage while the language is chosen, and must be gone after it was
  // followed, or a later start could find it again.
  assert.equal(await phone.stored('LANGUAGE_SWITCH_DEEPLINK_URL'), link);
  await phone.role('button').last().tap();
  await seeOnly(phone, /تويوتا/);
  assert.equal(await phone.stored('LANGUAGE_SWITCH_DEEPLINK_URL'), null);
});

journey('a link that arrives on the language page is followed after it', async (phone) => {
  await phone.start({ language: 'none', link: `${phone.backend.origin}newsroom/` });
  await phone.tap('English', 'radio');
  // This link comes after the one given at the start, and it is the later one that must open.
  await send(phone, phone.backend.origin + PRADO);
  await phone.tap('Continue');
  await seeCar(phone);
});

journey(
  'the phone frame hands on links and Back',
  { viewport: { width: 1200, height: 900 } },
  async (phone) => {
    // On this wide viewport the app sits in a frame of its own, so its web pages are two frames
    // deep. Locators look things up only when used, so this one may be made before the start.
    const app = phone.page.frameLocator('iframe');
    await phone.start({ link: 'rovendix://newsroom/' });
    await app.frameLocator('iframe').getByRole('heading', { name: 'Newsroom' }).waitFor();
    assert.deepEqual(
      phone.page.frames().map((frame) => new URL(frame.url()).search),
      ['', '', ''],
    );

    await app.frameLocator('iframe').getByRole('link', { name: 'العربية' }).click();
    await app.frameLocator('iframe').getByRole('heading', { name: 'المدونة' }).waitFor();
    await phone.page.frames()[2]?.waitForLoadState();
    // The inner page's own navigation has to settle first. The step back must then remove that
    // page altogether, not return it to its English version.
    await phone.page.waitForTimeout(200);
    await phone.page.evaluate(() => history.back());
    await app.locator('iframe').waitFor({ state: 'detached' });

    await send(phone, 'rovendix://uae/used-cars/porsche');
    await app
      .getByRole('article')
      .first()
      .getByText(/Porsche/)
      .waitFor();
  },
);
