/*
 * Holds the price list that cars are drawn from: for each model its price new, trims, years,
 * seats, fuel and how slowly its value falls. Rows are kept short, and make() fills in what they
 * leave out from the maker, the body type and shared defaults, so that the exported array holds
 * complete entries. The array is built once, when the module loads. drawCar then narrows it by
 * model year and picks from it by share, and worthOf turns newPrice and keeps into what a used car
 * is worth.
 */
import type { BodyType, Fuel } from './car.ts';

/**
 * What a row may set for itself. Each field here has a fallback in make(), so a row names only the
 * points where its model departs from the usual. A new field needs a fallback there too, or rows
 * that leave it out would no longer make a complete Model.
 */
type Traits = {
  /** How common it is beside the others. */
  share: number;
  /** The first and the last model year, where they matter. */
  since: number;
  /**
   * Both ends count: with until at 2021, a car of 2021 passes wasBuiltIn and one of 2022 does not.
   * Infinity means no last year and needs no special case, as every year is below it. When no age
   * in the drawn range fits, drawAge takes the age from this year, so a model that has gone out of
   * production needs a real number here.
   */
  until: number;
  /**
   * Also decides whether the equipment list shows a third row, which it does from 7 seats upwards.
   */
  seats: number;
  /**
   * The inspection treats everything but 'Electric' as burning fuel, so a hybrid is still checked
   * for engine oil, belts and exhaust.
   */
  fuel: Fuel;
  /** The share of its value that it keeps from one year to the next. */
  keeps: number;
  /** Often brought in from America. */
  imported: boolean;
  /** The base trim has a manual gearbox. */
  manual: boolean;
};

/**
 * A row with its gaps filled. Nothing is optional, so drawCar and worthOf need no fallbacks of
 * their own.
 */
export type Model = Traits & {
  make: string;
  /**
   * Keep it unique across all makes, not just within one. drawCar finds a wished model by this
   * name alone and takes the first match, so a wish could not reach a second model of the same
   * name.
   */
  model: string;
  /**
   * Much follows from this besides the shape: the seats when a row gives none, the colours on
   * offer, the distance driven in a year, whether a sunroof is possible, and whether the higher
   * trims have four-wheel drive.
   */
  bodyType: BodyType;
  /** Of the base trim, in dirhams; a riyal is worth about the same. */
  newPrice: number;
  /** Cheapest first. */
  trims: [string, string, string];
};

/**
 * Written by position to keep the table narrow. The price is in thousands, so 255 means 255,000.
 * The trims are one string, and its type refuses fewer than three names parted by a comma and a
 * space. It would let a fourth through, since a string part may itself hold commas, so keep to
 * three.
 */
type Row = [
  model: string,
  BodyType,
  newPriceInThousands: number,
  trims: `${string}, ${string}, ${string}`,
  Partial<Traits>?,
];

/**
 * Fallbacks that are the same for every make and body type. The rest depend on one of those and
 * are worked out in make(). The const assertion keeps 'Petrol' a literal; as a plain string it
 * would not fit Fuel.
 */
const usual = {
  share: 2,
  since: 2008,
  until: Infinity,
  fuel: 'Petrol',
  imported: false,
  manual: false,
} as const;
/**
 * Body types that are missing here get 5 seats in make(). A row can still overrule either figure:
 * the Hiace gets 12 as a van, while the Staria, also a van, sets 9.
 */
const usualSeats: Partial<Record<BodyType, number>> = { coupe: 4, convertible: 4, minivan: 7, van: 12 };

/**
 * Turns the rows of one maker into models. The keeps given here holds for the whole make unless a
 * row has its own: Toyota passes 0.915, which the Camry takes over, while the Land Cruiser
 * replaces it with 0.925.
 */
function make(name: string, keeps: number, rows: Row[]): Model[] {
  // The order of the spreads matters, because a later key wins. The row's traits come last so that
  // they can replace the seats, the keeps and the shared defaults; moved further up, they would be
  // overwritten. A row without traits spreads undefined, which adds nothing. The Innova, for
  // example, ends up with newPrice 105,000, 7 seats as a minivan, keeps 0.915 and share 2.
  return rows.map(([model, bodyType, thousands, trims, traits]) => ({
    make: name,
    model,
    bodyType,
    newPrice: thousands * 1000,
    trims: trims.split(', ') as Model['trims'],
    seats: usualSeats[bodyType] ?? 5,
    keeps,
    ...usual,
    ...traits,
  }));
}

/**
 * Lets a row say just "imported" in its traits. In drawMachine the flag gives a used car of this
 * model a chance of American specs, which lower its worth.
 */
const imported = true;
/**
 * The same shorthand for the gearbox. It affects trim level 1 only; drawMachine makes the higher
 * trims automatic even where this is set.
 */
