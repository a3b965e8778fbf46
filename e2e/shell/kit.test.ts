/*
 * Tries the app's building blocks one by one in a gallery, a web build of its own that replaces
 * the app's pages. `open` starts it and goes to a section, `specimen` finds a block by the name of
 * its group, and `told` waits for the status text in which the gallery reports what the block's
 * owner was told. Many of those reports are running counts, so the steps of a journey depend on
 * each other, and a callback that fires twice shows up as a wrong number.
 */
import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';
import type { Locator } from 'playwright-core';
import { buildGallery } from '../../tools/gallery.ts';
import { eventsNamed } from '../support/app.ts';
import { boxOf, centreOf } from '../support/boxes.ts';
import { eventually, journey } from '../support/journey.ts';
import { type Phone, SCREEN } from '../support/phone.ts';

/**
 * Built once, when the module loads, and shared by the journeys as their web root.
 */
const gallery = { webRoot: buildGallery() };

async function open(phone: Phone, section: string, language: 'en' | 'ar' = 'en') {
  await phone.start({ language });
  await phone.tap(section);
}

const specimen = (phone: Phone, name: string) => phone.role('group', name);

/** Waits until a specimen's owner has been told this. */
const told = (group: Locator, report: string) =>
  eventually(async () => assert.equal(await group.getByRole('status').textContent(), report));

const gone = (locator: Locator) => locator.waitFor({ state: 'detached' });
/**
 * Waits for the focus to arrive instead of checking at once, since it may move a moment after the
 * action.
 */
const hasFocus = (locator: Locator) => locator.and(locator.page().locator(':focus')).waitFor();
const styleOf = (locator: Locator, name: string) =>
  locator.evaluate((element, property) => getComputedStyle(element).getPropertyValue(property), name);

async function swipe(phone: Phone, locator: Locator, dx: number, dy = 0) {
  const from = await centreOf(locator);
  await phone.swipe(from, { x: from.x + dx, y: from.y + dy });
}

async function dragWithMouse({ page: { mouse } }: Phone, locator: Locator, dx: number, dy = 0) {
  const { x, y } = await centreOf(locator);
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + dx, y + dy, { steps: 12 });
  await mouse.up();
}

/** Opens a sheet and waits until it stands. */
async function raise(phone: Phone, opener: string) {
  await phone.tap(opener);
  await phone.role('dialog').waitFor();
  await pause(400);
}

journey('a button counts a run of quick presses once, and none while it is busy', gallery, async (phone) => {
  // The clock must be in place before the page loads, so that the app's timers run on it. Once it
  // is paused below, time moves just by what `runFor` gives it.
  await phone.page.clock.install();
  await open(phone, 'Buttons');
  await phone.page.clock.pauseAt(Date.now() + 60_000);
  const buttons = specimen(phone, 'QZButton');
  const { x, y } = await centreOf(phone.role('button', 'Book a test drive'));

  // Four presses at 0, 200, 400 and 600 ms count as one, although the last comes long after the
  // first: each press renews the waiting time. After 300 ms of quiet the next tap counts again.
  for (const wait of [200, 200, 200, 300]) {
    await phone.page.mouse.click(x, y);
    await phone.page.clock.runFor(wait);
  }
  await told(buttons, '1 pressed');
  await phone.page.touchscreen.tap(x, y);
  await told(buttons, '2 pressed');

  // Forced, because Playwright would otherwise wait for a disabled button to become enabled. These
  // two presses add nothing; the two by keyboard bring the count from 2 to 4.
  await phone.role('button', 'Sending').click({ force: true });
  await phone.role('button', 'Not yet').click({ force: true });
  await phone.role('button', 'Make offer').press('Enter');
  await phone.role('button', 'Filters, 3').press('Space');
  await told(buttons, '4 pressed');
});

