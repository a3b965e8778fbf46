import type { Car } from '../market/car.ts';
import { drawCar } from '../market/draw-car.ts';
import { type Account, fullName } from '../people/accounts.ts';
import { yearOf } from '../time.ts';
import type { World } from '../world.ts';
import { blankAd, type Creation, justBegun } from './ad.ts';

export const sellerOf = (account: Account): Car['seller'] => ({
  name: fullName(account),
  phone: account.phone,
  accountId: account.id,
});

/** The car as it is before any inspection: no photos, no rating, and nothing that a buyer could have seen. */
export const asDraft = (car: Car): Car => ({
  ...car,
  ...blankAd(car.price),
  status: 'draft',
  creation: justBegun,
  rating: 0,
  priceDrop: undefined,
  badges: [],
  photoAngles: [],
  has3dView: false,
  hasHistoryReport: false,
});

type Described = Pick<Car, 'model' | 'year' | 'region'> & Partial<Car>;

/** What the seller did not say of the car is drawn. */
export function addDraft({ market, today }: World, seller: Car['seller'], described: Described) {
  const { model, year, region, specs, tier = 'inspected' } = described;
  const age = Math.max(yearOf(today) - year, 0);
  const drawn = drawCar(market.nextId(region), region, today, { model, age, tier, specs, status: 'live' });
  const car = { ...asDraft({ ...drawn, ...described }), seller, ...described };

  market.add(car);
  return car;
}

/** Begins an ad, and makes its sender a seller. */
export function openDraft(world: World, account: Account, described: Described) {
  account.isSeller = true;
  return addDraft(world, sellerOf(account), described);
}

/** Gives the owner of a number that has just been verified the ads which were begun under it. */
export function claimDrafts({ market }: World, account: Account) {
  for (const { id, seller } of market.drafts) {
    if (seller.accountId || seller.phone !== account.phone) continue;
    market.update(id, { seller: sellerOf(account) });
    account.isSeller = true;
  }
}

export function advanceDraft({ market }: World, car: Car, reached: Partial<Creation>) {
  market.update(car.id, { creation: { ...(car.creation ?? justBegun), ...reached } });
}
