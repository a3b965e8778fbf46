import type { Car } from '../market/car.ts';
import { phonePrefixes } from '../market/places.ts';
import { demoAds } from '../selling/demo-ads.ts';
import { DAY, HOUR } from '../time.ts';
import type { World } from '../world.ts';
import { carOf, share } from './demo-deals.ts';
import type { Answer } from './offers.ts';

const NAMES = ['Yousef Amin', 'Mariam Adel', 'Tariq Hamdan', 'Salma Faris', 'Hassan Idris', 'Rana Mahmoud'];

/** Buyers without an account, each known by a number. Their times are counted back from the start. */
function strangersOn({ offers, shoppers }: World, car: Car) {
  const now = Date.now();
  const shopper = (who: number) => shoppers.of({ pushToken: `stranger-${car.region}-${who}` });

  return {
    car,
    /** The answer, if any, comes two hours later. */
    offer(who: number, price: number, hoursAgo: number, answer?: (at: number) => Answer) {
      const buyer = { name: NAMES[who] ?? '', phone: `${phonePrefixes[car.region]}50000091${who}` };
      const madeAt = now - hoursAgo * HOUR;
      offers.place({
        carId: car.id,
        buyer,
        price,
        payment: 'cash',
        madeAt,
        answer: answer?.(madeAt + 2 * HOUR),
      });
      shopper(who).carsOfInterest.push(car.id);
    },
    watch(who: number, daysAgo: number, targetPrice?: number) {
      shoppers.watchPrice(shopper(who), { carId: car.id, targetPrice, since: now - daysAgo * DAY });
    },
    wasNotified: (who: number) => shoppers.stopWatching(shopper(who), car.id, 'notified'),
  };
}

type Strangers = ReturnType<typeof strangersOn>;

/** The demo buyer watches this car too, for 95,000. */
function bargain({ offer, watch, wasNotified }: Strangers) {
  offer(0, 88_000, 10.5);
  offer(1, 81_000, 54, (at) => ({ status: 'counter', price: 87_000, at }));
  offer(1, 84_000, 20);
  offer(2, 93_000, 3 * 24, (at) => ({ status: 'accepted', isAutomatic: true, at }));
  offer(3, 86_500, 5 * 24, (at) => ({ status: 'invited', at }));
  offer(4, 70_000, 9 * 24, (at) => ({ status: 'rejected', at }));

  watch(0, 1, 97_500);
  watch(1, 4, 90_000);
  watch(2, 3);
  watch(3, 9);
  watch(5, 12, 105_000);
  wasNotified(5);
}

function watchClosely({ car, watch }: Strangers) {
  watch(0, 2, share(car, 0.96));
  watch(1, 8);
}

/** One offer so low that a counter near it is a large cut, and one too near the price for any. */
function offerAtBothEnds({ car, offer }: Strangers) {
  offer(0, share(car, 0.5), 47.2);
  offer(1, car.price - 500, 60);
}

/** The offers and price watchers on the demo sellers' ads. */
export function openDemoBargains(world: World) {
  for (const ads of Object.values(demoAds)) {
    const on = (carId: number) => strangersOn(world, carOf(world, carId));
    bargain(on(ads.bargaining));
    watchClosely(on(ads.sellerManaged));
    watchClosely(on(ads.withBadges));
    offerAtBothEnds(on(ads.expiring));
  }
}
