/*
 * Runs changes through `runChange` and checks who hears the outcome: a form registered with
 * `addSender`, a toast or an alert. Toasts are gathered in `told`, which is emptied before each
 * test. The open alert, the registered senders and the signed-in user live in modules and outlast
 * a test, so the tests close their alerts and remove their senders themselves. Changes of one name
 * exclude each other, while those that share `sets` queue up, and both rules are tested with
 * promises that overlap.
 */
import { onToast } from '@/components/toasts/toasts';
import { Refusal, RequestFailure } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { NO_USER } from '@/store/user/user';
import { addSender, isUnderWay, runChange, Stopped } from './changes';
import { isSet } from './in-turn';

const told: (string | undefined)[] = [];
onToast(({ message }) => told.push(message));
// Emptied in place, because the toast listener goes on pushing to this same array.
beforeEach(() => told.splice(0));

const signIn = (userId: string) => {
  AuthenticationManager.sharedInstance.user = { ...NO_USER, userId };
};

test.each([
  ['the same buyer', '7', '7', ['Sent']],
  ['a guest who has signed in since', '', '7', ['Sent']],
  ['nobody, after a log-out', '7', '', []],
  ['the next person on the phone', '7', '8', []],
])('an outcome is told to %s', async (_, before, after, expected) => {
  signIn(before);
  // `runChange` remembers the person before its first await, so both changes belong to `before`,
  // although `signIn(after)` runs ahead of their outcomes.
  const change = runChange('offer 1', async () => 'Sent');
  const failure = runChange('offer 2', () => Promise.reject(new Refusal('Not today')));
  signIn(after);
  await Promise.all([change, failure]);

  expect(told).toEqual(expected);
  expect(alert.current()?.message).toBe(expected.length > 0 ? 'Not today' : undefined);
  alert.close();
});

test('a user whose session ends meanwhile hears the outcome all the same', async () => {
  const auth = AuthenticationManager.sharedInstance;
  await auth.setUserInfo({ userID: '7', token: 'own' });
  // The session ends inside the change itself. The token is gone by the time of the outcome, yet
  // the user still counts as the same person.
  await runChange('fee', () => auth.expireSession().then(() => 'Paid'));
  expect([auth.token, told]).toEqual(['', ['Paid']]);
});

test('a change is sent once while it is under way, also from a form opened since, which then ends', async () => {
  const send = jest.fn(async () => 'Sent');
  const onDone = jest.fn();
  const change = runChange('offer 1', send);
  // Registered after the change was sent: senders are looked up when it ends, so this form hears
  // of it too. The second `runChange` returns at once, without calling `send`.
  const removeForm = addSender('offer 1', { isInFront: () => true, close() {}, options: () => ({ onDone }) });
  void runChange('offer 1', send);
  expect(isUnderWay('offer 1')).toBe(true);
  await change;

  expect([send.mock.calls.length, onDone.mock.calls, told]).toEqual([1, [['Sent']], []]);
  removeForm();
  // With the form removed nobody has an `onDone`, so the same success goes to a toast.
  await runChange('offer 1', send);
  expect(told).toEqual(['Sent']);
});

test('a form that lies under another screen closes; one that failed stays, and so does a chat', async () => {
  const [form, chat] = [jest.fn(), jest.fn()];
  const isInFront = () => false;
  const removals = [
    addSender('offer 1', { isInFront, close: form, options: () => ({ onDone() {} }) }),
    addSender('offer 1', { isInFront, close: chat, options: () => ({ onDone() {}, staysOpen: true }) }),
  ];
  const refusal = { status: 401, data: { app_update_required: true } } as RequestFailure['response'];
  // A failure closes no sender, covered or not. Neither has an `onFailed` in front, so the alert
  // tells it, here with two buttons because of the update flag.
  await runChange('offer 1', () => Promise.reject(new RequestFailure('', { response: refusal })));
  expect(form).not.toHaveBeenCalled();
  expect(alert.current()?.buttons).toHaveLength(2);
  alert.close();

  // Both senders are covered and have an `onDone`, so only `staysOpen` keeps the chat from closing
  // as the form does.
  await runChange('offer 1', async () => 'Sent');
  expect([form.mock.calls.length, chat.mock.calls.length]).toEqual([1, 0]);
  for (const remove of removals) remove();
});

