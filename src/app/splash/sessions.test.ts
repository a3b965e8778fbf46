/*
 * Checks that a slow reply about a session cannot overwrite what has happened to the stored user
 * meanwhile. Both tests hold back one backend path, start the work without awaiting it, change the
 * user once the request has arrived, and only then let the work finish.
 */
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';
import { type DemoAccount, demoAccounts, openSession } from '../../../local-backend/demo-accounts.ts';
import { checkIsActiveSeller, refreshUserSession } from './sessions';

const backend = useLocalBackend();
const auth = AuthenticationManager.sharedInstance;
const { buyer, seller } = demoAccounts.uae;

const sessionOf = async (account: DemoAccount) =>
  createResponseObject(await openSession(backend.origin, account));

test('a session check that comes late does not undo a new name', async () => {
  const session = await sessionOf(buyer);
  await auth.setUserInfo(session);
  await backend.fault({ path: 'get-user-detail', delayMs: 300 });

  // Left unawaited on purpose: the new name must be stored between the request and its reply,
  // which the 300 ms delay keeps apart.
  const check = refreshUserSession();
  await backend.arrived('get-user-detail');
  await auth.setUserInfo({ ...session, name: 'Layla Al Haddad' });
  await check;

  expect(auth.user.name).toBe('Layla Al Haddad');
});

test('a seller session of an earlier version takes the phone from nobody who has signed in since', async () => {
  await auth.logoutUser();
  await storage.set(AppConstants.kUserDefaultsSellerToken, (await sessionOf(seller)).token);
  await storage.set(AppConstants.kUserDefaultsSellerPhone, '500000102');
  await backend.fault({ path: 'my-ads', delayMs: 300 });

  // The time limit is already over here, so loading ends at once while the takeover itself still
  // waits for the ads.
  const takeover = checkIsActiveSeller(Promise.resolve(), () => {});
  await backend.arrived('my-ads');
  await auth.setUserInfo(await sessionOf(buyer));
  await takeover;

  expect(auth.user.userId).toBe(buyer.id);
});
