/*
 * Drives the Home tab of the running app like a user and checks what Home shows, which searches it
 * sends and which events it logs. Many checks read the last recorded search query, since a card's
 * effect is the filter that it sends. Assertions on things that arrive late go through eventually,
 * which repeats them, so the steps need few fixed waits. Faults and scripts in the page have to be
 * in place before the step whose request or load they are meant to change.
 */
import assert from 'node:assert/strict';
import { eventNames, eventsNamed, isOnTop, isTold, seeTitle, tapInDialog } from '../support/app.ts';
import { boxOf, centreOf } from '../support/boxes.ts';
import { asBuyer, storedFavourites } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, openBuy, pageQueries } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { holdTimer } from '../tour/in-page.ts';

/**
 * The comparison is partial, so keys that a caller does not name may hold anything. While the last
 * query is still an older one, or there is none at all, the assertion fails and is tried again.
 */
const seeLastQuery = (phone: Phone, query: object) =>
  eventually(async () => assert.partialDeepStrictEqual((await pageQueries(phone)).at(-1), query));

const seeFirstCard = (phone: Phone, text: RegExp) =>
  eventually(async () => assert.match(await cards(phone).first().innerText(), text));

/**
 * No search of its own is left when the base filter 'used_car = 1' stands alone and no tag is set.
 * Tags come in nested groups, and flat() makes [] and [[]] count as equally empty.
 */
const seeWholeList = (phone: Phone) =>
  eventually(async () => {
    const query = (await pageQueries(phone)).at(-1);
    assert.deepEqual([query?.filters, query?.tagFilters.flat()], ['used_car = 1', []]);
  });

const AUTOPLAY_MS = 5000;
/**
 * Goes by the digits alone, so that one pattern serves both languages: for place 2 a name like
 * "Banner 2 of 3" matches. The final 3 ties it to a carousel of exactly three banners.
 */
const banner = (phone: Phone, place: number) => phone.role('button', new RegExp(`^\\D+ ${place} \\D+ 3$`));

journey('a make, a card and the search bar each replace the search before', async (phone) => {
  await phone.start();
  await phone.tap('toyota');
  await seeFirstCard(phone, /Toyota/);

  await phone.tap('Home', 'tab');
  await phone.tap('More than AED 150k');
  await seeLastQuery(phone, { filters: 'used_car = 1 AND salePrice>=150000' });
  // The partial match before this would let left-over tags pass, so their absence is checked on
  // its own.
  assert.deepEqual((await pageQueries(phone)).at(-1)?.tagFilters.flat(), []);
  assert.ok((await eventNames(phone)).includes('By_Budget_aed_more_than_150k'));
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Search_by_Budget'), [
    { budgets_type: 'More than AED 150k' },
  ]);

  await phone.tap('Home', 'tab');
  await phone.see('AED 150k-300k+');
  await phone.tap('Any make');
  // The budget card has just set salePrice>=150000; the whole list proves that this bound was
  // dropped and not carried along.
  await seeWholeList(phone);

  await phone.tap('Home', 'tab');
  await phone.tap('Search for make or model');
  await phone.tap('Audi');
  await seeFirstCard(phone, /Audi/);
});

journey('a card finds the same cars after a narrowed search as before', async (phone) => {
  // Gives the query that the SUV card causes. The count is taken just before the tap and has to
  // grow, because the last query would otherwise still be that of the search before.
  async function searchForSuvs() {
    await phone.tap('Home', 'tab');
    const before = (await pageQueries(phone)).length;
    await phone.tap('SUV');
    await eventually(async () => assert.ok((await pageQueries(phone)).length > before));
    return (await pageQueries(phone)).at(-1);
  }
  await openBuy(phone);
  await phone.tap('Monthly price', 'checkbox');
  await phone.tap('Close');
  const whole = await searchForSuvs();

  await phone.tap('Monthly price', 'checkbox');
  const most = phone.role('slider').nth(1);
  // Lowers the second handle, the upper end of the range, one key press at a time; after the
  // twentieth the bound is expected to be 8000.
  for (let step = 0; step < 20; step++) await most.press('ArrowDown');
  await phone.tap('Close');
  // Expects the first SUV filter with one bound put in: "… AND cashOnly" becomes "… AND
  // monthly_price<=8000 AND cashOnly". The position matters, as the filter is compared as one
  // string.
  await seeLastQuery(phone, {
    filters: `${whole?.filters.replace(' AND cashOnly', ' AND monthly_price<=8000 AND cashOnly')}`,
  });

  // Compares the whole query, not just some keys, so that nothing of the narrowed search can cling
  // to the card.
  assert.deepEqual(await searchForSuvs(), whole);
});

