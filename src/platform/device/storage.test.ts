/*
 * Checks that text which is no JSON, or JSON of another shape, reads as missing.
 */
import { storage } from './storage';

test.each(['{broken', '"a text"', '7', 'null'])(
  'stored %s reads as a missing list and a missing record',
  async (text) => {
    await storage.set('key', text);
    expect(await storage.getItems('key')).toEqual([]);
    expect(await storage.getObject('key')).toBeNull();
  },
);
