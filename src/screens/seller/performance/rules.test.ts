import { runAs } from '@test/run-as';
import { tilesOf } from './rules';

const watchers = { buyerOffers: [{ id: 1 }, { id: 2 }], offersWithoutPrice: [{ id: 3 }] };

test.each([
  [{ ...watchers, total_unique_tracking_price: 0 }, 1, '0 watching price', undefined],
  [watchers, 1, '3 watching price', 'watchers'],
  [{ total_unique_offers_received: '1' }, 4, '1 offer received', 'offers'],
  [{}, 4, '0 offers received', undefined],
  [{ totalViews: 'many' }, 0, '0 viewed', undefined],
])('of %j, tile %i reads %p and leads to %p', (ad, place, title, leadsTo) => {
  runAs();
  expect(tilesOf(ad)[place]).toMatchObject({ title, leadsTo });
});
