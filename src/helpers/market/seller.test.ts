/*
 * Checks the progress shown on the way to publishing an ad, and where a seller lands after being
 * signed out.
 */
import { NavigationService } from '@/navigation/navigation-service';
import { getPrePublishingProgress, logOutUser } from './seller';

// With history and contract verified, four steps remain: step 4 is then the second of them, which
// makes 50. Percentages are cut off, not rounded, and the unknown step 7 gives 0.
test.each([
  [
    [false, false, false],
    [1, 2, 3, 4, 5, 6, 7],
    [16, 33, 50, 66, 83, 100, 0],
  ],
  [
    [true, true, false],
    [1, 4, 6],
    [25, 50, 100],
  ],
  [
    [true, true, true],
    [1, 5],
    [33, 100],
  ],
])('with %j verified, the steps %j are %j percent', ([history, contract, warranty], steps, percents) => {
  expect(steps.map((step) => getPrePublishingProgress(step, history, contract, warranty))).toEqual(percents);
});

test('a signed-out seller loses the portal and lands on the Sell tab', () => {
  const resetPortalType = jest.fn();
  const reset = jest.spyOn(NavigationService, 'resetStackTo');
  logOutUser({ resetPortalType });
  expect(resetPortalType).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledWith('SellBottom');
});
