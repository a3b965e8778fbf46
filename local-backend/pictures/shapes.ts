/*
 * Describes car bodies by their measurements and chooses one for a car. The table holds the
 * measurements under a name, and the type of names is derived from it, so the table is the one
 * place where a shape is added. A car's model is looked up first and its body type decides if the
 * model is not listed. The studio bakes a plate for each name and angle, so a new or changed entry
 * needs its plates made again before photos can show it.
 */
import type { BodyType, Car } from '../market/car.ts';

/**
 * The opening hangs from the top of the car's face, which the studio derives from the nose height
 * and the roundness.
 */
export type Grille = {
  /**
   * Measured at the upper edge, from the middle to one side, because the taper starts counting
   * there.
   */
  halfWidth: number;
  /**
   * Reaches down from the top of the face. It also limits the air intake, whose upper edge stays
   * at least 0.075 below the grille's foot.
   */
  height: number;
  /** How much narrower it gets towards its foot, per metre; below 0 it widens. */
  taper: number;
  /**
   * Changes nothing in the outline of the opening, which follows from the three measurements
   * alone.
   */
  pattern: 'bars' | 'mesh' | 'slots' | 'slats';
};

/** A car's body in metres. Places along it are counted back from the nose, heights up from the road. */
export type Shape = {
  /**
   * The width is the full one. The body is modelled from the middle outwards, so half of it is
   * used there.
   */
  size: [length: number, width: number, height: number];
  /**
   * Their difference is the wheelbase, for the saloon 3.79 - 0.96 = 2.83. The point midway between
   * them decides which wheel arch a place belongs to.
   */
  axles: [front: number, rear: number];
  /**
   * The radius is also the height of the wheel's centre, since the wheel stands on the road at 0.
   * The arch is cut a little larger than the radius, and larger still on a car with high sills.
   */
  wheel: [radius: number, rimRadius: number, spokes: 'twin' | 'fan' | 'fork' | 'six'];
  /** The heights of the sills, the bonnet's front edge, the windscreen's foot and the tail. */
  levels: [floor: number, nose: number, belt: number, tail: number];
  /** Where the windscreen begins and ends, and where the rear window does. */
  cabin: [cowl: number, roofStart: number, roofEnd: number, deck: number];
  /** The rear edges of the doors. */
  doors: number[];
  /** The width of the pillar behind the last side window. */
  rearPillar: number;
  /** From 0, a box, to 1, a pebble. */
  round: number;
  /**
   * Independent of `round`: a shape names its lamps outright, and the body's surfaces do not
   * depend on them.
   */
  lamps: 'slim' | 'block' | 'round' | 'oval';
  /**
   * Without one the face stays closed above the intake, and haunches come out twice as high, 0.09
   * instead of 0.045.
   */
  grille?: Grille;
  /**
   * Of these the body's surfaces themselves depend on 'haunches' alone; the others are there for
   * whoever asks the finished body through `has`.
   */
  extras?: ('chrome' | 'cladding' | 'rails' | 'black-roof' | 'spare' | 'bed' | 'open' | 'haunches')[];
};

/**
 * Three numbers in a row are easy to swap: half the width comes first, then the full height, then
 * the taper. With 0.48, 0.28 and 0.35 the foot is 0.48 - 0.35 * 0.28 = 0.382 to either side.
 */
const grille = (pattern: Grille['pattern'], halfWidth: number, height: number, taper: number): Grille => ({
  pattern,
  halfWidth,
  height,
  taper,
});

