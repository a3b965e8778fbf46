/*
 * Walks chosen stops of the tour in a browser and makes a sheet of pictures for each. The names on
 * the command line choose the stops, and `--faults` chooses between plain walks and walks into a
 * fault. Each stop becomes several walks, which wait in one queue that a number of phones empty
 * side by side. A walk leaves its picture at the path from `pictureOf`, and the sheets are made
 * from those files once the pool is closed. Any failed walk sets the exit code to 1.
 */
import { existsSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type Phone, SCREEN } from '../e2e/support/phone.ts';
import { openPool } from '../e2e/support/pool.ts';
import { FAULTS, walk, walkIntoFault } from '../e2e/tour/browser-walk.ts';
import { makeSheet, takePicture } from '../e2e/tour/pictures.ts';
import type { Stop } from '../e2e/tour/stop.ts';
import { stops } from '../e2e/tour/stops.ts';
import { MAIN_VARIANTS, type Variant, variantFor } from '../e2e/tour/visit.ts';
import { buildForBrowser } from './build.ts';
import { BROWSER_PHONES } from './capacity.ts';

const { positionals: names, values: options } = parseArgs({
  allowPositionals: true,
  options: {
    faults: { type: 'boolean' },
    loose: { type: 'boolean' },
    quick: { type: 'boolean' },
    phones: { type: 'string', default: String(BROWSER_PHONES) },
  },
});

type Walk = { name: string; variant: Variant; run(phone: Phone, picture: string): Promise<void> };

const ALL_VARIANTS: (Variant & { viewport?: typeof SCREEN })[] = [
  { edition: 'uae', language: 'en' },
  { edition: 'uae', language: 'ar' },
  { edition: 'ksa', language: 'en' },
  { edition: 'ksa', language: 'ar' },
  { edition: 'uae', language: 'en', viewport: { ...SCREEN, width: 320 } },
];

function plainWalks(stop: Stop): Walk[] {
  const variants: typeof ALL_VARIANTS = options.quick ? MAIN_VARIANTS : ALL_VARIANTS;
  // The name becomes the picture's file name: `uae-en`, or `uae-en-320` for the narrow phone, as a
  // missing width is filtered out.
  const walks = variants
    .map((variant) => variantFor(stop, { ...variant, isLoose: options.loose }))
    .map(
      (variant): Walk => ({
        name: [variant.edition, variant.language, variant.viewport?.width].filter(Boolean).join('-'),
        variant,
        run: (phone, picture) => walk(stop, variant, phone).then(() => takePicture(phone, picture)),
      }),
    );
  // `variantFor` can turn two variants into ones of the same name, which would write to the same
  // picture. The map keeps one walk for each name, the last.
  return [...new Map(walks.map((each) => [each.name, each])).values()];
}

function faultyWalks(stop: Stop): Walk[] {
  const variant = variantFor<Variant>(stop, { edition: 'uae', language: 'en' });
  return Object.entries(FAULTS).map(([name, fault]) => ({
    name: name.replace(' ', '-'),
    variant,
    // The picture is taken in the callback, so `walkIntoFault` decides the moment.
    run: (phone, path) => walkIntoFault(stop, variant, phone, fault, () => phone.page.screenshot({ path })),
  }));
}

/**
 * Part of a name is enough: `offers` picks `offers-list`. No names means the whole tour.
 */
const chosen = stops.filter((stop) => names.length === 0 || names.some((name) => stop.name.includes(name)));
if (chosen.length === 0) {
  console.error(`The stops are: ${stops.map(({ name }) => name).join(', ')}.`);
  process.exit(1);
}

const folder = options.faults ? '.build/tour-faults' : '.build/tour';
const pictureOf = (stop: Stop, { name }: Walk) => `${folder}/${stop.name}/${name}.png`;
const walksOf = options.faults ? faultyWalks : plainWalks;
const waiting = chosen.flatMap((stop) => walksOf(stop).map((each) => [stop, each] as const));
const pool = openPool(buildForBrowser(process.env.WEB_BUILD));
const failed = new Set<Stop>();

// The sheets take whatever pictures exist, so one left from an earlier run with other options
// could get in.
for (const stop of chosen) rmSync(`${folder}/${stop.name}`, { recursive: true, force: true });

// The phones share one iterator, so each walk is taken once.
const queue = waiting.values();
await Promise.all(
  Array.from({ length: Number(options.phones) }, async () => {
    for (const [stop, each] of queue) {
      const path = pictureOf(stop, each);
      // The failure is caught inside `withPhone`, so the other walks go on. The screen as it stood
      // then takes the picture's place, and if even that cannot be had, the sheet goes without it.
      await pool.withPhone(each.variant, (phone) =>
        each.run(phone, path).catch(async (failure: Error) => {
          // A set of stops, so one that fails in two variants counts once in the total.
          failed.add(stop);
          console.log(`✖ ${stop.name}, ${each.name}\n${failure.message.replace(/^/gm, '    ')}`);
          await phone.page.screenshot({ path }).catch(() => {});
        }),
      );
    }
  }),
);
await pool.close();

for (const stop of chosen) {
  // The walks are listed afresh, which gives the sheet their order and not the order in which the
  // phones finished.
  const pictures = walksOf(stop)
    .map((each) => pictureOf(stop, each))
    .filter(existsSync);
  if (pictures.length > 0) await makeSheet(pictures, `${folder}/${stop.name}.png`);
}
console.log(
  `${chosen.length - failed.size} of ${chosen.length} stops passed. Their sheets are in ${folder}/.`,
);
process.exitCode = failed.size > 0 ? 1 : 0;
