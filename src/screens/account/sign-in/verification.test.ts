import { useFakeFetch } from '@test/fake-fetch';
import { wasTold } from '@/network/request-failure';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { verifyCode } from './verification';

const server = useFakeFetch();
const auth = AuthenticationManager.sharedInstance;
const signIn = (userID: string) =>
  userID ? auth.setUserInfo({ userID, token: `session of ${userID}` }) : auth.expireSession();

test.each([
  ['nobody', '', '', 'signed in', '7'],
  ['somebody who has signed in since', '', '8', 'failed quietly', '8'],
  ['its own user, who has signed in since', '', '7', 'signed in', '7'],
  ['the user of before', '8', '8', 'signed in', '7'],
  ['nobody, since the session of before has ended', '8', '', 'signed in', '7'],
])('a right code that meets %s', async (_, before, meanwhile, outcome, after) => {
  await signIn(before);
  server.answer({ body: { status: 'success', userID: 7, token: 'session of 7' } });
  const contact = { name: 'Sara', email: 'sara@example.com', phone: '501234567' };
  const verification = verifyCode({ code: '1234', mode: 'Manual', contact }).then(
    () => 'signed in',
    (error) => wasTold(error) && 'failed quietly',
  );
  await signIn(meanwhile);

  expect(await verification).toBe(outcome);
  expect(auth.user.userId).toBe(after);
});
