/*
 * Describes one car of each kind and fixes the id under which it is found. The order of the table
 * gives the ids, and demoCarWishes pairs each id with its wishes, so the two cannot drift apart.
 * Both regions get the same kinds.
 */
import type { Region } from '../src/platform/default-settings.ts';
import type { Wishes } from './market/draw-car.ts';

const financed = { cashOnly: false, hasPriceGuidance: true };
/**
 * A kind that differs spreads this first and overrides a trait after it, since the later value
 * wins: that is how the inspected car gets its 3D view.
 */
const usual = { ...financed, has3dView: false, hasAssistant: true };
const ordinaryDealer = { isPartner: false, showsFeatures: true, takesReservations: false };

/** Add new kinds at the end: a car's id is its place in this table. */
const kinds = {
  /** With a 3D view, the assistant, a loan and a reservation. */
  inspected: { model: 'Land Cruiser', age: 3, tier: 'inspected', traits: { ...usual, has3dView: true } },
  withoutAssistant: { model: 'Camry', age: 2, tier: 'inspected', traits: { ...usual, hasAssistant: false } },
  sellerManaged: {
    model: 'Corolla',
    age: 4,
    tier: 'seller-managed',
    traits: { ...financed, hasHistoryReport: false },
  },
  /** Only KSA has such reports. */
  withHistoryReport: {
    model: 'Altima',
    age: 4,
    tier: 'seller-managed',
    traits: { ...financed, hasHistoryReport: true },
  },
  dealer: { model: 'Patrol', age: 3, tier: 'dealer', dealer: ordinaryDealer, traits: financed },
  dealerWithoutFeatures: { model: 'Fortuner', age: 4, tier: 'dealer', dealer: { showsFeatures: false } },
  reservableAtDealer: {
    model: 'Prado',
    age: 2,
    tier: 'dealer',
    dealer: { isPartner: false, takesReservations: true },
  },
  partner: { model: 'RAV4', age: 2, tier: 'dealer', dealer: { isPartner: true } },
  new: { model: 'Highlander', age: 0, tier: 'dealer', dealer: ordinaryDealer },
  sold: { model: 'Wrangler', age: 3, tier: 'inspected', status: 'sold' },
  reserved: { model: 'Accord', age: 2, tier: 'inspected', status: 'reserved' },
  cashOnly: {
    model: 'Camry',
    age: 4,
    tier: 'inspected',
    traits: { ...usual, cashOnly: true, badges: [] },
  },
  inMiles: { model: 'Mustang', age: 4, tier: 'inspected', specs: 'american', traits: usual },
  tooOldForLoan: { model: 'Prado', age: 11, tier: 'inspected' },
  withAccident: { model: 'Patrol', age: 4, tier: 'inspected', hadAccident: true, traits: usual },
} satisfies Record<string, Wishes>;

/**
 * The table is checked with "satisfies", which keeps its exact keys; annotating it as a Record of
 * strings would widen this type to string.
 */
export type DemoCarKind = keyof typeof kinds;

/**
 * The sold car is the tenth key, so its place is 9 and its id 10,040 in the UAE and 20,040 in KSA.
 * The cast is needed because Object.fromEntries types its keys as plain strings.
 */
const carsFrom = (first: number) =>
  Object.fromEntries(Object.keys(kinds).map((kind, place) => [kind, first + place])) as Record<
    DemoCarKind,
    number
  >;

/** The id of one car of each kind, the same at every start. */
export const demoCars: Record<Region, Record<DemoCarKind, number>> = {
  uae: carsFrom(10_031),
  ksa: carsFrom(20_031),
};

/**
 * Both regions refer to the same wishes object for a kind, so changing it in place for one would
 * change it for the other.
 */
export const demoCarWishes = Object.values(demoCars).flatMap((cars) =>
  (Object.keys(kinds) as DemoCarKind[]).map((kind): [number, Wishes] => [cars[kind], kinds[kind]]),
);
