/*
 * Tests the phone check, the heading by origin and the user built from a sign-in reply, all
 * through the object that `LoginHelperClass` returns.
 */
import { crashJournal } from '@/platform/services/crash-journal';
import { LoginHelperClass } from './login-helper';

const { checkIfPhoneIsInvalid, createResponseObject, setScreenHeading } = LoginHelperClass();

test.each([
  ['501234567', false],
  ['401234567', true],
  ['0501234567', false],
  ['0601234567', true],
  ['50123456', true],
  ['971501234567', false],
  ['50123a567', true],
])('the number %s is invalid: %s', (phone, isInvalid) => {
  expect(checkIfPhoneIsInvalid(phone)).toBe(isInvalid);
});

test('an unknown origin has no heading', () => {
  // Plain objects inherit `constructor`, so this shows that inherited names are not taken for
  // origins.
  expect(['carGPTQuery', 'constructor'].map(setScreenHeading)).toEqual(['login_signup_inquiry', undefined]);
});

test('a user without names is still named, and a missing one is empty and reported', () => {
  // With both names missing, only the space between them is left.
  expect(createResponseObject({ userID: 7 })).toMatchObject({ name: ' ', userID: '7', userRoles: [] });
  // Has to come before the missing payload below, which adds an entry to the same journal.
  expect(crashJournal.entries).toEqual([]);

  expect(createResponseObject(undefined)).toMatchObject({ name: '', token: '' });
  expect(JSON.stringify(crashJournal.entries)).toContain('MANUAL_LOG');
});
