/*
 * Times the way from the Buy tab to the first car's photo in the list, and from its card to the
 * photo on the car's page. The same two steps are then timed on a bare page, whose medians serve
 * as references.
 */
import type { Phone } from '../../../e2e/support/phone.ts';
import type { Figure } from '../figure.ts';
import { timeLoading, timeTap } from '../instruments/stopwatch.ts';
import { firstCard, LIST_PHOTO, openBareList, readPhotoQuery } from '../places.ts';
import type { Rig } from '../rig.ts';

/**
 * Photos inside a card are left out, as the list's own photos would end the time at once.
 */
const PAGE_PHOTO = 'img[src*="/cars/"]:not([role="article"] *)';

const openCar = (phone: Phone) => timeTap(phone, firstCard(phone), { css: PAGE_PHOTO });

export async function list(rig: Rig): Promise<Figure[]> {
  // Set by the app's runs and read by the bare ones, which therefore have to come second.
  let photoQuery = '';
  const app = await rig.medians(async (phone) => {
    await phone.start();
    const list = await timeTap(phone, phone.role('tab', 'Buy'), { css: LIST_PHOTO });
    photoQuery = await readPhotoQuery(phone);
    return { list, car: await openCar(phone) };
  });
  const bare = await rig.medians(async (phone) => {
    const load = () => openBareList(phone, 14, photoQuery);
    const list = await timeLoading(phone, { from: 'main', until: [{ css: LIST_PHOTO }] }, load);
    return { list, car: await openCar(phone) };
  });

  const of = 'a bare page';
  return [
    {
      name: 'Buy to the first car with its photo',
      unit: 'ms',
      value: app.list,
      limit: 300,
      reference: { of, value: bare.list },
    },
    {
      name: "a card to its car's photo",
      unit: 'ms',
      value: app.car,
      limit: 150,
      reference: { of, value: bare.car },
    },
  ];
}
