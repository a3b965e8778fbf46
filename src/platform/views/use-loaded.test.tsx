import { act, renderHook } from '@testing-library/react-native';
import { useLoaded } from './use-loaded';

jest.useFakeTimers();

/** The screen has been drawn. */
const settle = () => act(async () => jest.runAllTimers());

function slowFile(content: string) {
  const { promise, resolve, reject } = Promise.withResolvers<string>();
  return {
    load: () => promise,
    arrive: () => act(async () => resolve(content)),
    fail: () => act(async () => reject(new Error('offline'))),
  };
}

test('gives only what was last asked for, whichever arrives first', async () => {
  const [first, second, third] = [slowFile('first'), slowFile('second'), slowFile('third')];
  const { result, rerender } = await renderHook(useLoaded<string>, { initialProps: first.load });
  await settle();
  await first.arrive();
  expect(result.current).toBe('first');

  await rerender(second.load);
  await settle();
  expect(result.current).toBeUndefined();

  await rerender(third.load);
  await settle();
  await third.arrive();
  await second.arrive();
  expect(result.current).toBe('third');
});

test('a failure gives nothing and throws nothing', async () => {
  const file = slowFile('dots');
  const { result } = await renderHook(() => useLoaded(file.load));
  await settle();
  await file.fail();

  expect(result.current).toBeUndefined();
});
