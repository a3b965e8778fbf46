/*
 * Checks when an unsent entry outlives a reload of its record and when it gives way. Entries live
 * outside the component under a name, so the one used here is cleared before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { forgetUnsent, useUnsent } from './unsent';

type Slots = string[];

beforeEach(() => forgetUnsent('times'));

/** A form that starts from a record, and is opened anew by `open`. */
async function openForm(record: Slots) {
  // The sorted copy is the meaning, so ['noon', 'morning'] and ['morning', 'noon'] count as the
  // same saved record.
  const useForm = (saved: Slots) => useUnsent('times', saved, [...saved].sort());
  const { result, rerender, unmount } = await renderHook(useForm, { initialProps: record });
  return {
    shown: () => result.current[0],
    enter: (slots: Slots) => act(() => result.current[1](slots)),
    load: (saved: Slots) => rerender(saved),
    leave: () => unmount(),
  };
}

test('an entry made after a save outlasts its reload, however the record writes what was sent', async () => {
  const form = await openForm([]);
  await form.enter(['noon', 'morning']);
  await form.load(['noon', 'morning']);
  await form.enter(['noon']);
  await form.load(['morning', 'noon']);
  expect(form.shown()).toEqual(['noon']);

  // Unmounting does not remove a named entry, so the second form finds it again.
  await form.leave();
  expect((await openForm(['morning', 'noon'])).shown()).toEqual(['noon']);
});

test('something else that was saved takes its place', async () => {
  const form = await openForm([]);
  await form.enter(['noon']);
  await form.load(['evening']);
  expect(form.shown()).toEqual(['evening']);
});
