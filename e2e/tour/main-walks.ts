import { stops } from './stops.ts';
import { MAIN_VARIANTS, variantFor } from './visit.ts';

/** What is walked at every test run in the browser. */
export const mainWalks = stops.flatMap((stop) =>
  MAIN_VARIANTS.map((main) => {
    const variant = variantFor(stop, main);
    return { name: `${stop.name}-${variant.edition}-${variant.language}`, stop, variant };
  }),
);
