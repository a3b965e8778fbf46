/*
 * Shows that the text "0" does not count as the number 0.
 */
import { runAs } from '@test/run-as';
import { getMilesShortForm } from './units';

test('only the number 0 means miles', () => {
  runAs();
  expect([0, '0', 1].map(getMilesShortForm)).toEqual(['mi', 'km', 'km']);
});
