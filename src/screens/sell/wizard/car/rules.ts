import type { SellCarObject } from '@/network/operations/sell';
import type { CarStep } from '../params';

type StepLook = {
  progress: number;
  title: string;
  /** Of a step that has a search field, its placeholder. */
  heading: string;
  /** How many of make, model and year are known by then. */
  known: number;
};

const STEPS: Record<CarStep, StepLook> = {
  makes: { progress: 12.5, title: 'Select car make', heading: "Search for your car's make", known: 0 },
  models: { progress: 25, title: 'Select car model', heading: "Search for your car's model", known: 1 },
  year: { progress: 37.5, title: 'Select car year', heading: 'Select Year', known: 2 },
  specifications: {
    progress: 50,
    title: 'Select specifications',
    heading: 'Select Car Specifications',
    known: 3,
  },
  trim: { progress: 62.5, title: 'Select car trim', heading: 'Select Car Trim', known: 3 },
  city: { progress: 75, title: 'Select city', heading: 'Which city is the car in?', known: 3 },
};

const NO_STEP: StepLook = { progress: 0, title: '', heading: '', known: 0 };

export function lookOf(step: CarStep | undefined, { make, model, year }: SellCarObject) {
  const { known, ...look } = (step && STEPS[step]) ?? NO_STEP;
  return { ...look, carTitle: [make, model, year].slice(0, known).join(' ').trim() };
}

/** Newest first. "Older" stands for the year below the last. */
export function yearChoices(newest: number, oldest: number) {
  const listed = Array.from({ length: Math.max(newest - oldest + 1, 0) }, (_, age) => newest - age);
  return [
    ...listed.map((year) => ({ label: String(year), year, isOlder: false })),
    { label: 'Older', year: oldest - 1, isOlder: true },
  ];
}

const DECIDE_THE_MILEAGE = ['make', 'model', 'year', 'gccSpecs'] as const;
const DECIDE_THE_PRICE = [...DECIDE_THE_MILEAGE, 'trim'] as const;

/** Writes the answer into the car. Mileage and price were given for the car as it was, and go with it. */
export function answerFor(car: SellCarObject, answer: SellCarObject) {
  const isAnother = (field: keyof SellCarObject) => field in answer && answer[field] !== car[field];
  const outdated = {
    ...(DECIDE_THE_MILEAGE.some(isAnother) && { mileage: undefined }),
    ...(DECIDE_THE_PRICE.some(isAnother) && { price: undefined }),
  };
  Object.assign(car, answer, outdated);
}
