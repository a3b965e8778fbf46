export type Rgb = readonly [number, number, number];

export type Finish = {
  colour: Rgb;
  /** The share of the car's own colour: its paint outside, its leather inside. */
  paint: number;
  /** How much it mirrors when seen straight on. */
  mirror: number;
  /** How much more it mirrors at a glancing angle. */
  gloss: number;
  /** From 0, sharp reflections, to 1, none to be made out. */
  rough: number;
  glows: boolean;
  /** The share of light that passes through. */
  clear: number;
};

export type Field = (x: number, y: number, z: number) => number;

export type Solid = {
  distance: Field;
  finishAt: (x: number, y: number, z: number) => Finish;
  /** What a ray meets once it has passed a pane of this solid. */
  behindGlass?: Solid;
};

const grey = (level: number): Rgb => [level, level * 1.01, level * 1.06];

const finish = (colour: Rgb, traits: Partial<Finish> = {}): Finish => ({
  colour,
  paint: 0,
  mirror: 0,
  gloss: 0,
  rough: 0,
  glows: false,
  clear: 0,
  ...traits,
});

const lacquer = { mirror: 0.042, gloss: 0.9 };
const satin = { mirror: 0.022, gloss: 0.12, rough: 0.8 };
const light = (colour: Rgb) => finish(colour, { glows: true, mirror: 0.02, gloss: 0.3 });

export const finishes = {
  paint: finish(grey(0), { paint: 1, ...lacquer }),
  seam: finish(grey(0), { paint: 0.12 }),
  void: finish(grey(0.002)),
  piano: finish(grey(0.004), { mirror: 0.04, gloss: 0.6 }),
  plastic: finish(grey(0.014), satin),
  mesh: finish(grey(0.035), { ...satin, mirror: 0.05 }),
  rubber: finish(grey(0.012), { ...satin, rough: 0.6 }),
  chrome: finish(grey(0.22), { mirror: 0.55, gloss: 0.3, rough: 0.15 }),
  alloy: finish(grey(0.72), { mirror: 0.3, gloss: 0.2, rough: 0.6 }),
  gunmetal: finish(grey(0.03), { mirror: 0.07, gloss: 0.2, rough: 0.4 }),
  steel: finish(grey(0.16), { mirror: 0.1, rough: 0.8 }),
  caliper: finish([0.5, 0.02, 0.015], satin),
  windscreen: finish([0.002, 0.004, 0.005], { mirror: 0.045, gloss: 0.7, clear: 0.42 }),
  window: finish([0.002, 0.004, 0.006], { mirror: 0.04, gloss: 0.7, clear: 0.2 }),
  lens: finish(grey(0.012), { mirror: 0.06, gloss: 0.7 }),
  led: light([1.1, 1.2, 1.35]),
  amber: light([0.9, 0.33, 0.02]),
  redLens: finish([0.13, 0.002, 0.004], lacquer),
  redLed: light([0.95, 0.025, 0.02]),
  plate: finish([0.008, 0.01, 0.09], satin),
  white: finish(grey(0.8)),
  coral: finish([1, 0.09, 0.08]),
  leather: finish(grey(0), { paint: 1, ...satin, rough: 0.7 }),
  tan: finish([0.42, 0.19, 0.08], satin),
  cloth: finish([0.62, 0.6, 0.56]),
  carpet: finish(grey(0.02)),
  dash: finish(grey(0.03), { ...satin, mirror: 0.03, rough: 0.55 }),
  pane: finish(grey(0), { clear: 0.95 }),
  shade: finish(grey(0.035)),
  screen: light([0.006, 0.012, 0.035]),
  screenTile: light([0.025, 0.05, 0.13]),
  screenBlue: light([0.05, 0.35, 1]),
};
