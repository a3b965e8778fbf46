/*
 * Checks what a departure leaves on the phone when something else happens before it is done. The
 * first table signs a user in, lets one event take the place of the backend call, and looks at the
 * token that remains. The second starts a deletion and then a log-out, and records which requests
 * go out.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { AuthenticationManager } from './authentication-manager';
import { leaveSession } from './leave-session';

useFakeFetch();

const user = { userID: 7, name: 'Layla', phone: '500000101', email: 'l@a.ae', token: 'own' };

// A renewed token for user 7 is no sign-in, so the log-out still empties it. The `true` flag or
// the different id 8 counts as one, and that token stays.
test.each([
  ['nothing', () => Promise.resolve(), ''],
  ['the session check, with a renewed token', (auth) => auth.setUserInfo({ ...user, token: 'renewed' }), ''],
  ['the same user, by signing in', (auth) => auth.setUserInfo({ ...user, token: 'next' }, true), 'next'],
  ['another user’s page', (auth) => auth.setUserInfo({ ...user, userID: 8, token: 'other' }), 'other'],
] satisfies [string, (auth: AuthenticationManager) => Promise<void>, string][])(
  'whoever leaves is signed out, although %s comes first, unless that is a sign-in',
  async (_, happens, token) => {
    const auth = AuthenticationManager.sharedInstance;
    await auth.setUserInfo(user, true);
    await leaveSession(
      () => happens(auth),
      () => auth.logoutUser(),
    );
    expect(auth.token).toBe(token);
  },
);

test.each([
  ['fails', () => Promise.reject(new Error('No reply')), ['deletion', 'log-out']],
  ['succeeds', () => Promise.resolve(), ['deletion']],
])('a log-out waits for a deletion under way, and goes out if that %s', async (_, reply, expected) => {
  const sent: string[] = [];
  const forget = async () => {};
  const deletion = async () => {
    sent.push('deletion');
    await reply();
  };
  // Not awaited yet, so that the log-out finds the deletion under way. The catch keeps its planned
  // failure from failing the test.
  const deleted = leaveSession(deletion, forget).catch(() => {});
  await leaveSession(async () => void sent.push('log-out'), forget);
  await deleted;
  expect(sent).toEqual(expected);
});
