/*
 * Checks how the sell wizard picks its steps, searches its lists and sets a price. The answers
 * gather in one car object, which is read from the parameters of the step they lead to. The search
 * and price journeys delay or empty single replies, so that requests overtake each other or come
 * back without data, and then check that the screen still fits the latest input.
 */
import assert from 'node:assert/strict';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { answer, describeCamry, openWizard } from '../support/sell.ts';

const readingOf = async (phone: Phone, slider: string) =>
  Number(await phone.role('slider', slider).getAttribute('aria-valuenow'));

journey('the wizard asks for a body type and a trim only where there is a choice', async (phone) => {
  await phone.start();
  // Each row holds the taps, the body tile and the part of the car to expect; an empty tile means
  // that no body type is asked for. The Prius gets its hatchback and Iconic without a tap, while
  // the Civic needs a tile. Tapping Other and then GCC ends with gccSpecs 1.
  for (const [taps, bodyTile, car] of [
    [
      ['Toyota', 'Hiace', 'Older', 'Other'],
      '',
      { year: 2009, isOlder: true, gccSpecs: 5, bodyType: '', trim: '' },
    ],
    [['Toyota', 'Prius', '2010', 'American'], '', { gccSpecs: 0, bodyType: 'hatchback', trim: 'Iconic' }],
    [['Honda', 'Civic', '2020', 'Other', 'GCC'], 'Hatchback', { gccSpecs: 1, trim: 'Sport Touring' }],
    [['Toyota', 'Camry', '2020', 'GCC', "I don't know the trim"], '', { bodyType: 'sedan', trim: '' }],
  ] as const) {
    await openWizard(phone);
    await answer(phone, ...taps);
    if (bodyTile) await phone.tap(bodyTile, 'radio');
    await isOnTop(phone, { name: 'SellFlow14', params: { sellCarObj: car } });
  }
  // Of the four cars only the Camry had its trim answered by hand; trims that the wizard fills in
  // must not log the event.
  assert.equal((await eventsNamed(phone, 'Sell_Trim_Submitted')).length, 1);
});

journey('a search narrows the rows, and neither a late nor a failed reply replaces them', async (phone) => {
  await phone.start();
  await openWizard(phone);
  await phone.see('Bentley');
  const field = phone.role('searchbox');

  // Requests still under way would shift the count on which the waits below are based.
  await phone.backend.settled();
  const before = (await phone.backend.requests('indexes')).length;
  await phone.backend.fault({ path: 'indexes', delayMs: 1500, times: 1 });
  await field.fill('m');
  await phone.seeNo('Choose from popular makes');
  await phone.backend.arrived('indexes', before + 1);
  // The reply to "m" is held for 1.5 seconds, so the one to "mi" overtakes it. If the late reply
  // were used, Mazda would come back.
  await field.fill('mi');
  await phone.seeNo('Mazda');
  await phone.backend.received('indexes', before + 2);
  await phone.see('Mitsubishi');
  assert.equal(await phone.text('Mazda').count(), 0);

  // A reply without any rows counts as failed, and the rows already shown must stay.
  await phone.backend.fault({ path: 'indexes', body: {}, times: 1 });
  await field.fill('min');
  await phone.backend.received('indexes', before + 3);
  await phone.see('Mitsubishi');

  await phone.tap('Clear the text');
  // Clearing the text may send a request of its own. Waiting here keeps the single fault for the
  // tap on Nissan, whose models then need "Try again".
  await phone.backend.settled();
  await phone.backend.fault({ path: 'indexes', body: {}, times: 1 });
  await phone.tap('Nissan');
  await phone.tap('Try again');
  await phone.see('Patrol');
  await field.fill('camry');
  await phone.see('No results');
  await field.fill('su');
  await answer(phone, 'Sunny', '2020', 'GCC');
  await phone.see('SV');
});

journey('the price follows the mileage, and can be typed from the end of its slider on', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone);
  const opening = await readingOf(phone, 'Set your price');

  await phone.backend.fault({ path: 'get-fair-value', delayMs: 5000, times: 1 });
  await phone.role('slider', 'Mileage (approx)').press('Home');
  await phone.backend.arrived('get-fair-value', 2);
  // Asks for a second price while the first is held for five seconds. The higher mileage must win
  // and bring the price below the opening one.
  await phone.role('slider', 'Mileage (approx)').press('End');
  await phone.see('300,000+ km');
  await eventually(async () => assert.ok((await readingOf(phone, 'Set your price')) < opening));
  // Giving up the overtaken request is normal, so it must not be logged as a crash.
  assert.deepEqual(
    await phone
      .journal('crashes')
      .then((all) => all.filter((each) => JSON.stringify(each).includes('fair-value'))),
    [],
  );

  // The text box is reached from the lower end of the slider. After Decrease the price is below 1,
  // so Continue must stop there and send no lead.
  await phone.role('slider', 'Set your price').press('Home');
  await phone.role('textbox', 'Enter asking price (AED)').fill('3x00');
  await phone.tap('Decrease');
  await phone.tap('Continue');
  await phone.see('Price value must be greater than or equal to 1.');
  assert.deepEqual(await phone.backend.requests('sell-lead'), []);
});
