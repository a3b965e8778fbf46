/*
 * Checks how the loose forms of a reply's values are brought to one form, and that missing members
 * are not invented.
 */
import { isYes, listOf, recordOf, toList, toNumber, toRecord, toText } from './reply-values';

test('a flag says no in as many ways as yes', () => {
  const no = [false, 0, '0', '', 'false', [], null, undefined];
  const yes = [true, 1, '1', 'true', 2, 'Yes', ['passed'], {}];
  expect([...no, ...yes].map(isYes)).toEqual([...no.map(() => false), ...yes.map(() => true)]);
});

test.each([
  [toNumber, [7, '7', '45,000', '0', '', ' ', null, 'many', []], [7, 7, 45_000, 0]],
  [toText, ['911', 911, 0, '', null, false, []], ['911', '911', '0', '', '', '', '']],
  [toList, [[1], [], '', 1, null, {}], [[1], [], [], [], [], []]],
  [toRecord, [{ a: 1 }, {}, [], null, '', 1], [{ a: 1 }, {}]],
])('%p reads %j', (read: (value: unknown) => unknown, values, expected) => {
  // The expected values are laid over a list of undefined, so each input beyond them must read as
  // undefined: toNumber gives that from "" onwards.
  expect(values.map(read)).toEqual(Object.assign(Array(values.length).fill(undefined), expected));
});

test('a record keeps what has no reader, and gains nothing', () => {
  const read = recordOf<{ id: number; price?: number; year?: number; tags?: string[] }>({
    price: toNumber,
    year: toNumber,
    tags: toList,
  });
  // A null is present, so its reader runs and makes it an empty list, while the absent year is
  // left out.
  expect(read({ id: 1, price: '5', tags: null })).toEqual({ id: 1, price: 5, tags: [] });
  expect(read([])).toBeUndefined();
  expect(listOf(read)([{ id: 1 }, null, { id: 2, price: 6 }])).toEqual([{ id: 1 }, { id: 2, price: 6 }]);
  // toEqual ignores members that are undefined, so only the key list proves that none were added.
  expect(Object.keys(read({ id: 1 }) ?? {})).toEqual(['id']);
});
