/*
 * Pins the clock to a new year's night in Dubai and checks that the settings and the generated
 * cars agree on the newest year.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appConfigOf } from './views/app-config.ts';
import { createWorld } from './world.ts';

test('the year is that of a phone beside it, also in the hours when UTC is a year behind', (t) => {
  const { TZ } = process.env;
  t.after(() => (TZ === undefined ? delete process.env.TZ : Object.assign(process.env, { TZ })));
  // Has to precede the date below: 01:00 without an offset is read as local time, here 21:00 UTC
  // on 31 December 2026.
  process.env.TZ = 'Asia/Dubai';
  t.mock.timers.enable({ apis: ['Date'], now: new Date('2027-01-01T01:00') });

  const config = appConfigOf({ region: 'uae', origin: '/', language: 'en', languageId: 1 });
  const { cars } = createWorld(Date.now()).market;
  assert.deepEqual([config.max_year, Math.max(...cars.map(({ year }) => year))], ['2027', 2027]);
});
