import type { Car } from '../market/car.ts';
import { drawCar } from '../market/draw-car.ts';
import { type Account, fullName } from '../people/accounts.ts';
import { currentYear } from '../time.ts';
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

/** The ad that another one for the same model corrects: it has neither a booking nor an upload to lose. */
function correctedAd(
  { market, uploads }: World,
  { phone, accountId }: Car['seller'],
  { model, tier }: Pick<Car, 'model' | 'tier'>,
) {
  return market.drafts.find(
    ({ id, seller, creation, ...car }) =>
      car.model === model &&
      car.tier === tier &&
      seller.phone === phone &&
      // Who has not verified the number changes nobody's ad.
      (!seller.accountId || seller.accountId === accountId) &&
      !creation?.booking &&
      !creation?.isPaid &&
      !uploads.hasAnyOf(id),
  );
}

const otherAnswersIn = ({ availability, loan, warrantyTransfer }: Car): Partial<Car> => ({
  availability,
  loan,
  warrantyTransfer,
});

/** What the seller did not say of the car is drawn. */
export function addDraft(world: World, seller: Car['seller'], described: Described) {
  const { market, today } = world;
  const { model, year, region, specs, tier = 'inspected', creation = justBegun } = described;
  const earlier = correctedAd(world, seller, { model, tier });
  const age = Math.max(currentYear() - year, 0);
  const drawn = drawCar(earlier?.id ?? market.nextId(region), region, today, {
    model,
    age,
    tier,
    specs,
    status: 'live',
  });
  const car = {
    ...asDraft({ ...drawn, ...described }),
    seller,
    ...(earlier && otherAnswersIn(earlier)),
    creation: { ...creation, isSetUp: earlier?.creation?.isSetUp ?? creation.isSetUp },
  };

  market.add(car);
  return car;
}

/** Begins an ad, and makes its sender a seller. */
export function openDraft(world: World, account: Account, described: Described) {
  account.isSeller = true;
  return addDraft(world, sellerOf(account), described);
}

/** Gives the owner of a number that has just been verified the ads which were begun under it. */
export function claimDrafts(world: World, account: Account) {
  const { market } = world;
  const seller = sellerOf(account);
  for (const car of market.drafts) {
    if (car.seller.accountId || car.seller.phone !== account.phone) continue;
    const earlier = correctedAd(world, seller, car);
    if (earlier?.seller.accountId) market.update(earlier.id, { status: 'removed' });
    market.update(car.id, { seller });
    account.isSeller = true;
  }
}

export function advanceDraft({ market }: World, car: Car, reached: Partial<Creation>) {
  market.update(car.id, { creation: { ...(car.creation ?? justBegun), ...reached } });
}