test('a screen puts right what it shows of its change, in front or covered, and with or without words', async () => {
  const ended = jest.fn();
  const remove = addSender('fee 1', {
    isInFront: () => false,
    close() {},
    options: () => ({ onEnd: ended }),
  });
  // Without a message nothing is told, but `onEnd` has already run by then.
  await runChange('fee 1', async () => undefined);
  await runChange('fee 1', () => Promise.reject(new Refusal('Declined')));
  expect(ended.mock.calls).toEqual([['done'], ['failed']]);
  alert.close();
  // `Stopped` reaches `onEnd` as its own outcome and ends there, with neither alert nor toast.
  await runChange('fee 1', () => Promise.reject(new Stopped()));
  expect([ended.mock.lastCall, alert.current(), told]).toEqual([['stopped'], undefined, []]);
  remove();
});

test('of two senders on one screen the one with something to show tells the outcome', async () => {
  const onDone = jest.fn();
  const isInFront = () => true;
  // The first sender is in front as well but has no `onDone`, so the search passes it over and
  // takes the second.
  const removals = [{}, { onDone }].map((endings) =>
    addSender('badge 1', { isInFront, close() {}, options: () => endings }),
  );
  await runChange('badge 1', async () => 'Applied');
  expect([onDone.mock.calls, told]).toEqual([[['Applied']], []]);
  for (const remove of removals) remove();
});

test('what sets the same thing goes out in order, and is put together in its turn', async () => {
  const sets = 'prices 1';
  let price = 100;
  // Reads the price when it is called, not when it is made. The second save is called only after
  // the first has set 90, so it reports "90 to 95"; called at once it would have started from 100.
  const save = (next: number, wait: Promise<unknown>) => async () => {
    const before = price;
    await wait;
    price = next;
    return `${before} to ${next}`;
  };
  const slow = Promise.withResolvers<void>();
  const first = runChange('portal', save(90, slow.promise), { sets });
  const second = runChange('watchers', save(95, Promise.resolve()), { sets });
  slow.resolve();
  expect(await isSet(sets)).toBe(true);
  await Promise.all([first, second]);
  expect(told).toEqual(['100 to 90', '90 to 95']);

  void runChange('portal', () => Promise.reject(new Refusal('Too low')), { sets });
  void runChange('watchers', async () => 'Saved', { sets });
  // The first wait gives false although the later request succeeds, because a turn passes on the
  // failure of the one before it. By the second wait that queue is over and forgotten, and a thing
  // that nobody sets counts as set.
  expect([await isSet(sets), await isSet(sets)]).toEqual([false, true]);
  alert.close();
});

test.each([
  ['the same', 'Monday', true],
  ['something else', 'Wednesday', false],
])('a form that holds %s by then, in front and covered', async (_, day, isEnded) => {
  const [shown, close, forget] = [jest.fn(), jest.fn(), jest.fn()];
  // `holds` is compared as JSON, in which an undefined entry becomes null on both sides and so
  // still matches.
  const sent = { holds: ['Monday', undefined], forget };
  const options = () => ({ holds: [day, undefined], onDone: shown, onFailed: shown });
  let isInFront = true;
  const remove = addSender('test drive 1', { isInFront: () => isInFront, close, options });

  await runChange('test drive 1', async () => 'Sent', sent);
  await runChange('test drive 1', () => Promise.reject(new Refusal('Not today')), sent);
  // A matching form is shown the success and the refusal, 2 calls. One that holds another day is
  // left out, so the success becomes a toast and the refusal an alert.
  expect([shown.mock.calls.length, told]).toEqual(isEnded ? [2, []] : [0, ['Sent']]);
  alert.close();

  isInFront = false;
  await runChange('test drive 1', async () => 'Sent', sent);
  // Only successes clear the text: one in front and one covered make 2. The form with another day
  // is neither closed nor cleared, as its user is still busy with it.
  expect([close, forget].map((each) => each.mock.calls.length)).toEqual(isEnded ? [1, 2] : [0, 0]);

  remove();
  await runChange('test drive 1', async () => 'Sent', sent);
  // With no sender left, no form can still need the text, so it is cleared in both cases: 2 + 1
  // and 0 + 1.
  expect(forget).toHaveBeenCalledTimes(isEnded ? 3 : 1);
});
