import { settle, useFakeFetch } from '@test/fake-fetch';
import { NetworkManager } from '@/network/network-manager';
import { sessionRefusal } from '@/network/session-refusal';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { endRefusedSession } from './expired-session';

const server = useFakeFetch();
const REFUSED = { response: 'Invalid Credentials.' };

test('a token that the backend gives again is refused anew, but not by a reply to the session before', async () => {
  sessionRefusal.fill(endRefusedSession);
  const auth = AuthenticationManager.sharedInstance;
  const signIn = async () => {
    server.answer({});
    await auth.setUserInfo(
      { name: 'Layla', phone: '500000101', email: 'l@a.ae', token: 'same', userID: 7 },
      true,
    );
    await settle();
  };
  const ask = () =>
    NetworkManager.performPostRequest({ url: 'https://backend/price', data: {} }).catch(() => 'refused');

  await signIn();
  const late = Promise.withResolvers<Response>();
  jest.mocked(fetch).mockReturnValueOnce(late.promise);
  const lateRequest = ask();
  await settle();
  server.answer({ body: REFUSED });
  await ask();
  expect(auth.token).toBe('');

  await signIn();
  late.resolve(new Response(JSON.stringify(REFUSED)));
  await lateRequest;
  expect(auth.token).toBe('same');

  server.answer({ body: REFUSED });
  await ask();
  expect(auth.token).toBe('');
});