for (const [language, forward, forwardKey] of [
  ['en', 1, 'ArrowRight'],
  ['ar', -1, 'ArrowLeft'],
] as const) {
  // The thumbs travel 282 points: 77.5 % of the screen, less a thumb.
  journey(`sliders follow finger, mouse and keys in ${language}`, gallery, async (phone) => {
    await open(phone, 'Sliders', language);
    const price = specimen(phone, 'Slider: price');
    const [lower, upper] = [price.getByRole('slider').first(), price.getByRole('slider').last()];

    // 94 of 282 points is a third of the way, so the lower thumb goes from 0 to 100000 of 300000.
    await swipe(phone, lower, forward * 94);
    await told(price, '100000 to 300000, 1 moves');
    // 47 points back is a sixth, from 300000 to 250000. The 60 points downwards change nothing
    // once the thumb is held.
    await dragWithMouse(phone, upper, forward * -47, 60);
    await told(price, '100000 to 250000, 2 moves');
    // One arrow key is a step of 10000, and End takes the upper thumb back to 300000. Each key
    // counts as a move, which makes 4.
    await lower.press(forwardKey);
    await upper.press('End');
    await told(price, '110000 to 300000, 4 moves');
    const { x, y } = await centreOf(lower);
    // A tap on the track moves the nearer thumb there: 47 points before 110000 is 50000 less, so
    // 60000.
    await phone.page.touchscreen.tap(x - forward * 47, y);
    await told(price, '60000 to 300000, 5 moves');

    const mileage = specimen(phone, 'Slider: mileage, without overlap');
    // The thumbs may not meet here, so the lower one is stopped at 110000, short of the upper one
    // at 120000.
    await swipe(phone, mileage.getByRole('slider').first(), forward * 180);
    await told(mileage, '110000 to 120000, 1 moves');

    const year = specimen(phone, 'Slider: year');
    await swipe(phone, year.getByRole('slider').last(), forward * -56);
    await told(year, '2012 to 2016, 1 moves');
  });
}

journey('a slider lets the page scroll over it, and stops at listed values', gallery, async (phone) => {
  await open(phone, 'Sliders');
  const price = specimen(phone, 'Slider: price');
  const { y } = await centreOf(price.getByRole('slider').first());
  // Both swipes start on the slider's line but run 150 points down or up against 5 sideways, so
  // they belong to the page. The report must still say 0 moves.
  await phone.swipe({ x: 200, y }, { x: 205, y: y + 150 });
  await phone.swipe({ x: 200, y }, { x: 205, y: y - 150 });
  await eventually(async () => assert.ok((await boxOf(price.getByRole('slider').first())).y < y - 50));
  await told(price, '0 to 300000, 0 moves');

  const downPayment = specimen(phone, 'Slider: down payment, from a list');
  const thumb = phone.role('slider', 'Down payment');
  const warning = downPayment.getByText(/^Most banks/);

  await warning.waitFor();
  await swipe(phone, thumb, 200);
  await told(downPayment, '40, 1 moves');
  await gone(warning);
  // The attribute is compared character by character, so the no-break space between currency and
  // amount has to be written out.
  assert.equal(await thumb.getAttribute('aria-valuetext'), 'AED\u00a040,000');
  assert.equal(await styleOf(phone.text('AED\u00a040,000'), 'color'), 'rgb(4, 84, 242)');
});

journey("a seller's slider shows its tooltip until the first move", gallery, async (phone) => {
  await open(phone, 'Seller sliders');
  const price = specimen(phone, 'SellerSlider: price');
  const tooltip = price.getByText(/^Drag to/);
  const thumb = phone.role('slider', 'Asking price');

  await tooltip.waitFor();
  await swipe(phone, thumb, 58);
  await told(price, '93000');
  await phone.see('AED 93,000*');
  // The second swipe undoes the first, from 93000 to 85000, yet the tooltip stays away: it goes by
  // whether the thumb was ever moved, not by the value.
  await swipe(phone, thumb, -58);
  await told(price, '85000');
  assert.equal(await tooltip.count(), 0);

  await phone.role('slider', 'Advertised price').press('PageDown');
  await told(specimen(phone, 'SpectrumSlider, DottedLineView'), '96000');
  await phone.see('AED 96,000');
});

journey('a sheet closes by its cross, the mask, Escape, Back and a drag', gallery, async (phone) => {
  await open(phone, 'Sheets');
  const sheet = phone.role('dialog');
  const text = sheet.getByText(/^This car/);
  // The order gives the expected count: after the way at index 0 the gallery must say "1 closed",
  // after the last "6 closed". A way that reported its closing twice would put it out.
  const ways = [
    () => phone.tap('Close'),
    () => phone.page.touchscreen.tap(200, 200),
    () => phone.page.keyboard.press('Escape'),
    () => phone.page.goBack(),
    () => swipe(phone, text, 0, 100),
    () => dragWithMouse(phone, sheet.getByRole('heading'), 0, 150),
  ];

  for (const [closed, close] of ways.entries()) {
    await raise(phone, 'Free');
    await hasFocus(sheet);
    await close();
    await gone(sheet);
    await told(specimen(phone, 'BottomSheet'), `${closed + 1} closed`);
  }
});

