/*
 * Checks the app with a mouse and a keyboard instead of a finger. `drag` presses, moves in small
 * steps and lets go, and each journey then looks at which screen is on top to tell a drag from a
 * press. Positions are measured before the drag, because the content moves under the pointer.
 */
import assert from 'node:assert/strict';
import { goBack, isOnTop } from '../support/app.ts';
import { boxOf, centreOf } from '../support/boxes.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, carsInSight, openBuy } from '../support/list.ts';
import type { Phone } from '../support/phone.ts';
import { frameOf, seePage } from '../support/web-page.ts';

type Point = { x: number; y: number };

async function drag({ page }: Phone, { x, y }: Point, by: Point) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by.x, y + by.y, { steps: 5 });
  await page.mouse.up();
}

// `forward` turns the direction round for Arabic, where the row runs from right to left.
for (const [language, suv, forward] of [
  ['en', 'SUV', 1],
  ['ar', 'عائلية', -1],
] as const) {
  journey(`in ${language} a mouse drags a row, and presses nothing by letting go`, async (phone) => {
    await phone.start({ language });
    const tile = phone.role('button', suv);
    const start = await centreOf(tile);
    await drag(phone, start, { x: -50 * forward, y: 0 });
    await phone.page.waitForTimeout(300);
    await isOnTop(phone, { name: 'HomeScreen' });
    const { x, width } = await boxOf(tile);
    // The row follows the pointer point for point: 50 dragged is 50 moved, with nothing added
    // after the button is let go.
    assert.equal(x + width / 2, start.x - 50 * forward);

    // A hand that shakes still presses: 4 across and 3 down make a path of 5 points, which must
    // count as a click.
    await drag(phone, start, { x: 4, y: 3 });
    await isOnTop(phone, { name: 'Browse' });
  });
}

journey('a list that is dragged opens no car, and an opened car has the keys that scroll', async (phone) => {
  await openBuy(phone);
  const seen = await carsInSight(phone);
  const card = await centreOf(cards(phone).first());
  await drag(phone, card, { x: 0, y: -60 });
  await phone.page.waitForTimeout(300);
  await isOnTop(phone, { name: 'Browse' });

  await phone.page.mouse.click(card.x, card.y);
  await isOnTop(phone, { name: 'CarDetail' });
  const photo = phone.role('button', / 1\/\d+/);
  const { y } = await boxOf(photo);
  // The page still grows.
  await eventually(async () => {
    await phone.page.keyboard.press('PageDown');
    assert.ok((await boxOf(photo)).y < y - 400);
  });

  await goBack(phone);
  await isOnTop(phone, { name: 'Browse' });
  await cards(phone).first().waitFor();
  // Coming back finds the same cars in sight as before the drag and the visit.
  assert.deepEqual(await carsInSight(phone), seen);
});

journey(
  'the keys scroll a web page inside the app',
  { viewport: { width: 390, height: 420 } },
  async (phone) => {
    await phone.start({ link: `${phone.backend.origin}newsroom/` });
    await seePage(phone, 'Newsroom');
    await eventually(async () => {
      await phone.page.keyboard.press('PageDown');
      assert.ok(await frameOf(phone).evaluate(() => scrollY > 0));
    });
  },
);