for (const edition of ['uae', 'ksa'] as const) {
  journey(`every preset finds cars (${edition})`, { edition }, async (phone) => {
    await phone.start();
    const presets = ['Should feel like new', 'I am picky', 'Electric/Hybrid', 'Luxury', 'Thrills'];
    for (const preset of [...presets, 'Small but Mighty', 'Family sized', 'Family sized Xtra']) {
      // Without the count, the wait for a first card could be met by cards of the preset before.
      const before = (await pageQueries(phone)).length;
      await phone.tap(preset);
      await eventually(async () => assert.ok((await pageQueries(phone)).length > before));
      await cards(phone).first().waitFor();
      await phone.tap('Home', 'tab');
    }
  });
}

journey('a search gets an alert, loses it, is run again and is deleted', async (phone) => {
  const strip = phone.role('list', 'Your searches');
  // Lets the first tap on a button fail and the second go through. The fault carries its 403
  // inside the body, next to a nested 'success', so the app must not go by the nested word alone.
  // With 4 requests before, there must be 5 after the failure: the app says so and does not retry
  // by itself.
  async function failOnce(path: string, button: string) {
    const before = (await phone.backend.requests(path)).length;
    await phone.backend.fault({ path, body: { status: 403, response: { status: 'success' } }, times: 1 });
    await phone.tap(button);
    await isTold(phone, WENT_WRONG);
    assert.equal((await phone.backend.requests(path)).length, before + 1);
    await phone.tap(button);
  }

  await phone.start();
  await phone.tap('nissan');
  await seeFirstCard(phone, /Nissan/);
  await phone.tap('Home', 'tab');
  await phone.see('Any price & Year');
  assert.equal(await phone.role('button', 'Delete this search').count(), 0);

  await failOnce('add-wish-list', 'Set up alert');
  await phone.see('Alerts enabled');
  await failOnce('set-status', 'Disable Alerts');
  await phone.see('Alerts disabled');

  await phone.page.reload();
  await phone.tap('SUV');
  await cards(phone).first().waitFor();
  await phone.tap('Home', 'tab');
  await phone.see('+1 filter');
  // The Nissan search came through the reload, and the SUV search joins it, which makes two.
  assert.equal(await strip.getByRole('listitem').count(), 2);

  await phone.tap(/^Nissan Any price/);
  await seeFirstCard(phone, /Nissan/);
  await phone.tap('Home', 'tab');
  await failOnce('remove-wish', 'Delete this search');
  // Two entries were in the strip and one is deleted, yet the strip has to vanish: running Nissan
  // again must have taken the place of the SUV search.
  await strip.waitFor({ state: 'hidden' });

  await phone.page.reload();
  // An absent strip proves something only after the reloaded app has asked for the saved searches,
  // hence the wait before the count.
  await phone.backend.received('get-wish-list', 3);
  await seeTitle(phone, 'Search by Body Type');
  assert.equal(await strip.count(), 0);
});