// biome-ignore format: a few lines a shape, so that they can be compared
const table = {
  saloon: {
    size: [4.85, 1.86, 1.45], axles: [0.96, 3.79], wheel: [0.35, 0.255, 'twin'], levels: [0.17, 0.76, 0.99, 1.07],
    cabin: [1.22, 2.08, 3.55, 4.5], doors: [2.68, 3.62], rearPillar: 0.13, round: 0.9,
    lamps: 'slim', grille: grille('slats', 0.46, 0.13, 0.6), extras: ['chrome'],
  },
  'compact-saloon': {
    size: [4.52, 1.78, 1.46], axles: [0.9, 3.57], wheel: [0.325, 0.228, 'fork'], levels: [0.17, 0.75, 0.98, 1.08],
    cabin: [1.05, 1.92, 3.3, 4.2], doors: [2.5, 3.4], rearPillar: 0.13, round: 1,
    lamps: 'slim', grille: grille('mesh', 0.42, 0.24, -0.35),
  },
  limousine: {
    size: [5.1, 1.92, 1.47], axles: [0.88, 3.96], wheel: [0.365, 0.278, 'fan'], levels: [0.16, 0.81, 1.0, 1.04],
    cabin: [1.46, 2.25, 3.72, 4.58], doors: [2.85, 3.84], rearPillar: 0.14, round: 0.78,
    lamps: 'slim', grille: grille('bars', 0.44, 0.26, 0.3), extras: ['chrome'],
  },
  crossover: {
    size: [4.58, 1.87, 1.66], axles: [0.93, 3.66], wheel: [0.375, 0.262, 'twin'], levels: [0.25, 0.95, 1.14, 1.24],
    cabin: [1.12, 1.9, 4.02, 4.52], doors: [2.52, 3.45], rearPillar: 0.2, round: 0.8,
    lamps: 'slim', grille: grille('mesh', 0.48, 0.28, 0.35), extras: ['cladding', 'rails'],
  },
  'sport-suv': {
    size: [4.92, 1.99, 1.72], axles: [0.92, 3.88], wheel: [0.405, 0.305, 'fork'], levels: [0.25, 0.99, 1.18, 1.25],
    cabin: [1.33, 2.08, 4.3, 4.85], doors: [2.74, 3.7], rearPillar: 0.17, round: 0.7,
    lamps: 'slim', grille: grille('slots', 0.47, 0.28, 0.2), extras: ['chrome', 'rails'],
  },
  'large-suv': {
    size: [5.05, 2, 1.92], axles: [0.94, 3.88], wheel: [0.42, 0.28, 'six'], levels: [0.31, 1.18, 1.29, 1.33],
    cabin: [1.3, 1.92, 4.72, 5.02], doors: [2.66, 3.62], rearPillar: 0.17, round: 0.45,
    lamps: 'block', grille: grille('bars', 0.54, 0.38, 0.18), extras: ['chrome', 'rails'],
  },
  'luxury-suv': {
    size: [5, 2, 1.84], axles: [0.88, 3.88], wheel: [0.42, 0.315, 'fan'], levels: [0.27, 1.1, 1.23, 1.27],
    cabin: [1.3, 2.0, 4.58, 4.94], doors: [2.72, 3.68], rearPillar: 0.12, round: 0.5,
    lamps: 'slim', grille: grille('mesh', 0.47, 0.2, 0.15), extras: ['black-roof'],
  },
  'off-roader': {
    size: [4.55, 1.9, 1.93], axles: [0.76, 3.66], wheel: [0.425, 0.255, 'six'], levels: [0.38, 1.17, 1.27, 1.28],
    cabin: [1.36, 1.64, 4.42, 4.52], doors: [2.5, 3.36], rearPillar: 0.16, round: 0.08,
    lamps: 'round', grille: grille('slots', 0.42, 0.3, 0), extras: ['cladding', 'black-roof', 'spare'],
  },
  'muscle-coupe': {
    size: [4.8, 1.93, 1.38], axles: [0.92, 3.68], wheel: [0.36, 0.272, 'fork'], levels: [0.15, 0.8, 0.98, 1.02],
    cabin: [1.52, 2.3, 3.2, 4.4], doors: [3.02], rearPillar: 0.13, round: 0.72,
    lamps: 'slim', grille: grille('mesh', 0.5, 0.22, -0.3), extras: ['haunches'],
  },
  'sports-coupe': {
    size: [4.52, 1.88, 1.3], axles: [1, 3.5], wheel: [0.355, 0.275, 'twin'], levels: [0.13, 0.6, 0.9, 0.92],
    cabin: [1.22, 2.0, 2.85, 4.3], doors: [2.8], rearPillar: 0.11, round: 1.1,
    lamps: 'oval', extras: ['haunches'],
  },
  hatchback: {
    size: [4.28, 1.8, 1.46], axles: [0.88, 3.51], wheel: [0.335, 0.245, 'twin'], levels: [0.16, 0.76, 0.98, 1.06],
    cabin: [1.05, 1.88, 3.76, 4.2], doors: [2.46, 3.32], rearPillar: 0.28, round: 0.85,
    lamps: 'slim', grille: grille('slats', 0.45, 0.1, 0.4),
  },
  'city-car': {
    size: [3.85, 1.72, 1.46], axles: [0.76, 3.24], wheel: [0.315, 0.22, 'fork'], levels: [0.16, 0.81, 0.98, 1.02],
    cabin: [0.98, 1.55, 3.46, 3.78], doors: [2.42], rearPillar: 0.14, round: 0.85,
    lamps: 'round', grille: grille('mesh', 0.36, 0.24, -0.2), extras: ['black-roof', 'cladding'],
  },
  roadster: {
    size: [4.3, 1.85, 1.29], axles: [0.9, 3.42], wheel: [0.345, 0.265, 'fork'], levels: [0.14, 0.68, 0.91, 0.97],
    cabin: [1.48, 2.2, 3, 3.25], doors: [2.88], rearPillar: 0, round: 1,
    lamps: 'slim', grille: grille('mesh', 0.43, 0.17, -0.3), extras: ['open', 'haunches'],
  },
  cabriolet: {
    size: [4.78, 1.9, 1.37], axles: [0.9, 3.72], wheel: [0.36, 0.272, 'twin'], levels: [0.15, 0.79, 0.97, 1.02],
    cabin: [1.48, 2.22, 3.4, 3.75], doors: [3.0], rearPillar: 0, round: 0.75,
    lamps: 'slim', grille: grille('slats', 0.48, 0.12, 0.4), extras: ['open', 'haunches'],
  },
  'pick-up': {
    size: [5.3, 1.88, 1.81], axles: [0.97, 4.06], wheel: [0.4, 0.245, 'six'], levels: [0.35, 1.08, 1.23, 1.29],
    cabin: [1.22, 1.92, 3.5, 3.68], doors: [2.6, 3.48], rearPillar: 0.14, round: 0.55,
    lamps: 'block', grille: grille('mesh', 0.5, 0.34, 0.3), extras: ['bed', 'cladding'],
  },
  truck: {
    size: [5.85, 2.04, 1.98], axles: [0.98, 4.66], wheel: [0.44, 0.285, 'twin'], levels: [0.37, 1.27, 1.36, 1.41],
    cabin: [1.36, 2.02, 3.9, 4.03], doors: [2.82, 3.82], rearPillar: 0.15, round: 0.3,
    lamps: 'block', grille: grille('bars', 0.62, 0.45, 0.05), extras: ['bed', 'chrome'],
  },
  van: {
    size: [5.25, 1.95, 2.02], axles: [0.95, 4.15], wheel: [0.36, 0.225, 'six'], levels: [0.23, 1.02, 1.22, 1.24],
    cabin: [0.62, 1.42, 5.08, 5.22], doors: [2.2, 3.5], rearPillar: 0.2, round: 0.5,
    lamps: 'block', grille: grille('slats', 0.52, 0.26, 0.3),
  },
  wagon: {
    size: [4.88, 1.88, 1.48], axles: [0.92, 3.82], wheel: [0.36, 0.272, 'fork'], levels: [0.17, 0.79, 0.99, 1.07],
    cabin: [1.32, 2.12, 4.28, 4.8], doors: [2.72, 3.62], rearPillar: 0.14, round: 0.78,
    lamps: 'slim', grille: grille('mesh', 0.46, 0.25, 0.3), extras: ['chrome', 'rails'],
  },
  minivan: {
    size: [5.12, 1.98, 1.77], axles: [0.98, 4.06], wheel: [0.375, 0.262, 'fan'], levels: [0.2, 0.96, 1.13, 1.22],
    cabin: [0.98, 1.92, 4.74, 5.08], doors: [2.52, 3.68], rearPillar: 0.16, round: 0.68,
    lamps: 'slim', grille: grille('bars', 0.5, 0.26, 0.35), extras: ['chrome', 'rails'],
  },
} satisfies Record<string, Shape>;

