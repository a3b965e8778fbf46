/*
 * Checks the wording, the counts and the destinations of the tiles, in English and in Arabic.
 */
import { runAs } from '@test/run-as';
import { tilesOf } from './rules';

const watchers = { buyerOffers: [{ id: 1 }, { id: 2 }], offersWithoutPrice: [{ id: 3 }] };
const ended = { archivedOffers: [{ id: 4 }] };

// The second value is the tile's index: 0 is views, 1 price watchers, 4 offers. Two priced offers
// and one without a price make 3 watchers, while an archived one adds none.
test.each([
  [ended, 1, '0 watching price', undefined],
  [{ ...watchers, ...ended }, 1, '3 watching price', 'watchers'],
  [{ total_unique_offers_received: '1' }, 4, '1 offer received', 'offers'],
  [{}, 4, '0 offers received', undefined],
  [{ totalViews: 'many' }, 0, '0 viewed', undefined],
])('of %j, tile %i reads %p and leads to %p', (ad, place, title, leadsTo) => {
  runAs();
  expect(tilesOf(ad)[place]).toMatchObject({ title, leadsTo });
});

test.each([
  [1, '1 مشاهدة', '1 مشاهدة لرقم الجوال'],
  [5, '5 مشاهدات', '5 مشاهدات لرقم الجوال'],
  [66, '66 مشاهدة', '66 مشاهدة لرقم الجوال'],
])('%i views are counted as Arabic does', (total, views, ofNumber) => {
  runAs({ language: 'ar' });
  const [first, , phone] = tilesOf({ totalViews: total, total_phone_number_viewed: total }, true);
  expect([first?.title, phone?.title]).toEqual([views, ofNumber]);
});
