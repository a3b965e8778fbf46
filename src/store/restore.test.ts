/*
 * Writes values to device storage, runs the restore functions and reads the result from the shared
 * store, which keeps its state from one case to the next.
 */
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { resetPortalType } from './actions/seller/sell';
import { setEligibleValues, setPortalTypeIfNotSet } from './restore';
import { StateStore } from './state-store';

test.each([
  ['1234,published', 'published'],
  ['1234', ''],
  [',published', ''],
])('the last opened ad "%s" gives the portal type "%s"', async (stored, type) => {
  // An incomplete text dispatches nothing, so without this reset the second row would still find
  // 'published' from the first.
  StateStore.dispatch(resetPortalType());
  await storage.set(AppConstants.LAST_OPENED_CAR_INFO, stored);

  await setPortalTypeIfNotSet();

  expect(StateStore.getState().portalType.type).toBe(type);
});

test('an eligibility check counts only when it was completed', async () => {
  const check = { isEligible: false, maxEMI: 1500 };
  // Without `current_time` the check must leave the store at its initial values. This half comes
  // first, because the next one changes them.
  await storage.setObject(AppConstants.FINANCE_ELIGIBILTY_DATA, check);
  await setEligibleValues();
  expect(StateStore.getState().explore).toMatchObject({ eligibleForFinance: true, maxEMI: '' });

  await storage.setObject(AppConstants.FINANCE_ELIGIBILTY_DATA, { ...check, current_time: 1 });
  await setEligibleValues();
  expect(StateStore.getState().explore).toMatchObject({ eligibleForFinance: false, maxEMI: 1500 });
});
