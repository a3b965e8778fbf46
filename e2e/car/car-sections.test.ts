/*
 * Goes through the parts of a car's page below its price: notes, details, accidents, features,
 * warranty, defects, calls, similar cars and the history report. A journey opens a demo car chosen
 * by kind, taps into a section and checks what opens, often along with the events or requests it
 * caused. Helpers that measure boxes or pictures keep trying until the layout has settled. Checks
 * that something is absent come after a wait for something else, because an empty page would
 * satisfy them at once.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { type DemoCarKind, demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, isOnTop, noteCalls } from '../support/app.ts';
import { boxOf } from '../support/boxes.ts';
import { eventually, journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import { returnToApp } from '../support/others.ts';
import { type Phone, SCREEN } from '../support/phone.ts';

const NARROW = { width: 320, height: 568 };

const open = (phone: Phone, kind: DemoCarKind) => openCar(phone, `carID=${demoCars.uae[kind]}`);
const selectedTab = (phone: Phone) => phone.page.getByRole('tab', { selected: true }).first();

/**
 * Events keep their order, so callers check the sequence of taps as well as their number.
 */
const sectionsTapped = async (phone: Phone) =>
  (await eventsNamed(phone, 'Car_Detail_Section_Clicked')).map(({ Section }) => Section);

/**
 * The natural width stays 0 for a picture that is still loading or broken, even when its element
 * is in place.
 */
const hasLoaded = (picture: Locator) =>
  eventually(async () =>
    assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0)),
  );

/**
 * The whole box must lie in the window, not just a part: in a window 320 wide, a box at x 10 may
 * be at most 310 wide.
 */
const isInside = (element: Locator, { width, height } = SCREEN) =>
  eventually(async () => {
    const box = await boxOf(element);
    assert.ok(box.x >= 0 && box.x + box.width <= width && box.y >= 0 && box.y + box.height <= height);
  });

