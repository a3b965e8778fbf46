/*
 * Turns a model of the market's catalogue into the variants that the selling search offers. Two
 * tables, keyed by model name alone, adjust what the catalogue says: one adds a second body, the
 * other replaces the variants outright.
 */
import type { SellModelHit } from '../../src/search/sell-catalogue.ts';
import { catalogue, type Model } from '../market/catalogue.ts';

type Variant = SellModelHit['variants'][number];

/** Besides the body that the market knows the model in. */
const secondBodies: Record<string, Variant> = {
  Yaris: { bodyType: 'hatchback', trims: ['SE', 'SE Plus'] },
  Civic: { bodyType: 'hatchback', trims: ['Sport Touring'] },
  Mustang: { bodyType: 'convertible', trims: ['EcoBoost', 'GT Premium'] },
  '911': { bodyType: 'convertible', trims: ['Carrera', 'Carrera S'] },
  '4 Series': { bodyType: 'convertible', trims: ['430i M Sport'] },
};

/** Models of which the catalogue knows less than usual. */
const thinEntries: Record<string, Variant[]> = {
  Hiace: [],
  Urvan: [],
  Innova: [{ bodyType: 'minivan', trims: [] }],
  Prius: [{ bodyType: 'hatchback', trims: ['Iconic'] }],
};

export function variantsOf({ model, bodyType, trims }: Model): Variant[] {
  const second = secondBodies[model];
  // An empty list is an answer too: ?? passes over undefined but not over [], so Hiace gets no
  // variants. Civic gets its catalogue body first, then the hatchback.
  return thinEntries[model] ?? [{ bodyType, trims }, ...(second ? [second] : [])];
}

export const modelNamed = (make: string, model: string) =>
  catalogue.find((each) => each.make === make && each.model === model);
