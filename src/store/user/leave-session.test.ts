import { useFakeFetch } from '@test/fake-fetch';
import { AuthenticationManager } from './authentication-manager';
import { leaveSession } from './leave-session';

useFakeFetch();

const user = { userID: 7, name: 'Layla', phone: '500000101', email: 'l@a.ae', token: 'own' };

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