const manual = true;

/**
 * Cars are drawn from this list with a generator seeded by the car's id, so adding, removing or
 * moving a row, or changing a share, can turn existing ids into other cars. Shares are relative
 * and need not add up to anything: a model with share 10 weighs five times as much as one with the
 * usual 2.
 */
export const catalogue: Model[] = [
  ...make('Toyota', 0.915, [
    ['Land Cruiser', 'suv', 255, 'EXR, GXR, VXR', { share: 9, seats: 7, keeps: 0.925 }],
    ['Prado', 'suv', 175, 'TXL, GXR, VXR', { share: 7, seats: 7 }],
    ['Fortuner', 'suv', 128, 'EXR, GXR, VXR', { share: 4, seats: 7 }],
    ['RAV4', 'suv', 108, 'EX, GXR, VXR', { share: 4, imported }],
    ['Highlander', 'suv', 165, 'GXR, VXR, Limited', { seats: 7, fuel: 'Hybrid', since: 2020 }],
    ['FJ Cruiser', 'suv', 145, 'GXR, VXR, Xtreme', { until: 2023 }],
    ['Camry', 'sedan', 108, 'LE, SE, Limited', { share: 8, imported }],
    ['Corolla', 'sedan', 77, 'XLI, GLI, Limited', { share: 7, imported }],
    ['Yaris', 'sedan', 63, 'E, SE, SE Plus', { share: 4 }],
    ['Prius', 'hatchback', 95, 'Eco, Iconic, Limited', { share: 1, fuel: 'Hybrid', since: 2016, imported }],
    ['Hilux', 'pick-up', 102, 'GL, DLX, GLX', { share: 4, fuel: 'Diesel', manual }],
    ['Hiace', 'van', 112, 'DX, GL, GL High Roof', { fuel: 'Diesel', manual }],
    ['Innova', 'minivan', 105, 'SE, SE Plus, Limited'],
  ]),
  ...make('Nissan', 0.885, [
    ['Patrol', 'suv', 235, 'SE, Titanium, Platinum', { share: 10, seats: 8, keeps: 0.905 }],
    ['X-Trail', 'suv', 104, 'S, SV, SL', { share: 4, seats: 7 }],
    ['Kicks', 'suv', 74, 'S, SV, SL', { share: 3, since: 2017 }],
    ['Altima', 'sedan', 105, 'S, SV, SL', { share: 5, imported }],
    ['Sunny', 'sedan', 58, 'S, SV, SL', { share: 5 }],
    ['Urvan', 'van', 98, 'Standard, Wide, High Roof', { share: 1, manual }],
  ]),
  ...make('Hyundai', 0.885, [
    ['Tucson', 'suv', 96, 'Smart, Comfort, Premium', { share: 5, imported }],
    ['Santa Fe', 'suv', 125, 'Smart, Comfort, Premium', { share: 3, seats: 7 }],
    ['Creta', 'suv', 75, 'Smart, Comfort, Premium', { since: 2016 }],
    ['Sonata', 'sedan', 98, 'Smart, Comfort, Premium', { share: 4, imported }],
    ['Elantra', 'sedan', 76, 'Smart, Comfort, Premium', { share: 5, imported }],
    ['Accent', 'sedan', 60, 'GL, Smart, Comfort', { share: 4 }],
    ['Staria', 'van', 125, 'Smart, Premium, Luxury', { share: 1, seats: 9, since: 2022 }],
  ]),
  ...make('Kia', 0.88, [
    ['Sportage', 'suv', 94, 'LX, EX, GT-Line', { share: 4, imported }],
    ['Telluride', 'suv', 155, 'LX, EX, SX', { seats: 8, since: 2020 }],
    ['K5', 'sedan', 95, 'LX, EX, GT-Line', { since: 2021, imported }],
    ['Picanto', 'hatchback', 48, 'LX, EX, GT-Line', { share: 3 }],
    ['Carnival', 'minivan', 130, 'LX, EX, SX', { seats: 8 }],
  ]),
  ...make('Honda', 0.895, [
    ['Accord', 'sedan', 118, 'LX, EX, Sport', { share: 4, imported }],
    ['Civic', 'sedan', 94, 'DX, LX, RS', { share: 4, imported }],
    ['CR-V', 'suv', 122, 'LX, EX, Touring', { share: 3 }],
    ['Odyssey', 'minivan', 155, 'LX, EX-L, Touring', { share: 1, seats: 8, imported }],
  ]),
  ...make('Mitsubishi', 0.89, [
    ['Pajero', 'suv', 112, 'GLS, GLS Midline, Signature', { share: 4, seats: 7, until: 2022 }],
    ['L200', 'pick-up', 76, 'GL, GLX, Sportero', { fuel: 'Diesel', manual }],
  ]),
  ...make('Mazda', 0.885, [
    ['CX-5', 'suv', 105, 'GL, GT, Signature', { share: 3, since: 2013 }],
    ['CX-9', 'suv', 145, 'GT, Limited, Signature', { seats: 7, until: 2024 }],
    ['MX-5', 'convertible', 130, 'Sport, Club, Grand Touring', { share: 1, seats: 2, manual }],
  ]),
  ...make('Suzuki', 0.9, [
    ['Jimny', 'suv', 80, 'GL, GLX, All Grip', { seats: 4, since: 2019, manual }],
    ['Swift', 'hatchback', 54, 'GL, GLX, Sport'],
  ]),
  ...make('Subaru', 0.88, [['Outback', 'wagon', 135, 'Premium, Limited, Touring']]),
  ...make('Lexus', 0.91, [
    ['LX600', 'suv', 490, 'Prestige, Signature, VIP', { seats: 7, since: 2022 }],
    ['LX570', 'suv', 410, 'Premier, Platinum, Black Edition', { seats: 8, until: 2021 }],
    ['RX350', 'suv', 245, 'Premier, Platinum, F Sport', { share: 3, imported }],
    ['ES350', 'sedan', 200, 'Premier, Prestige, Platinum', { share: 3, imported }],
    ['ES300h', 'sedan', 205, 'Premier, Prestige, Platinum', { fuel: 'Hybrid', since: 2018 }],
  ]),
  ...make('Infiniti', 0.85, [
    ['QX80', 'suv', 315, 'Luxe, Sensory, Black Edition', { seats: 8, since: 2014 }],
    ['Q50', 'sedan', 160, 'Luxe, Sport, Red Sport', { since: 2016, until: 2024, imported }],
  ]),
  ...make('Mercedes', 0.865, [
    ['C-Class', 'sedan', 215, 'C200, C200 AMG Line, C300', { share: 5, imported }],
    ['E-Class', 'sedan', 285, 'E200, E300, E350', { share: 4, imported }],
    ['S-Class', 'sedan', 560, 'S450, S500, S63 AMG', { share: 3, keeps: 0.84, since: 2018 }],
    ['A-Class', 'hatchback', 165, 'A200, A250, A35 AMG', { since: 2019 }],
    ['GLC', 'suv', 255, '200, 300, 43 AMG', { share: 3, since: 2016 }],
    ['GLE', 'suv', 360, '350, 450, 53 AMG', { share: 3, since: 2020 }],
    ['G-Class', 'suv', 690, 'G500, G500 AMG Line, G63 AMG', { keeps: 0.92, since: 2013 }],
    ['V-Class', 'minivan', 285, 'V250, V250 Avantgarde, V300', { share: 1, since: 2016 }],
  ]),
  ...make('BMW', 0.855, [
    ['3 Series', 'sedan', 205, '320i, 330i, 330i M Sport', { share: 4, since: 2016, imported }],
    ['5 Series', 'sedan', 280, '520i, 530i M Sport, 540i', { share: 4, since: 2017, imported }],
    ['7 Series', 'sedan', 520, '730Li, 740Li, 750Li', { keeps: 0.83, since: 2012, until: 2022 }],
    ['4 Series', 'coupe', 250, '420i, 430i M Sport, M440i', { since: 2021 }],
    ['Z4', 'convertible', 270, 'sDrive20i, sDrive30i, M40i', { share: 1, seats: 2, since: 2019 }],
    ['X3', 'suv', 250, 'xDrive20i, xDrive30i, M40i', { since: 2018 }],
    ['X5', 'suv', 365, 'xDrive40i, xDrive40i M Sport, M50i', { share: 4, since: 2020, imported }],
  ]),
  ...make('Audi', 0.85, [
    ['A6', 'sedan', 245, '40 TFSI, 45 TFSI, 55 TFSI S line', { since: 2019 }],
    ['Q5', 'suv', 225, '40 TFSI, 45 TFSI, 45 TFSI S line', { since: 2015 }],
    ['Q7', 'suv', 305, '45 TFSI, 55 TFSI, 55 TFSI S line', { seats: 7, since: 2019 }],
    ['RS6', 'wagon', 530, 'Avant, Avant Carbon, Avant Performance', { share: 1, since: 2015, keeps: 0.88 }],
  ]),
  ...make('Volkswagen', 0.865, [
    ['Golf', 'hatchback', 120, 'SE, GTI, R', { share: 4 }],
    ['Tiguan', 'suv', 125, 'SE, SEL, R-Line', { share: 3 }],
    ['Teramont', 'suv', 175, 'S, Comfortline, R-Line', { seats: 7, since: 2019 }],
  ]),
  ...make('Porsche', 0.89, [
    ['911', 'coupe', 520, 'Carrera, Carrera S, Carrera GTS', { keeps: 0.93 }],
    ['Cayenne', 'suv', 385, 'Base, S, GTS', { share: 3, keeps: 0.87 }],
    ['Macan', 'suv', 275, 'Base, S, GTS', { since: 2015 }],
    ['Boxster', 'convertible', 290, 'Base, S, GTS', { share: 1, seats: 2 }],
    ['Taycan', 'sedan', 430, 'Base, 4S, GTS', { share: 1, fuel: 'Electric', since: 2021, keeps: 0.84 }],
  ]),
  ...make('Range Rover', 0.85, [
    ['Vogue', 'suv', 560, 'HSE, SE, Autobiography', { share: 3, since: 2013 }],
    ['Sport', 'suv', 430, 'SE, HSE, HSE Dynamic', { share: 3, since: 2012 }],
    ['Evoque', 'suv', 225, 'S, SE, R-Dynamic', { since: 2013 }],
  ]),
  ...make('Land Rover', 0.9, [['Defender', 'suv', 305, '110 S, 110 SE, 110 HSE', { share: 3, since: 2020 }]]),
  ...make('MINI', 0.87, [['Cooper', 'hatchback', 135, 'Classic, S, John Cooper Works', { seats: 4 }]]),
  ...make('Volvo', 0.85, [
    ['XC90', 'suv', 290, 'Core, Plus, Ultimate', { seats: 7, fuel: 'Hybrid', since: 2018 }],
    ['V60', 'wagon', 185, 'Momentum, Inscription, R-Design', { share: 1, since: 2015 }],
  ]),
  ...make('Ford', 0.87, [
    ['Mustang', 'coupe', 175, 'EcoBoost, GT, GT Premium', { share: 4, since: 2015, imported }],
    ['Explorer', 'suv', 165, 'Base, XLT, Limited', { share: 3, seats: 7 }],
    ['Taurus', 'sedan', 120, 'Ambiente, Trend, Titanium', { since: 2020 }],
    ['F-150', 'pick-up', 205, 'XLT, Lariat, Platinum', { share: 3, keeps: 0.89, imported }],
  ]),
  ...make('Chevrolet', 0.87, [
    ['Tahoe', 'suv', 235, 'LS, LT, Premier', { share: 4, seats: 8 }],
    ['Camaro', 'convertible', 180, 'LT, RS, SS', { since: 2011, until: 2024, imported }],
    ['Corvette', 'coupe', 350, '1LT, 2LT, 3LT', { share: 1, seats: 2, since: 2014, imported }],
    ['Silverado', 'pick-up', 180, 'LT, Z71, High Country', { imported }],
  ]),
  ...make('GMC', 0.885, [
    ['Yukon', 'suv', 255, 'SLE, SLT, Denali', { share: 4, seats: 8 }],
    ['Sierra', 'pick-up', 195, 'SLE, SLT, Denali'],
  ]),
  ...make('Jeep', 0.88, [
    ['Wrangler', 'suv', 180, 'Sport, Sahara, Rubicon', { share: 4, keeps: 0.9, imported }],
    ['Grand Cherokee', 'suv', 205, 'Laredo, Limited, Summit', { share: 3, keeps: 0.85, imported }],
  ]),
  ...make('Dodge', 0.875, [
    ['Charger', 'sedan', 155, 'SXT, GT, R/T', { share: 3, until: 2023, imported }],
    ['Challenger', 'coupe', 160, 'SXT, GT, R/T', { until: 2023, imported }],
  ]),
  ...make('Cadillac', 0.86, [['Escalade', 'suv', 430, 'Luxury, Premium, Platinum', { seats: 7, imported }]]),
  ...make('Tesla', 0.85, [
    [
      'Model 3',
      'sedan',
      165,
      'Standard, Long Range, Performance',
      { share: 3, fuel: 'Electric', since: 2019 },
    ],
    ['Model Y', 'suv', 190, 'Standard, Long Range, Performance', { share: 3, fuel: 'Electric', since: 2022 }],
  ]),
  ...make('MG', 0.84, [
    ['ZS', 'suv', 62, 'STD, COM, LUX', { since: 2019 }],
    ['MG5', 'sedan', 54, 'STD, COM, LUX', { since: 2020 }],
  ]),
  ...make('Geely', 0.85, [['Coolray', 'suv', 76, 'GS, GK, GF Sport', { since: 2021 }]]),
  ...make('Changan', 0.84, [['CS75 Plus', 'suv', 92, 'Trend, Limited, Sport', { since: 2021 }]]),
  ...make('Haval', 0.84, [['H6', 'suv', 90, 'Active, Premium, GT', { since: 2021 }]]),
  ...make('Bentley', 0.87, [['Continental GT', 'coupe', 1050, 'V8, V8 S, Speed', { share: 1, since: 2013 }]]),
];
