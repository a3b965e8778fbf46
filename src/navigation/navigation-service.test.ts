/*
 * Checks when a remembered place still counts as the user's place. A fake navigator reports
 * whatever key `current` holds, so `go` acts as a move by the user and `byItself` as one made by
 * the app. Moves of the app carry the place along; moves of the user leave it until they return.
 */
import { NavigationService } from './navigation-service';

let current = { key: 'form' };
const go = (key: string) => {
  current = { key };
};
const byItself = (key: string) => NavigationService.byItself(() => go(key));

beforeEach(() => {
  go('form');
  const navigator = { isReady: () => true, getCurrentRoute: () => current };
  NavigationService.setTopLevelNavigator(navigator as never);
});

test.each([
  ['nothing', () => {}, true],
  ['the user has gone on', () => go('other'), false],
  ['the user has come back', () => ['other', 'form'].forEach(go), true],
  ['the screen has closed by itself', () => byItself('below'), true],
  ['another screen came and went by itself', () => ['thanks', 'form'].forEach(byItself), true],
  ['the user has gone on from where they were taken', () => [byItself('below'), go('other')], false],
  ['a sheet was opened', () => NavigationService.cover('form'), false],
  ['a sheet was opened and closed', () => NavigationService.cover('form')(), true],
  ['a sheet was opened on another screen', () => NavigationService.cover('below'), true],
])('what waits for a reply finds its user there or not, when meanwhile %s', (_, happen, isThere) => {
  // This one closes only when the user answers.
  NavigationService.cover('form');
  // Remembered with one cover already open, so only a cover opened afterwards on the same screen
  // makes the answer false.
  const isStillThere = NavigationService.rememberPlace();
  happen();
  expect(isStillThere()).toBe(isThere);
});

test('a place to which the user has returned is a place of its own again', () => {
  byItself('thanks');
  go('form');
  expect(NavigationService.rememberPlace()()).toBe(true);
});
