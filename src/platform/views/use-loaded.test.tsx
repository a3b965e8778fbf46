/*
 * Checks that the loading hook never shows a stale value and tries again after a failure once the
 * user returns. Fake timers matter, since the hook asks only from a timer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noteReturn } from '../device/next-return';
import { useLoaded } from './use-loaded';

jest.useFakeTimers();

/** The screen has been drawn. */
const settle = () => act(async () => jest.runAllTimers());

/**
 * A file whose arrival the test decides. `load` stays the same function, as the hook tells
 * requests apart by it.
 */
function slowFile(content: string) {
  const { promise, resolve } = Promise.withResolvers<string>();
  return {
    load: () => promise,
    arrive: () => act(async () => resolve(content)),
  };
}

test('gives only what was last asked for, whichever arrives first', async () => {
  const [first, second, third] = [slowFile('first'), slowFile('second'), slowFile('third')];
  const { result, rerender } = await renderHook(useLoaded<string>, { initialProps: first.load });
  await settle();
  await first.arrive();
  expect(result.current).toBe('first');

  // The first value is still held, but belongs to another `load`, so nothing is given.
  await rerender(second.load);
  await settle();
  expect(result.current).toBeUndefined();

  await rerender(third.load);
  await settle();
  await third.arrive();
  // The second arrives after it was replaced, and must not overwrite the third.
  await second.arrive();
  expect(result.current).toBe('third');
});

test('a failure gives nothing until the user returns', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('dots');
  const { result } = await renderHook(() => useLoaded<string>(load));
  await settle();
  expect(result.current).toBeUndefined();

  // Stands for the user's return, which sets off the second call, the one that succeeds.
  await act(noteReturn);
  expect(result.current).toBe('dots');
});
