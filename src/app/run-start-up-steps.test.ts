/*
 * Runs four steps through runStartUpSteps against the real crash journal and checks what finished,
 * in which order, and how many failures were reported.
 */
import { crashJournal } from '@/platform/services/crash-journal';
import { runStartUpSteps } from './run-start-up-steps';

test('steps wait only for awaited ones, and a failure is reported and stops nothing', async () => {
  const done: string[] = [];
  const after = (ms: number, name: string) => () =>
    new Promise((resolve) => setTimeout(() => resolve(done.push(name)), ms));

  await runStartUpSteps([
    { name: 'endless', run: () => new Promise(() => {}) },
    { name: 'slow', run: after(20, 'slow'), isAwaited: true },
    { name: 'broken', run: () => Promise.reject(new Error('broken')), isAwaited: true },
    { name: 'last', run: () => done.push('last') },
  ]);

  // 'endless' never settles and 'broken' rejects, so neither adds its name; 'slow' needs 20 ms yet
  // still precedes 'last'.
  expect(done).toEqual(['slow', 'last']);
  expect(crashJournal.entries.filter((entry) => entry.kind === 'report')).toHaveLength(1);
});
