/*
 * Checks how parseData turns the backend's notices into rows, including unknown, empty, dismissed
 * and absent ones.
 */
import { runAs } from '@test/run-as';
import { parseData } from './rules';

/**
 * The key "constructor" exists on every plain object, so it would expose a lookup of kinds that
 * used one instead of a Map.
 */
const notification = {
  lastPrice: [
    { id: 1, content: 'Old' },
    { id: 2, content: 'New' },
  ],
  constructor: [{ id: 3, content: 'Of a kind to come' }],
  trim: [],
};

test('each kind of notice gives one row, with its last entry', () => {
  runAs({ language: 'en' });
  expect(parseData({ notification })).toEqual([
    { type: 'lastPrice', title: 'Last Price', content: 'New', id: 2 },
    { type: 'constructor', title: '', content: 'Of a kind to come', id: 3 },
    { type: 'trim', title: 'Trim', content: '', id: '' },
  ]);
  // Dismissed notices and a missing record both give an empty list.
  expect([parseData({ notification, dismissed: 1 }), parseData({})]).toEqual([[], []]);
});
