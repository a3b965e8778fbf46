/*
 * Applies and removes the badges a seller can put on an ad, and marks a car as eligible for one.
 * Applying and marking share `objectionTo`, so both refuse for the same reasons. Each change is
 * built by `changedBadge` and stored through `market.update`.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { Car } from '../../market/car.ts';
import { earnsNegotiable, earnsPriceDropped } from '../../market/pricing.ts';
import { activeBadge, changedBadge, type SellerBadgeName } from '../../selling/ad.ts';
import { wording } from '../../wording.ts';
import { id, inHeader } from '../operation.ts';
import { notPublished, onOwnCar, refused, saved } from '../seller-operation.ts';

const words = {
  unearned: wording('Your car has not earned this badge yet.', 'سيارتك غير مؤهلة لهذه الشارة بعد.'),
  onlyOnce: wording('This badge can only be applied once.', 'تُفعّل هذه الشارة مرة واحدة فقط.'),
  wrongDays: wording('This badge cannot run for that long.', 'هذه المدة غير متاحة لهذه الشارة.'),
};

/**
 * Both ends are inclusive, and equal ends fix the length: "negotiable" runs for 10 days and no
 * other number, "urgent_sales" for 3 to 10. The latter needs no earning.
 */
const RULES: Record<SellerBadgeName, { leastDays: number; mostDays: number; isEarned(car: Car): boolean }> = {
  negotiable: { leastDays: 10, mostDays: 10, isEarned: earnsNegotiable },
  price_dropped: { leastDays: 7, mostDays: 7, isEarned: earnsPriceDropped },
  urgent_sales: { leastDays: 3, mostDays: 10, isEarned: () => true },
};

/**
 * Must follow `SellerBadgeName`. A new name there forces an entry in `RULES`, but nothing forces
 * one here.
 */
const badgeName = z.enum(['negotiable', 'price_dropped', 'urgent_sales']);
const credential = inHeader('secretKey');

/** Why the car cannot have this badge; nothing if it can. */
function objectionTo(car: Car, name: SellerBadgeName) {
  // The order matters: a draft is refused first, and a used "negotiable" badge is refused even if
  // the car is marked as eligible.
  const { wasActive, isEligible } = car.sellerBadges[name];
  if (car.status === 'draft') return notPublished;
  if (name === 'negotiable' && wasActive) return words.onlyOnce;
  return isEligible || RULES[name].isEarned(car) ? undefined : words.unearned;
}

export const badgeOperations = [
  // The empty type is the deal badge, which comes with the price.
  onOwnCar.post(
    Endpoints.APPLE_BADGE,
    { input: { type: badgeName.or(z.literal('')), days: id.or(z.literal('')) } },
    ({ input: { type, days }, car, world, language }) => {
      if (type === '') return saved;
      const objection = objectionTo(car, type);
      if (objection) return refused(objection[language]);
      // "" is ruled out first, so the comparisons see numbers. For "urgent_sales" 2 and 11 are
      // refused, 3 and 10 pass.
      if (days === '' || days < RULES[type].leastDays || days > RULES[type].mostDays) {
        return refused(words.wrongDays[language]);
      }
      world.market.update(car.id, changedBadge(car, type, activeBadge(days, Date.now())));
      return saved;
    },
  ),

  onOwnCar.post(
    Endpoints.REMOVE_BADGE,
    { credential, input: { type: badgeName } },
    ({ input, car, world }) => {
      // Asks for no objection, so removing a badge that is not running also answers with success.
      world.market.update(car.id, changedBadge(car, input.type, { lastDay: undefined }));
      return saved;
    },
  ),

  onOwnCar.post(
    Endpoints.SET_BADGE_ELIGIBLE,
    { credential, input: { type: badgeName } },
    ({ input, car, world, language }) => {
      const objection = objectionTo(car, input.type);
      if (objection) return refused(objection[language]);
      // The mark outlasts its reason: `objectionTo` accepts it later even if the car's price no
      // longer earns the badge.
      world.market.update(car.id, changedBadge(car, input.type, { isEligible: true }));
      return saved;
    },
  ),
];
