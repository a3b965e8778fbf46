import type { Phone } from '../../../e2e/support/phone.ts';
import type { Figure } from '../figure.ts';
import { timeLoading, timeTap } from '../instruments/stopwatch.ts';
import { firstCard, LIST_PHOTO, openBareList, readPhotoQuery, TABS } from '../places.ts';
import type { Rig } from '../rig.ts';

const PAGE_PHOTO = 'img[src*="/cars/"]:not([role="article"] *)';

async function openListAndCar(phone: Phone, from: string, load: () => Promise<void>) {
  const list = await timeLoading(phone, { from, until: [{ css: LIST_PHOTO }] }, load);
  const car = await timeTap(phone, firstCard(phone), { css: PAGE_PHOTO });
  return { list, car };
}

export async function list(rig: Rig): Promise<Figure[]> {
  let photoQuery = '';
  const app = await rig.medians(async (phone) => {
    const times = await openListAndCar(phone, TABS, phone.start);
    photoQuery = await readPhotoQuery(phone);
    return times;
  });
  const bare = await rig.medians((phone) =>
    openListAndCar(phone, 'main', () => openBareList(phone, 14, photoQuery)),
  );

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