// The sign gives the direction in which the finger moves on to the next banner. With x at 187,
// English swipes from 277 to 97, to the left, and Arabic from 97 to 277.
for (const [language, forward] of [['en', -1] as const, ['ar', 1] as const]) {
  journey(`the banners are swiped and followed, and start over (${language})`, async (phone) => {
    // Has to be added before the start, since an init script runs only in pages loaded after it.
    // It keeps the autoplay from moving the banners between the steps.
    await phone.page.addInitScript(holdTimer, AUTOPLAY_MS);
    await phone.start({ language });
    const taps = async () => (await eventsNamed(phone, 'Banner_Carousel_Tapped')).length;
    const { x, y } = await centreOf(banner(phone, 1));
    // On a busy machine a swipe can end at a standstill, and the banner then falls back.
    await eventually(async () => {
      // Swipes again only while the first banner is still there; a second swipe after a slow but
      // successful one would go past banner 2.
      if (await banner(phone, 1).count())
        await phone.swipe({ x: x - forward * 90, y }, { x: x + forward * 90, y });
      await banner(phone, 2).waitFor({ timeout: 3000 });
    }, 40_000);
    // A swipe begins and ends with a finger on the banner, and must still not count as a tap.
    assert.equal(await taps(), 0);

    // Until it has settled, a banner takes no tap.
    await eventually(async () => {
      await phone.page.touchscreen.tap(x, y);
      // A tap that had no effect is repeated, but two counted taps could never satisfy the 1.
      assert.equal(await taps(), 1);
    });
    await seeLastQuery(phone, { facetFilters: [['bodyType:suv']] });

    await phone.role('tab').first().tap();
    // Leaving Home and coming back starts the carousel over, with the first banner at its resting
    // place 16 from the left in both languages.
    await eventually(async () => assert.equal(Math.round((await boxOf(banner(phone, 1))).x), 16));
  });
}

journey('what could not be loaded at the start is there on the way back to Home', async (phone) => {
  await phone.backend.fault({ path: 'carousel-list', status: 500 });
  await phone.backend.fault({ path: 'pictures/', status: 500 });
  // As in a tunnel, nobody answers why a picture has not come.
  await phone.page.route('**/pictures/**', (request) =>
    request.request().method() === 'HEAD' ? undefined : request.fallback(),
  );
  await phone.start();
  await phone.see('Search by Budget');
  // All five bank pictures must have been asked for while the fault stands. Cleared earlier, it
  // would let some of them load at the first try, and the way back would prove nothing.
  await phone.backend.received('pictures/banks', 5);
  await phone.backend.clearFaults();
  assert.equal(await banner(phone, 1).count(), 0);

  await phone.tap('Notifications', 'tab');
  await phone.tap('Home', 'tab');
  await banner(phone, 1).waitFor();
  await phone.role('button', 'Our trusted partners').waitFor();
  // A picture that failed still has its img element, but its naturalWidth is 0, which the
  // assertion refuses.
  const logo = phone.role('button', 'toyota').locator('img');
  await eventually(async () =>
    assert.ok(await logo.evaluate((image: HTMLImageElement) => image.naturalWidth)),
  );
});

journey('the banners play by themselves, and a finger on them still scrolls the page', async (phone) => {
  await phone.start();
  // Nothing has swiped here, so banner 2 can be found only once the autoplay has moved on.
  const { x, y } = await centreOf(banner(phone, 2));
  await phone.swipe({ x, y }, { x, y: y - 150 }, { rests: true });
  // Any banner will do, as the autoplay may go on meanwhile. With a banner 160 high and its centre
  // at 300, the top is at 220 and has to get above 150, which a page that stayed put never
  // reaches.
  await eventually(async () => assert.ok((await boxOf(phone.role('button', /^Banner/))).y < y - 150));
});

journey('in Arabic every strip starts at the right', { edition: 'ksa' }, async (phone) => {
  await phone.start({ language: 'ar', stored: await asBuyer(phone, 'ksa') });
  const firstFavourite = phone.role('list', 'سياراتك المفضلة').getByRole('listitem').first();
  for (const first of [
    firstFavourite,
    phone.role('button', 'عائلية'),
    phone.role('button', 'أقل من 25 ألف ريال'),
  ]) {
    // Boxes are measured from the left, so the right edge is x + width: an item 120 wide has to
    // begin at 255.
    const { x, width } = await boxOf(first);
    assert.equal(Math.round(x + width), 375);
  }
  assert.equal(await phone.text('شركاؤنا الموثوقون').count(), 0);
});

