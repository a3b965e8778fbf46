/*
 * Presses hearts in the running app and compares what the button shows with the favourites stored
 * on the phone and those the backend returns. The first journey runs once per language and edition
 * and follows one car from card to page, through a reload and back to an empty heart. The second
 * presses a heart while offline and follows it until the backend has it. The backend can be asked
 * for its list only after an add-favs request has arrived, because the Uid and secret key are
 * taken from that request's body.
 */
import assert from 'node:assert/strict';
import { storedFavourites } from '../support/buyer.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards } from '../support/list.ts';
import type { Phone } from '../support/phone.ts';

const FAVOURITES = 'userDefaultsFavouritesArray';

const WORDS = {
  en: { heart: 'My Favourites', seen: 'Seen' },
  ar: { heart: 'المفضلة', seen: 'شاهدتها' },
};

const firstCard = (phone: Phone) => cards(phone).first();

/** On the list that of the first card, on a car's page that of the car. */
const heart = (phone: Phone, name = WORDS.en.heart) => phone.role('button', name).first();

/**
 * Polls, since the attribute may change some time after the tap has returned. It is compared as
 * text, so false must be spelled 'false'; a missing attribute fails in both cases.
 */
const isFilled = (phone: Phone, filled: boolean, name?: string) =>
  eventually(async () => assert.equal(await heart(phone, name).getAttribute('aria-pressed'), String(filled)));

async function openBuy(phone: Phone) {
  await phone.openRoute('Browse');
  await firstCard(phone).waitFor();
}

async function openFirstCar(phone: Phone) {
  // Taps a fixed point of the card instead of its centre. The wait that follows proves the list
  // has given way, so a later look at the heart cannot find the one on the card.
  await firstCard(phone).tap({ position: { x: 170, y: 100 } });
  await firstCard(phone).waitFor({ state: 'hidden' });
}

/** What the backend keeps for the device that sent the last favourite. */
async function backendFavourites(phone: Phone): Promise<string[]> {
  // The default is evaluated only if no request came, which turns an empty list into a failed
  // assertion instead of a TypeError on body.
  const [{ body } = assert.fail()] = await phone.backend.received('add-favs');
  const address = `${phone.backend.origin}favapi/get-favs-tracked-price-car-ids?Uid=${body.Uid}`;
  const reply = await fetch(address, { headers: { secretkey: String(body.secretKey) } });
  return (await reply.json()).response.data.fav_cars;
}

for (const [language, edition] of [
  ['en', 'uae'],
  ['ar', 'ksa'],
] as const) {
  const words = WORDS[language];

  journey(
    `a heart is the same on the card, on the page and after a restart (${language})`,
    { edition },
    async (phone) => {
      await phone.start({ language });
      await openBuy(phone);

      await heart(phone, words.heart).tap();
      await isFilled(phone, true, words.heart);
      // Exactly one pressed button on the whole page means the hearts of the other cards stayed
      // empty.
      assert.equal(await phone.page.getByRole('button', { pressed: true }).count(), 1);
      const favourites = await storedFavourites(phone);
      assert.match(await firstCard(phone).innerHTML(), new RegExp(`/cars/${favourites[0]}/`));
      assert.deepEqual(await backendFavourites(phone), favourites);

      await openFirstCar(phone);
      await isFilled(phone, true, words.heart);

      await phone.page.reload();
      await openBuy(phone);
      await isFilled(phone, true, words.heart);
      await firstCard(phone).getByText(words.seen).waitFor();
      // One car has been opened so far, the favourite itself, so both stored lists must be equal.
      // A missing key becomes '' and makes JSON.parse throw.
      assert.deepEqual(JSON.parse((await phone.stored('RECENT_CARS_STORAGE_KEY')) ?? ''), favourites);

      await openFirstCar(phone);
      await heart(phone, words.heart).tap();
      await isFilled(phone, false, words.heart);
      await phone.page.goBack();
      await firstCard(phone).waitFor();
      await isFilled(phone, false, words.heart);

      await eventually(async () => assert.deepEqual(await backendFavourites(phone), []));
      assert.deepEqual(await storedFavourites(phone), []);
      // The count stays at 1 although the list is now empty: it does not follow the removal of a
      // heart.
      assert.equal(await phone.stored('FAVOURITES_COUNT'), '1');
    },
  );
}

journey('a heart without a connection brings one alert, and is sent from Home later', async (phone) => {
  // An older favourite is there from the start, to show that the new one is put before it and does
  // not replace it.
  await phone.start({ stored: { [FAVOURITES]: '["1"]' } });
  await openBuy(phone);
  await phone.setOffline(true);

  await heart(phone).press('Enter');
  await phone.role('dialog').getByRole('button').first().tap();
  // A fixed pause is needed because the absence of a second alert cannot be polled for: the check
  // would pass at once, before a late alert could open.
  await phone.page.waitForTimeout(1000);

  assert.equal(await phone.role('dialog').count(), 0);
  await isFilled(phone, true);
  assert.deepEqual((await storedFavourites(phone)).slice(1), ['1']);
  assert.deepEqual(await phone.backend.requests('add-favs'), []);

  await phone.setOffline(false);
  await phone.tap('Home', 'tab');
  await phone.backend.received('subscribe-to-cars');
  assert.deepEqual(await phone.backend.requests('get-favs'), []);
  const favourites = await storedFavourites(phone);
  // The phone holds the new car and '1', the backend the new car alone: what is sent later is the
  // heart pressed offline, not the whole stored list.
  assert.deepEqual(await backendFavourites(phone), favourites.slice(0, 1));
});
