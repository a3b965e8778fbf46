/*
 * Checks how a refused token ends the session, with a fake server and the real handler filled into
 * the request layer. Each test signs in first, then lets a request be refused and reads the token
 * or `hasExpired`.
 */
import { settle, useFakeFetch } from '@test/fake-fetch';
import { NetworkManager } from '@/network/network-manager';
import { sessionRefusal } from '@/network/session-refusal';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { leaveSession } from '@/store/user/leave-session';
import { endRefusedSession } from './expired-session';

const server = useFakeFetch();
const REFUSED = { response: 'Invalid Credentials.' };
const auth = AuthenticationManager.sharedInstance;
sessionRefusal.fill(endRefusedSession);

async function signIn() {
  server.answer({});
  await auth.setUserInfo(
    { name: 'Layla', phone: '500000101', email: 'l@a.ae', token: 'same', userID: 7 },
    true,
  );
  await settle();
}

const ask = () =>
  NetworkManager.performPostRequest({ url: 'https://backend/price', data: {} }).catch(() => 'refused');

test('a token that the backend gives again is refused anew, but not by a reply to the session before', async () => {
  await signIn();
  const late = Promise.withResolvers<Response>();
  // Only the next fetch gets this pending reply; `settle` below lets the late request take it
  // before the second one is sent.
  jest.mocked(fetch).mockReturnValueOnce(late.promise);
  const lateRequest = ask();
  await settle();
  server.answer({ body: REFUSED });
  await ask();
  expect(auth.token).toBe('');

  await signIn();
  // The old refusal arrives when the same token text is valid again, so comparing tokens is not
  // enough: the session must differ too.
  late.resolve(new Response(JSON.stringify(REFUSED)));
  await lateRequest;
  expect(auth.token).toBe('same');

  server.answer({ body: REFUSED });
  await ask();
  expect(auth.token).toBe('');
});

test('whoever is ending the session hears of a refusal only once that has failed', async () => {
  await signIn();
  server.answer({ body: REFUSED });
  const logOut = async () => {
    expect(await ask()).toBe('refused');
    throw new Error('The reply was lost');
  };
  // `hasExpired` is read as soon as leaving fails and is still false; the refusal held back is
  // handled afterwards, within `settle`.
  const left = leaveSession(logOut, () => auth.logoutUser()).catch(() => auth.hasExpired);
  expect(await left).toBe(false);
  await settle();
  expect(auth.hasExpired).toBe(true);
});