journey(
  "a sign-in brings the account's favourites and test drives, and a logout takes them",
  async (phone) => {
    await phone.start();
    await phone.tap('Log in for a personalised experience');
    await passGate(phone, 'en', { phone: '500000101', name: 'Layla Haddad', email: 'layla@example.com' });
    await phone.see('Thank you for signing in');
    await seeTitle(phone, 'Your Favorites');
    assert.notDeepEqual(await storedFavourites(phone), []);

    await phone.tap(/^\w{3} \d+, 4:30 pm /);
    await phone.see('4:30 pm');
    // The car's button is known by the picture in it, since /./ accepts any name. The tap also
    // needs exactly one such button, as a locator refuses to act on several.
    await phone
      .role('button', /./)
      .filter({ has: phone.page.locator('img[src*="/cars/"]') })
      .tap();
    await isOnTop(phone, { name: 'CarDetail', params: { data: { carID: 10_022 } } });

    // The second load of the appointments fails, and those from the first have to stay in view.
    await phone.backend.fault({ path: 'all-appointments', status: 500, times: 1 });
    await phone.page.evaluate('standIns.navigation.resetToHome()');
    await phone.backend.received('all-appointments', 2);
    await seeTitle(phone, 'Upcoming appointments');

    // Holds the third reply back for 3 seconds so that the logout overtakes it. What it brings
    // belongs to the person who left and must not refill Home.
    await phone.backend.fault({ path: 'all-appointments', delayMs: 3000, times: 1 });
    await phone.tap('Buy', 'tab');
    await phone.tap('Home', 'tab');
    await phone.tap('My Profile');
    await phone.tap('Log out');
    await tapInDialog(phone, 'Log out');
    await phone.see('You have successfully logged out');
    await phone.backend.received('all-appointments', 3);
    for (const title of ['Upcoming appointments', 'Your Favorites']) {
      assert.equal(await phone.role('heading', title).count(), 0);
    }
  },
);

journey('a viewed car fills two carousels, which lead to a car and to the whole list', async (phone) => {
  await phone.start();
  const car = await openCar(phone, 'inspectionStatus=8');
  await phone.see('Recommended for you');
  await phone.page.reload();

  const recommended = phone.role('list', 'Recommended for you').getByRole('listitem');
  await eventually(async () => {
    // The cards beyond the window come when the strip is moved.
    await recommended.last().scrollIntoViewIfNeeded();
    assert.equal(await recommended.count(), 6);
  });
  await phone.role('list', 'recently viewed').getByRole('button').first().tap();
  await isOnTop(phone, { name: 'CarDetail', params: { data: { carID: car.carID } } });
  await phone.tap('Go back');

  await phone.tap('View all recommendations');
  // Before there is a query the count falls back to 0, which fails and is tried again. More than
  // five tags show that the recommendations were passed on to the list.
  await eventually(async () =>
    assert.ok(((await pageQueries(phone)).at(-1)?.tagFilters.flat().length ?? 0) > 5),
  );
  const events = await eventNames(phone);
  assert.ok(events.includes('View_Recently_Viewed_Home') && events.includes('View_All_Recommended_Home'));
});

journey('without a connection a return to Home says nothing, and keeps what it showed', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await seeTitle(phone, 'Upcoming appointments');
  // Requests still under way would otherwise fail on the first visit, not on the return that is
  // tested.
  await phone.backend.settled();
  await phone.setOffline(true);
  await phone.openRoute('MoreInitial');
  await phone.tap('Go back');
  // An absence cannot be waited for, so an error message gets 1.5 seconds in which it could
  // appear.
  await phone.page.waitForTimeout(1500);
  await phone.seeNo('Connection error');
  await seeTitle(phone, 'Upcoming appointments');
});

journey('with its sections failing or slow, the rest of Home works', async (phone) => {
  const stored = await asBuyer(phone);
  await phone.backend.fault({ path: 'get-wish-list', delayMs: 20_000 });
  // The reply arrives without an error but has the number 7 in place of the appointments, so Home
  // has to cope with a wrong shape as well.
  await phone.backend.fault({ path: 'all-appointments', body: { response: { data: { appointments: 7 } } } });
  for (const path of ['carousel-list', 'pictures/banks/sidra'])
    await phone.backend.fault({ path, status: 500 });
  await phone.start({ stored });

  await seeTitle(phone, 'Your Favorites');
  // One failed bank picture is enough to keep the partners button away, just as the failed
  // carousel leaves no banner.
  assert.equal(await phone.role('button', /^Banner|partners$/).count(), 0);
  await phone.tap('Coupe');
  await cards(phone).first().waitFor();
});