journey('a sheet stays for a short drag, a scrolling list, or when it is locked', gallery, async (phone) => {
  await open(phone, 'Sheets');
  const sheets = specimen(phone, 'BottomSheet');

  await raise(phone, 'With a list');
  const heading = phone.role('dialog').getByRole('heading');
  // The heading's place stands for the sheet's. It must be exactly the same after the short drag
  // and the two swipes over the list.
  const { y } = await boxOf(heading);
  await swipe(phone, heading, 0, 50);
  // The finger goes 280 points up the list and then 260 down. The way down must scroll the list
  // back and not pull the sheet along.
  await phone.swipe({ x: 200, y: 800 }, { x: 200, y: 520 });
  await pause(500);
  await phone.swipe({ x: 200, y: 540 }, { x: 200, y: 800 });
  await pause(500);
  assert.equal((await boxOf(heading)).y, y);
  await phone.tap('2020');
  await told(sheets, '1 closed');

  await raise(phone, 'Locked');
  // Four ways that close a free sheet are tried on the locked one. The count stays at the 1 left
  // by the choice of "2020", and its own button makes it 2.
  await phone.page.touchscreen.tap(200, 200);
  await phone.page.keyboard.press('Escape');
  await phone.page.goBack();
  await swipe(phone, phone.role('dialog').getByText(/^This car/), 0, 100);
  await pause(400);
  await told(sheets, '1 closed');
  await phone.tap('Understood');
  await told(sheets, '2 closed');
});

journey('a sheet that is hidden and shown at once ends fully up', gallery, async (phone) => {
  await open(phone, 'Sheets');
  await raise(phone, 'Show');
  await phone.page.touchscreen.tap(200, 200);
  await phone.tap('Hide and show at once');
  await pause(600);
  const button = await boxOf(phone.role('button', 'Hide and show at once'));
  // The sheet is fully up when the button's lower edge stands 10 points above the bottom of the
  // screen. A hiding that won over the showing would leave it lower, or gone.
  assert.equal(button.y + button.height, SCREEN.height - 10);

  await phone.page.goBack();
  await gone(phone.role('dialog', 'About this seller'));
  // A count of 1 means that Back was the sole dismissal reported; the tap at the top and the quick
  // hide and show added none.
  await told(specimen(phone, 'BottomSheetV2'), '1 dismissed');
});

journey('a question keeps the keyboard, and goes only when it is answered', gallery, async (phone) => {
  await open(phone, 'Dialogs');
  await phone.role('button', 'Question').press('Enter');
  await hasFocus(phone.role('dialog', 'Remove this alert?'));
  // Neither Back nor the Escape that follows may close the question. The Tab keys then have to
  // stay within it, so that Enter falls on one of its answers.
  await phone.page.goBack();
  for (const key of ['Escape', 'Tab', 'Tab', 'Tab', 'Shift+Tab', 'Enter']) {
    await phone.page.keyboard.press(key);
  }
  await told(specimen(phone, 'GeneralConfirmationModel'), 'kept');
  // Once it is answered, the focus returns to the button that opened it.
  await hasFocus(phone.role('button', 'Question'));
});

journey('a toast gives way to the next, to a tap, and to time', gallery, async (phone) => {
  await open(phone, 'Toasts');
  const toast = phone.role('alert');

  await phone.tap('Success');
  assert.equal(await styleOf(toast.getByText('Welcome back'), 'color'), 'rgb(71, 188, 47)');
  await phone.tap('Error');
  assert.equal(await styleOf(toast.getByText('Not saved'), 'color'), 'rgb(28, 29, 38)');
  // The second toast replaced the first instead of joining it.
  assert.equal(await toast.count(), 1);
  await toast.tap();
  // The tap must remove the toast within 1500 ms. The one after it isn't touched, and has to go by
  // itself.
  await toast.waitFor({ state: 'detached', timeout: 1500 });

  await phone.tap('Bottom');
  assert.equal(await toast.textContent(), 'Changes saved');
  assert.ok((await boxOf(toast)).y > SCREEN.height / 2);
  await gone(toast);
});

