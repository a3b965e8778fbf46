/*
 * Checks the filter language from both sides. Each case in the table builds one test from its
 * parameters and runs it over four small records, and a second test feeds in malformed text that
 * must be refused.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Filters, readFilters } from './filters.ts';

/**
 * The gaps matter: `c` has an empty `cash`, which must not count as 0, and `d` lacks most
 * attributes, so it shows that a missing one matches neither a number nor the word "undefined".
 */
const records = [
  { id: 'a', used: 1, fuel: 'Hybrid', body: 'pick-up', rate: 4.5, cash: '0', city: 3, _tags: ['kia', 'c-1'] },
  { id: 'b', used: 1, fuel: 'Petrol', body: 'suv', rate: 4.4, cash: '1', city: 6, _tags: ['kia k5', 'c-2'] },
  { id: 'c', used: 0, fuel: 'Electric', body: 'suv', rate: 5, cash: '', city: 3, _tags: ['bmw', 'c-3'] },
  { id: 'd', used: 1, fuel: 'Electric', BRAND: 'ORA' },
];

/**
 * `found` lists the ids in record order. The third case shows that OR binds tighter: used AND
 * (Hybrid OR Electric) gives "ad", whereas the usual precedence would let in `c` as well.
 */
const cases: [Filters, found: string][] = [
  [{}, 'abcd'],
  [{ filters: 'used = 1' }, 'abd'],
  [{ filters: 'used=1 AND fuel:Hybrid OR fuel:Electric' }, 'ad'],
  [{ filters: 'fuel:Petrol OR (fuel:Electric) AND used=1 AND (city=6 OR city=3)' }, 'b'],
  [{ filters: 'used = 1 AND  rate>4.4 AND rate<=5 AND cash = 0' }, 'a'],
  [{ filters: 'rate:4.5 TO 5' }, 'ac'],
  [{ filters: 'rate>=0' }, 'abc'],
  [{ filters: 'cash=0' }, 'a'],
  [{ filters: 'body:PICK-UP' }, 'a'],
  [{ filters: 'BRAND:ORA' }, 'd'],
  [{ facetFilters: [['body:suv', 'body:pick-up'], 'city:3'] }, 'ac'],
  [{ facetFilters: ['body:undefined'] }, ''],
  [{ numericFilters: ['used=1', ['city=6', 'rate>=4.5']] }, 'ab'],
  [{ tagFilters: [[], []] }, 'abcd'],
  [
    {
      tagFilters: [
        ['kia', 'bmw'],
        ['c-2', 'c-3'],
      ],
    },
    'c',
  ],
  [{ tagFilters: [['KIA']] }, ''],
  [{ filters: 'used=1', facetFilters: ['body:suv'], numericFilters: ['city>1'], tagFilters: ['c-2'] }, 'b'],
];

for (const [filters, found] of cases) {
  test(`${JSON.stringify(filters)} finds "${found}"`, () => {
    assert.equal(
      records
        .filter(readFilters(filters))
        .map(({ id }) => id)
        .join(''),
      found,
    );
  });
}

test('what is outside the language is refused', () => {
  // Some of these look sound elsewhere: lower-case `and` is no keyword here, and brackets may not
  // hold an AND.
  const expressions = [
    'used',
    'used = one',
    'used = 1 AND',
    'AND used = 1',
    'used = 1 AND AND city = 3',
    'used = 1 and city = 3',
    'used = 1 city = 3',
    'used = 1 (city = 3)',
    '(used = 1',
    'used = 1)',
    'used = 1 AND ()',
    '(used = 1 AND city = 3) OR city = 6',
    '1735200000 TO 1734595200',
    'rate:4 TO',
    'rate>NaN',
    'fuel:',
  ];
  // The lists have forms of their own: a facet needs a colon, and a numeric entry needs a number.
  const malformed: Filters[] = [
    ...expressions.map((filters) => ({ filters })),
    { facetFilters: ['suv'] },
    { numericFilters: [['fuel:Hybrid']] },
    { numericFilters: ['city=undefined'] },
  ];
  for (const filters of malformed) {
    // Reading alone must throw, before any record is tested. Only the error's `status` is
    // compared.
    assert.throws(() => readFilters(filters), { status: 400 }, JSON.stringify(filters));
  }
});
