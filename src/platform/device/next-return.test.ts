/*
 * Runs a load that fails a set number of times and counts its calls after the first attempt and
 * after each return. The loads still due are kept in the module, so the tests share them.
 */
import { connectivity } from './connectivity';
import { EmptyReply, loadUntilThere, noteReturn } from './next-return';

const BUSY = new Error('busy');
const GONE = Object.assign(new Error('gone'), { response: { status: 404 } });

test.each([
  ['fails', [BUSY, BUSY], [1, 2, 3, 3]],
  ['is gone', [BUSY, GONE], [1, 2, 2, 2]],
  [
    'has come to a dead session',
    [{ request: 'banners', error: { response: { status: 401 } } }],
    [1, 1, 1, 1],
  ],
  ['is empty', [new EmptyReply(), new EmptyReply()], [1, 2, 2, 2]],
])(
  'what %s is asked for at each return until it is there or answered for good',
  async (_, failures, counts) => {
    // The queued failures are used up first, then it resolves: two BUSY give 1, 2, 3 calls, and
    // the third succeeds, so the count stays at 3.
    const load = jest.fn().mockResolvedValue('there');
    for (const failure of failures) load.mockRejectedValueOnce(failure);

    expect(await loadUntilThere(load)).toBe(failures[0]);
    const asked = [load.mock.calls.length];
    for (const _ of counts.slice(1)) {
      await noteReturn();
      // noteReturn does not wait for the loads, so this lets a failed one become due again before
      // the next return.
      await new Promise(setImmediate);
      asked.push(load.mock.calls.length);
    }

    expect(asked).toEqual(counts);
  },
);

test('without a connection nothing is asked for', async () => {
  const load = jest.fn().mockRejectedValueOnce(BUSY);
  await loadUntilThere(load);
  // Only the first check is offline, and the load must stay due through it for the second return
  // to find it.
  const offline = jest.spyOn(connectivity, 'isConnected').mockResolvedValueOnce(false);

  await noteReturn();
  expect(load).toHaveBeenCalledTimes(1);
  await noteReturn();
  expect(load).toHaveBeenCalledTimes(2);
  offline.mockRestore();
});