journey('details, notes and accidents open their pages, and each tap is told', async (phone) => {
  await phone.start();
  await open(phone, 'withHistoryReport');

  // The `s` flag lets the dots run across line breaks in the button's name.
  await phone.tap(/^Seller's notes.*See more.*More$/s);
  await phone.role('heading', 'What makes this car special').waitFor();
  await hasLoaded(phone.role('img', 'Paint protection'));
  await phone.see(/According to the seller:\s+First owner: Yes\s+Under warranty: Yes/);
  await phone.tap('Go back');

  await phone.see(/^Until .* \(Not verified\)$/);
  await phone.tap(/^Car Details/);
  await phone.role('heading', 'Body and drive').waitFor();
  await phone.see('Altima');
  await phone.page.goBack();

  await phone.tap(/^Accident history/);
  await phone.see('This is what the seller has told us.');
  assert.equal(await phone.text('Accident details').count(), 0);
  // Has to come before the next car is opened, whose accident row would add a fourth tap.
  assert.deepEqual(await sectionsTapped(phone), ['Seller notes', 'Car details', 'Accident history']);

  await open(phone, 'withAccident');
  await phone.tap(/^Accident history.*One minor accident/);
  // `innerText` keeps line breaks, so this also checks that the note's two sentences stay on
  // separate lines.
  assert.equal(await phone.text(/^Scraped/).innerText(), 'Scraped in a car park.\nOne door was repainted.');
});

journey('sections that could not be loaded come when the buyer returns', async (phone) => {
  await phone.start();
  const parts = {
    'detailapi/inspection-v1': 'Inspection Report',
    'detailapi/similar/': 'Other Similar Cars',
  };
  for (const path of Object.keys(parts)) await phone.backend.fault({ path, status: 500, times: 1 });
  await open(phone, 'inspected');
  // Both requests must have been made and answered before the titles are counted; otherwise zero
  // might only mean "not yet".
  for (const path of Object.keys(parts)) await phone.backend.received(path);
  await phone.backend.settled();
  for (const title of Object.values(parts)) assert.equal(await phone.text(title).count(), 0);

  // Each fault was good for one request, so the ones made on return succeed.
  await returnToApp(phone);
  for (const title of Object.values(parts)) await phone.see(title);
});

journey('the features can be searched by synonym, and keep their counts', async (phone) => {
  await phone.start();
  await open(phone, 'inspected');
  await phone.tap(/^Features/);
  // The tab's text, number included, is kept to be compared during the search.
  const comfort = await phone.role('tab', /^Comfort/).innerText();

  // Each result takes the page back to its top.
  await phone.role('tab', /^Driving/).tap();
  await eventually(async () => assert.ok((await boxOf(phone.role('heading', 'Driving'))).y < 600));
  await phone.tap('Search');
  // The capitals and the other word for a sunroof are both deliberate: the search must ignore case
  // and know synonyms.
  await phone.page.keyboard.type('MOONroof', { delay: 50 });
  // One tab is left, and its text is unchanged: its number still counts all the features of the
  // group, not just the results.
  await eventually(async () => assert.deepEqual(await phone.role('tab', /\d/).allInnerTexts(), [comfort]));
  await hasLoaded(phone.role('img', /^Sunroof/));
  assert.equal(await phone.role('img', /^Leather seats/).count(), 0);

  // One more letter turns the word into "MOONroofs", which matches nothing; the message must quote
  // it as typed.
  await phone.page.keyboard.type('s');
  await phone.see(/^Sorry, we couldn’t find anything for\s+"MOONroofs"$/);
  await phone.tap('Clear the text');
  await phone.role('tab', /^Driving/).waitFor();
  // Searching and switching tabs send no section events of their own.
  assert.deepEqual(await sectionsTapped(phone), ['Features']);
});

for (const [language, features, first, third, last] of [
  ['en', 'Features', 'Comfort', 'Technology', 'Driving'],
  ['ar', 'المزايا', 'الراحة', 'التقنية', 'القيادة'],
] as const) {
  journey(`the features' tabs and their page follow each other (${language})`, async (phone) => {
    await phone.start({ language });
    await open(phone, 'inspected');
    await phone.tap(new RegExp(`^${features}`));
    // Only the beginning is matched, because a tab's name goes on after the title.
    const tab = (name: string) => phone.role('tab', new RegExp(`^${name}`));
    const isSelected = (name: string) =>
      eventually(async () => assert.ok((await selectedTab(phone).innerText()).startsWith(name)));
    await isInside(tab(first));

    await tab(third).tap();
    await eventually(async () => assert.ok((await boxOf(phone.role('heading', third))).y < 200));
    await isSelected(third);

    // The wheel scrolls whatever lies under the pointer, so it is placed over the page first.
    await phone.page.mouse.move(195, 500);
    // A turn of the wheel is lost while the tap's own scrolling runs out.
    await eventually(async () => {
      // The distance is measured anew on each try: a heading at 980 gives a turn of 800 and ends
      // at 180. Once it is there the next turn is about 0, so repeating does no harm.
      await phone.page.mouse.wheel(0, (await boxOf(phone.role('heading', last))).y - 180);
      assert.ok((await selectedTab(phone).innerText()).startsWith(last));
    });
    // The strip of tabs has to move along as well, or the selected tab could lie outside the
    // window.
    await isInside(tab(last));

    await phone.page.mouse.wheel(0, -5000);
    await isSelected(first);
    await isInside(tab(first));
  });
}

journey('the free warranty opens its page, the service contract a sheet', async (phone) => {
  await phone.start();
  await open(phone, 'inMiles');

  await phone.tap('More information: Service contract');
  await phone.role('dialog', 'Service Contract').getByRole('button', { name: 'Close' }).tap();
  // The sheet must be gone before the next tap, which it could otherwise cover.
  await phone.role('dialog').waitFor({ state: 'hidden' });

  await phone.tap('More information: Warranty');
  await phone.role('heading', 'Free Warranty').waitFor();
  await phone.page.frameLocator('iframe').getByText('A year’s warranty, on us').waitFor();
});

journey(
  'without its features and its report, the page stands, and they can be asked for again',
  async (phone) => {
    await phone.backend.fault({ path: 'detailapi/features', status: 500, times: 1 });
    // The delay leaves time to see the report's title while its request is pending; when the
    // request fails, the title must go. With no `times`, it goes on failing, unlike the features,
    // which fail once.
    await phone.backend.fault({ path: 'detailapi/inspection', status: 500, delayMs: 1500 });
    await phone.start();
    await open(phone, 'inspected');

    await phone.see('Inspection Report');
    await phone.see('Other Similar Cars');
    await phone.seeNo('Inspection Report');
    // Asks for the features again, and this time the request gets through.
    await phone.tap('Try again');
    await phone.tap(/^Features/);
    await phone.see(/^Comfort/);
  },
);

for (const [language, body, more, close] of [
  ['en', /^Car body/, 'More information: Doors', 'Close'],
  ['ar', /^هيكل السيارة/, 'معلومات أكثر: الأبواب', 'إغلاق'],
] as const) {
  journey(
    `a failed point explains itself inside a narrow window (${language})`,
    { viewport: NARROW },
    async (phone) => {
      await phone.start({ language });
      await open(phone, 'withAccident');
      await phone.tap(body);
      // Centred before it is measured, so that the tap needn't scroll the page and the box in
      // `trigger` still holds afterwards.
      await phone.role('button', more).evaluate((element) => element.scrollIntoView({ block: 'center' }));
      const trigger = await boxOf(phone.role('button', more));

      await phone.tap(more);
      await isInside(phone.role('tooltip'), NARROW);
      const bubble = await boxOf(phone.role('tooltip'));
      // The bubble must reach past its button on both sides: for a button from 140 to 164, one
      // from 20 to 300 passes.
      assert.ok(bubble.x < trigger.x && trigger.x + trigger.width < bubble.x + bubble.width);

      // Tapped near its corner, as the default point, the centre, might lie under the bubble.
      await phone.role('button', close).tap({ position: { x: 2, y: 2 } });
      await phone.role('tooltip').waitFor({ state: 'hidden' });
    },
  );
}

journey('an area’s scratches open in the photo browser', async (phone) => {
  await phone.start();
  const car = await open(phone, 'withAccident');
  await phone.role('button', /^Scratches & Defects ?\+9$/).waitFor();

  await phone.tap('Doors');
  // Only the two pictures of the doors may be handed over, not those of the car's other areas, and
  // in this order.
  const urls = [1, 2].map(
    (number) => `${phone.backend.origin}cars/${car.carID}/scratches/doors/${number}?w=750&h=500`,
  );
  await isOnTop(phone, { name: 'PhotoBrowser', params: { media: urls.map((url) => ({ url })), index: 0 } });
  await hasLoaded(phone.page.locator(`img[src="${urls[0]}"]`));

  await phone.page.goBack();
  // Tapping the section's title folds it up, which hides the areas inside.
  await phone.tap(/^Scratches & Defects/);
  await phone.role('button', 'Doors').waitFor({ state: 'hidden' });
});

for (const [kind, button] of [
  ['sellerManaged', 'Contact Seller'],
  ['dealerWithoutFeatures', 'Call the Dealer'],
] as const) {
  journey(`"${button}" dials the seller and counts the call`, async (phone) => {
    await phone.start();
    const car = await open(phone, kind);
    // Must be in place before the tap, or the call would go unnoticed.
    const dialled = await noteCalls(phone);

    await phone.tap(button);
    const [call] = await phone.backend.received('site/call-now');
    assert.partialDeepStrictEqual(call?.body, { carId: car.carID });
    // The calls are joined by commas and the pattern is bound at both ends, so a second call would
    // fail it.
    await eventually(async () => assert.match((await dialled()).join(), /^tel:\+9715000\d{5}$/));
  });
}

journey('beside a partner’s car, sellers and dealers each have their invitation', async (phone) => {
  await phone.start();
  await open(phone, 'partner');
  const shownPage = () => phone.page.locator('iframe').getAttribute('src');

  await phone.tap('Get an ad package, powered by');
  assert.match((await shownPage()) ?? '', /\/dealers\/request\?/);
  await phone.page.goBack();
  await phone.tap('Let Rovendix take over');
  // The lookahead refuses an address with `auth_token` anywhere after the question mark.
  await eventually(async () => assert.match((await shownPage()) ?? '', /\/used-car\/sell\?(?!.*auth_token)/));
});

journey('a similar car’s heart is that of the favourites', async (phone) => {
  await phone.start();
  await open(phone, 'dealer');
  const strip = phone.role('group', 'Other Nissan Patrols');
  const photo = strip.locator('img[src*="/cars/"]').first();
  // Takes the car's number from its photo's address. The page shows that number plus 40,000, so
  // 10001 appears as #50001; without a match it would look for "#NaN" and fail.
  const id = /\/cars\/(\d+)\//.exec((await photo.getAttribute('src')) ?? '')?.[1];

  await strip.getByRole('button', { name: 'My Favourites' }).first().tap();
  await photo.tap();
  await phone.see(`#${Number(id) + 40_000}`);
  // Hearts inside groups and lists belong to other cars, so they are left out and only the opened
  // car's own heart counts.
  await phone.page
    .getByRole('button', { pressed: true, name: 'My Favourites' })
    .and(phone.page.locator(':not([role="group"] *, [role="list"] *)'))
    .waitFor();
});

journey(
  'the history report shows its two pages, and only then is its reader fetched',
  { edition: 'ksa' },
  async (phone) => {
    // The listener is set before the start, so a reader fetched too early is caught as well.
    const scripts: string[] = [];
    phone.page
      .context()
      .on('request', (request) => request.url().includes('/pdf-') && scripts.push(request.url()));
    await phone.backend.fault({ path: 'history-reports', status: 500, times: 1 });
    await phone.start();
    await openCar(phone, `carID=${demoCars.ksa.withHistoryReport}`);
    await phone.see('View Mojaz Report');
    // Checked once the button is there but before it is tapped, which is the moment the fetch
    // becomes allowed.
    assert.equal(scripts.length, 0);

    await phone.tap('View Mojaz Report');
    await phone.tap('Try again');
    const pages = phone.role('img', /^Mojaz Report \d$/);
    await eventually(async () => assert.equal(await pages.count(), 2));
    // Reads one pixel near the top left corner of the last page. An untouched canvas gives 0 and
    // white paper 255, so a red value between them shows that the page was really drawn; no data
    // at all falls back to 255 and fails.
    const [red = 255] = await pages
      .last()
      .evaluate((page: HTMLCanvasElement) => [
        ...(page.getContext('2d')?.getImageData(2, 2, 1, 1).data ?? []),
      ]);
    assert.ok(red > 0 && red < 100, 'The page begins with its dark band');
    // The reader's worker must come from the app's own origin.
    assert.ok(scripts.some((url) => url.startsWith(phone.backend.origin) && url.includes('worker')));
    assert.equal((await eventsNamed(phone, 'Mojaz_Report_Clicked')).length, 1);

    await phone.page.goBack();
    await phone.role('dialog').waitFor({ state: 'hidden' });
    await isOnTop(phone, { name: 'CarDetail' });
  },
);
