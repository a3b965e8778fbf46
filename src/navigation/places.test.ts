import { createPlaces } from './places';

let current = 'form';
const go = (key: string) => {
  current = key;
};
const places = createPlaces(() => current);
const openSheet = (screen: string, waits = false) => places.cover({ screen, waits });
const byItself = (key: string) => places.byItself(() => go(key));

function leadThrough(...keys: string[]) {
  const arrive = places.leadOn();
  keys.forEach(go);
  arrive();
}

beforeEach(() => go('form'));

test.each([
  ['nothing', () => {}, true],
  ['the user has gone on', () => go('other'), false],
  ['the user has come back', () => ['other', 'form'].forEach(go), true],
  ['the screen has closed by itself', () => byItself('below'), true],
  ['another screen came and went by itself', () => ['thanks', 'form'].forEach(byItself), true],
  ['the user has come back from one that opened by itself', () => [byItself('offer'), go('form')], true],
  ['the app has led on through other screens', () => leadThrough('list', 'portal', 'fees'), true],
  ['the user has gone on from where they were taken', () => [byItself('below'), go('other')], false],
  ['a sheet was opened', () => openSheet('form'), false],
  ['a sheet was opened and closed', () => openSheet('form')(), true],
  ['a sheet was opened on another screen', () => openSheet('below'), true],
  ['a question came that waits for its answer', () => openSheet('form', true), true],
])('what waits for a reply finds its user there or not, when meanwhile %s', (_, happen, isThere) => {
  openSheet('form');
  const isStillThere = places.rememberPlace();
  happen();
  expect(isStillThere()).toBe(isThere);
});

test('a place to which the user has returned is a place of its own again', () => {
  byItself('thanks');
  go('form');
  expect(places.rememberPlace()()).toBe(true);
});
