/*
 * Pins which badge wins among several deal flags, and which badge belongs to a guidance label.
 */
import { DealTypeHelper } from './deal-type-helper';

// Flags may be numbers or strings, and "0" and an empty string count as unset. The third row has
// two flags set: fair beats great.
test.each([
  [{ great_deal: 1 }, 'price_guidance_1', '0'],
  [{ good_deal: '1', great_deal: '0' }, 'price_guidance_2', '45'],
  [{ fair_deal: 1, great_deal: 1 }, 'price_guidance_3', '90'],
  [{ pricey_deal: 1, fair_deal: 0, good_deal: '' }, undefined, undefined],
  [undefined, undefined, undefined],
])('the flags %j give the badge %s', (flags, label, rotation) => {
  const deal = DealTypeHelper.getDealTypeInfo(flags);

  expect([deal.label, deal.rotation]).toEqual([label, rotation]);
});

test('the fourth guidance label is "above", never "pricey", and an unknown one is nothing', () => {
  expect(DealTypeHelper.getBadgeByGuidance('price_guidance_4')).toEqual(DealTypeHelper.getAboveDealObj());
  expect(DealTypeHelper.getBadgeByGuidance('price_guidance_5')).toBeUndefined();
});
