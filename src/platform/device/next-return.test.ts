import { connectivity } from './connectivity';
import { noteReturn, retryAtReturns } from './next-return';

test('what has failed is asked for at each return until it comes, and never without a connection', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('busy')).mockResolvedValueOnce('there');
  retryAtReturns(load);
  const offline = jest.spyOn(connectivity, 'isConnected').mockResolvedValueOnce(false);

  const counts = [];
  for (const _ of ['offline', 'busy', 'there', 'done']) {
    await noteReturn();
    await new Promise(setImmediate);
    counts.push(load.mock.calls.length);
  }

  expect(counts).toEqual([0, 1, 2, 2]);
  offline.mockRestore();
});
