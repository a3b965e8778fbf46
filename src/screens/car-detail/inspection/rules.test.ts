/*
 * Checks how scratch areas become rows, a short strip and a count of the rest.
 */
import { createScratchesData } from './rules';

const photos = (name: string, count: number) =>
  Array.from({ length: count }, (_, place) => `${name}${place}`);

test('the strip shows the first six photos of all areas, and each row counts those beyond its first', () => {
  const { rows, strip, beyondStrip } = createScratchesData({
    front: { heading: 'Front', items: [{ images: photos('a', 3) }, {}, { images: ['b'] }] },
    roof: { heading: 'Roof' },
    rear: { heading: 'Rear', items: [{ images: photos('c', 5) }] },
  });

  // The areas hold 4, 0 and 5 photos, 9 in all: six fill the strip and 3 are left over.
  expect(strip).toEqual(['a0', 'a1', 'a2', 'b', 'c0', 'c1']);
  expect(beyondStrip).toBe(3);
  expect(rows).toMatchObject([
    { title: 'Front', displayPhoto: 'a0', photosLength: 3 },
    { title: 'Roof', displayPhoto: '', photos: [] },
    { title: 'Rear', photos: photos('c', 5), photosLength: 4 },
  ]);
});

// JSON.parse returns any, which lets an empty array through where the type asks for an object.
test.each([undefined, {}, JSON.parse('[]')])('%j is no scratches', (scratches) => {
  expect(createScratchesData(scratches)).toEqual({ rows: [], strip: [], beyondStrip: 0 });
});
