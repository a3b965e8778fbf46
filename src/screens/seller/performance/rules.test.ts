import { runAs } from '@test/run-as';
import { tilesOf } from './rules';

const watchers = { buyerOffers: [{ id: 1 }, { id: 2 }], offersWithoutPrice: [{ id: 3 }] };
const ended = { archivedOffers: [{ id: 4 }] };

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
