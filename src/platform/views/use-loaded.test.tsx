import { act, renderHook } from '@testing-library/react-native';
import { useLoaded } from './use-loaded';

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
  await first.arrive();
  expect(result.current).toBe('first');

  await rerender(second.load);
  expect(result.current).toBeUndefined();

  await rerender(third.load);
  await third.arrive();
  await second.arrive();
  expect(result.current).toBe('third');
});

test('a failure gives nothing and throws nothing', async () => {
  const file = slowFile('dots');
  const { result } = await renderHook(() => useLoaded(file.load));
  await file.fail();

  expect(result.current).toBeUndefined();
});
