/*
 * Measures the frames while a long list of notifications scrolls to its end. The backend is told
 * to answer with 200 made-up entries, the app starts as a buyer and opens the list, and each run
 * gives the 99th percentile of its frames.
 */
import { asBuyer } from '../../../e2e/support/buyer.ts';
import { picturePaths } from '../../../local-backend/picture-paths.ts';
import { type Figure, percentile } from '../figure.ts';
import { glance } from '../instruments/finger.ts';
import { recordFrames, scrollerOf } from '../instruments/frames.ts';
import type { Rig } from '../rig.ts';

const ROWS = 200;

/**
 * Each row gets a photo path with a number of its own, 10001 to 10200, and read_status alternates
 * between 0 and 1.
 */
const entries = Array.from({ length: ROWS }, (_, place) => ({
  id: place + 1,
  subject: `The price has dropped, number ${place + 1}`,
  message: 'A car that you watch is cheaper than it was. See what it costs now.',
  sent_at: '2026-03-05 17:09:38',
  read_status: place % 2,
  image: picturePaths.photo(10_001 + place, 'front-quarter'),
}));

/** Runs in the page. Goes to the end with a turn now and then, so that the header keeps sliding. */
async function scrollToEnd(list: Element) {
  for (let frame = 0; list.scrollTop + list.clientHeight < list.scrollHeight - 1; frame++) {
    // Of 40 frames, 30 go down by 60 pixels and 10 go up by 40. That gains 1800 - 400 = 1400, so
    // the end is reached in spite of the turns.
    list.scrollTop += frame % 40 < 30 ? 60 : -40;
    await new Promise(requestAnimationFrame);
  }
}

export async function notifications(rig: Rig): Promise<Figure[]> {
  const { usual } = await rig.medians(async (phone) => {
    const body = { response: { data: { all: { last_14_days: entries } } } };
    // Set before the start, so that the app cannot ask for its notifications first.
    await phone.backend.fault({ path: 'notification-list', body, times: 1 });
    await phone.start({ stored: await asBuyer(phone) });
    await phone.openRoute('Notification');
    const list = await scrollerOf(phone.text('Last 14 days'));
    await glance(phone);
    return { usual: percentile(await recordFrames(phone, () => list.evaluate(scrollToEnd)), 0.99) };
  });
  return [{ name: `through ${ROWS} notifications, 99 of 100 frames`, unit: 'ms', limit: 25, value: usual }];
}