/**
 * Derived from the keys, which works because `satisfies` checks the entries without widening the
 * table to arbitrary strings.
 */
export type ShapeName = keyof typeof table;

/**
 * The same object under a wider type. Through it `grille` and `extras` can be read from any shape,
 * also from those entries that leave them out.
 */
export const shapes: Record<ShapeName, Shape> = table;

/**
 * A Record over the body types, so a new body type does not compile until it has a shape here.
 * This is what lets the final lookup do without a further fallback.
 */
const usualShapes: Record<BodyType, ShapeName> = {
  suv: 'crossover',
  sedan: 'saloon',
  coupe: 'muscle-coupe',
  hatchback: 'hatchback',
  convertible: 'roadster',
  'pick-up': 'pick-up',
  van: 'van',
  wagon: 'wagon',
  minivan: 'minivan',
};

/** The models that look unlike the usual shape of their body type. */
const lookalikes: Partial<Record<ShapeName, string>> = {
  'compact-saloon': 'Corolla, Yaris, Sunny, Elantra, Accent, Civic',
  limousine: 'C-Class, E-Class, S-Class, 3 Series, 5 Series, 7 Series, A6, ES350, ES300h, Q50, Charger',
  'sport-suv': 'X3, X5, GLC, GLE, Q5, Q7, Cayenne, Macan, RX350, XC90, CX-9, Grand Cherokee, Highlander',
  'large-suv': 'Land Cruiser, Prado, Fortuner, Patrol, Pajero, LX600, LX570, QX80, Tahoe, Yukon, Escalade',
  'luxury-suv': 'Vogue, Sport, Evoque, Telluride, Teramont, Explorer',
  'off-roader': 'Wrangler, G-Class, Defender, Jimny, FJ Cruiser',
  'sports-coupe': '911, Corvette',
  'city-car': 'Cooper, Picanto, Swift',
  cabriolet: 'Camaro',
  truck: 'F-150, Silverado, Sierra',
};

/**
 * Turns the lists round, from model to shape. The separator is a comma with one space, and
 * anything else stays part of the name. A model listed under two shapes would get the later one.
 * Object.entries gives plain strings as keys, hence the cast back to a shape name.
 */
const shapesByModel = new Map(
  Object.entries(lookalikes).flatMap(([name, models]) =>
    models.split(', ').map((model) => [model, name as ShapeName] as const),
  ),
);

/**
 * The model has to match in full, capitals included. An unlisted or empty model falls through to
 * the body type, so an empty one with 'suv' gives 'crossover'. A listed model keeps its shape
 * whatever body type it comes with.
 */
export const shapeOf = ({ model, bodyType }: Pick<Car, 'model' | 'bodyType'>) =>
  shapesByModel.get(model) ?? usualShapes[bodyType];
