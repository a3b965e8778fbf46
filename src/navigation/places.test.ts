/*
 * Checks when a remembered place still counts as the user's own, with a plain variable standing
 * for the key of the screen in front.
 */
import { userActs } from '@/platform/device/user-acts';
import { createPlaces } from './places';

let current = 'form';
const open = (key: string) => {
  current = key;
};
const places = createPlaces(() => current);
const openSheet = (screen: string, waits = false) => places.cover({ screen, waits });

beforeEach(() => open('form'));

test.each([
  ['nothing', () => {}, true],
  ['the user has gone on', () => [userActs.note(), open('other')], false],
  ['the user has come back', () => [userActs.note(), open('other'), open('form')], true],
  ['the user has done something there', () => userActs.note(), true],
  ['the app has led on through other screens', () => ['list', 'portal', 'fees'].forEach(open), true],
  [
    'the user has gone on from where they were led',
    () => [open('below'), userActs.note(), open('other')],
    false,
  ],
  ['a sheet was opened', () => openSheet('form'), false],
  ['a sheet was opened and closed', () => openSheet('form')(), true],
  ['a sheet was opened on another screen', () => openSheet('below'), true],
  ['a question came that waits for its answer', () => openSheet('form', true), true],
])('what waits for a reply finds its user there or not, when meanwhile %s', (_, happen, isThere) => {
  // Never closed, so these sheets pile up on "form" from case to case. Each is open before the
  // place is remembered, which makes it known and keeps it out of the way; only a sheet opened in
  // `happen` can block.
  openSheet('form');
  const isStillThere = places.rememberPlace();
  happen();
  expect(isStillThere()).toBe(isThere);
});