journey('fields take text, hand the focus on, and show their errors', gallery, async (phone) => {
  await open(phone, 'Inputs');
  const { keyboard } = phone.page;

  await phone.tap('Open the search');
  await keyboard.type('camry');
  await keyboard.press('Enter');
  await told(specimen(phone, 'SearchInput'), 'camry');

  await phone.tap('Mobile number', 'textbox');
  assert.equal(await phone.role('textbox', 'Mobile number').getAttribute('placeholder'), '');
  // The letter and the hyphen are dropped and the Arabic digits become Latin ones, so "5012" is
  // left.
  await keyboard.type('5a0-١٢');
  await keyboard.press('Enter');
  await hasFocus(phone.role('textbox', 'Full name'));
  // Leaving the field with too short a number turns its accessible name into the error, so from
  // here on it is found by that.
  const number = phone.role('textbox', 'Invalid number');
  assert.equal(await number.inputValue(), '5012');
  assert.equal(await number.getAttribute('aria-invalid'), 'true');
  // Twelve digits are cut to the first ten. Those make a valid number, and after Tab the field has
  // its old name back.
  await number.fill('501234567890');
  assert.equal(await number.inputValue(), '5012345678');
  await keyboard.press('Tab');
  await phone.role('textbox', 'Mobile number').waitFor();

  await phone.see('At least 8 characters');
  await phone.tap('Change');
  await keyboard.type(' no more');
  await phone.seeNo('At least 8 characters');
});

journey('Arabic mirrors the kit, but not a phone number', { ...gallery, edition: 'ksa' }, async (phone) => {
  await phone.start({ language: 'en' });
  await phone.see('SAR 45,000');
  await phone.tap('العربية');
  await phone.see(/^45,000 \p{Script=Arabic}/u);

  const latin = phone.text('Toyota Land Cruiser');
  assert.equal(await styleOf(latin, 'text-align'), 'right');
  assert.equal(await styleOf(latin, 'font-family'), 'Changa-Regular');
  // The browser by itself leaves "…0" of the number.
  await phone.see('لاند روفر ديفندر …');
  const pictures = phone.role('group', /^CustomImage/).locator('[data-expoimage]');
  // A scale of -1 across mirrors the picture from left to right. The last one is of the kind that
  // must keep its direction.
  assert.equal(await styleOf(pictures.first(), 'transform'), 'matrix(-1, 0, 0, 1, 0, 0)');
  assert.equal(await styleOf(pictures.last(), 'transform'), 'none');

  const code = await boxOf(phone.text('+966'));
  // The country code stays to the left of the number, though the rest of the layout runs from
  // right to left.
  assert.ok(code.x < (await boxOf(phone.role('textbox', 'رقم الجوال'))).x);
});

journey('headers and step bars are named, and answer the keyboard', gallery, async (phone) => {
  await phone.start();
  const header = specimen(phone, 'CustomHeader');
  await header.getByRole('button', { name: 'Go back' }).press('Enter');
  await told(header, 'back');
  await header.getByRole('button', { name: 'Clear all' }).press('Space');
  await told(header, 'action');

  const section = specimen(phone, 'SectionHeader');
  // The button is found by its state as well as its name, so the second search waits until the
  // press has really opened the section.
  await section.getByRole('button', { name: 'Inspection report', expanded: false }).press('Enter');
  await section.getByRole('button', { name: 'Inspection report', expanded: true }).waitFor();

  await phone.role('button', 'Publish').click({ force: true });
  await phone.role('button', 'Service history').press('Enter');
  const fill = phone.role('progressbar', 'Progress').first().locator('div');
  await eventually(async () => assert.equal((await boxOf(fill)).width, SCREEN.width / 2));
});

