import { after, describe, test } from 'node:test';
import { withSecondTry } from './support/second-try.ts';
import { walk } from './tour/browser-walk.ts';
import { openPool } from './tour/pool.ts';
import { stops } from './tour/stops.ts';
import { MAIN_VARIANTS, variantFor } from './tour/visit.ts';

const pool = await openPool(process.env.WEB_BUILD ?? '.build/web');
after(pool.close);

describe('the tour', { concurrency: 4 }, () => {
  for (const stop of stops) {
    for (const variant of MAIN_VARIANTS.map((main) => variantFor(stop, main))) {
      const name = `${stop.name}-${variant.edition}-${variant.language}`;
      const visit = () =>
        pool.withPhone(variant, (phone) =>
          walk(stop, variant, phone).catch(async (failure) => {
            await phone.page.screenshot({ path: `.build/failures/${name}.png` });
            throw failure;
          }),
        );
      test(name, { timeout: 240_000 }, (t) => withSecondTry(t, visit));
    }
  }
});
