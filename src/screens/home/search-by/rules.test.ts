/*
 * Checks how presets become filters, under a configuration and a clock that the tests set
 * themselves.
 */
import { runAs } from '@test/run-as';
import { filtersOf } from './rules';
import { searchByCondition, searchByLifeStyleFilters } from './tables';

/**
 * Searches both tables that hold presets. A key that is in neither gives undefined, hence the `?.`
 * below.
 */
const presetOf = (key: string) =>
  [...searchByCondition, ...searchByLifeStyleFilters]
    .filter((entry) => 'fKey' in entry && entry.fKey === key)
    .map(filtersOf)[0];

test('a preset takes its makes and models from the configuration, and does without them', () => {
  runAs({ config: { family_sized_makes: [{ Make: 'Toyota', Model: 'Land Cruiser' }, { Make: 'Kia' }] } });
  expect(presetOf('familySized')?.makeModelTags).toEqual(['toyota land-cruiser', 'kia']);
  // Nothing is configured for this key, so the tags are an empty list and not missing.
  expect(presetOf('luxury')).toEqual({ makeModelTags: [] });
});

test("a condition counts its years back from the device's date", () => {
  jest.useFakeTimers({ now: new Date(2031, 0, 1) });
  // 2031 - 2 = 2029 and 2031 - 5 = 2026.
  expect([presetOf('likeNew')?.yearMinValue, presetOf('somewhatPicky')?.yearMinValue]).toEqual([2029, 2026]);
  jest.useRealTimers();
});