journey(
  'the on-screen log opens to its password, copies a line and moves only when told',
  gallery,
  async (phone) => {
    // Reading the clipboard back further down needs this permission.
    await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await open(phone, 'Prompts');
    await phone.tap('Log');
    await phone.page.getByPlaceholder('Enter password').fill('gallery');
    await phone.tap('Enter');
    await gone(phone.role('dialog'));
    await phone.see(/App up to date/);

    await phone.role('button', 'expand').first().press('Enter');
    // For a second after a touch, the mouse is taken for that touch's echo.
    await pause(1100);
    // The mouse button is held for 900 ms, since a long press is what copies a line.
    await phone.text('{"carId":10001}').click({ delay: 900 });
    await phone.see('Copied');
    assert.match(await phone.page.evaluate(() => navigator.clipboard.readText()), /Car opened.*10001/);

    const log = phone.role('log');
    const before = await boxOf(log);
    // The same upward swipe is made before and after dragging is switched on, and the first must
    // not move the log at all.
    await swipe(phone, log, 0, -120);
    assert.deepEqual(await boxOf(log), before);
    await phone.tap('Drag: Disabled');
    await swipe(phone, log, 40, -120);
    const after = await boxOf(log);
    // The log moves up and down but not sideways: the 40 points across are ignored, and more than
    // 90 of the 120 upwards must arrive.
    assert.ok(after.x === before.x && after.y < before.y - 90);

    await phone.role('button', 'Close').click();
    await gone(log);
  },
);

journey('an optional update can be put off', gallery, async (phone) => {
  await open(phone, 'Prompts');
  await phone.tap('Optional');
  await phone.tap('Update later');
  await gone(phone.role('dialog'));
  // The time of putting it off is stored as a date that can be parsed, and must lie within the
  // last minute.
  assert.ok(Date.parse(String(await phone.stored('APP_UPDATE_PROMPT_DISMISS_TIME'))) > Date.now() - 60_000);
});

journey(
  'every picture draws and every animation moves, with nothing from outside',
  gallery,
  async (phone) => {
    const { page, backend } = phone;
    const requested: string[] = [];
    // Listens before the page opens, so that its very first requests are recorded too.
    page.on('request', (request) => requested.push(request.url()));
    await open(phone, 'Art');

    const pictures = specimen(phone, 'AppIcons').or(specimen(phone, 'AppImages')).locator('img[alt]');
    await eventually(async () => {
      // The number of icons and images together. It has to be changed whenever one is added or
      // removed, and catches a picture that silently drops out.
      assert.equal(await pictures.count(), 332 + 78);
      // An image that failed to load or decode has a natural width of 0. One still on its way has
      // too, which is why this is tried again.
      const broken = await pictures.evaluateAll((images: HTMLImageElement[]) =>
        images.filter((image) => image.naturalWidth === 0).map((image) => image.alt),
      );
      assert.deepEqual(broken, []);
    });

    const players = specimen(phone, 'AppAnimations').locator('svg');
    await eventually(async () => assert.equal(await players.count(), 11));
    for (const player of await players.all()) {
      // A player that is out of sight rests.
      await player.scrollIntoViewIfNeeded();
      // Collects the different states of the drawing over repeated looks. Three of them prove
      // motion, where two could come from a single redraw.
      const frames = new Set<string>();
      await eventually(async () => {
        frames.add(await player.innerHTML());
        assert.ok(frames.size >= 3, 'an animation stands still');
      });
    }

    // Requests over http may go to the local backend alone. Other schemes, such as `data:`, fetch
    // nothing from outside and are passed over.
    assert.deepEqual(
      requested.filter((url) => url.startsWith('http') && !url.startsWith(backend.origin)),
      [],
    );
  },
);

journey('the prices of other sites show from three cars on', gallery, async (phone) => {
  await open(phone, 'Prices elsewhere');
  const section = specimen(phone, 'SimilarCarsSection');
  await section.getByRole('heading', { name: 'Pricing of 2021 Toyota Prado' }).waitFor();
  await section
    .getByRole('button', { name: /^AED [\d,]+ (Motorsouq|Gulfwheels)$/ })
    .first()
    .tap();
  assert.equal((await eventsNamed(phone, 'Tapped_Similar_Priced_Car')).length, 1);

  // Two cars are one too few, so the whole section with its heading must stay away.
  await phone.backend.fault({ path: 'api/similar-cars', body: [{ id: 1 }, { id: 2 }] });
  await open(phone, 'Prices elsewhere');
  // The answer must have arrived first. A count of 0 taken while the request is under way would
  // prove nothing.
  await phone.backend.settled();
  assert.equal(await section.getByRole('heading').count(), 0);
});
