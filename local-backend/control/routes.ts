/*
 * Lets tests reset the backend, order faults, change its configuration and read what it has logged
 * or sent. One middleware checks the caller before any handler runs; the handlers then act on the
 * `world`, faults, dialect and log objects that the rest of the app uses too. These objects are
 * changed in place, since other routes hold on to them.
 */
import { getConnInfo } from '@hono/node-server/conninfo';
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { checked, jsonBody, originOf, refusal } from '../http.ts';
import { pagePaths } from '../page-paths.ts';
import { inspect } from '../selling/publishing.ts';
import { userPayloadOf } from '../views/user.ts';
import { createWorld, type World } from '../world.ts';
import { type Dialect, dialectSchema } from './dialect.ts';
import { type Faults, faultSchema } from './faults.ts';
import type { RequestLog } from './request-log.ts';

export type Controlled = { world: World; faults: Faults; dialect: Dialect; requestLog: RequestLog };

const LOOPBACK = /^(::1|(::ffff:)?127\.[\d.]+)$/;
export const LOOPBACK_NAME = /^(localhost|\[::1\]|127\.[\d.]+)$/;
const phoneSchema = z.object({ phone: z.string() });
const configSchema = z.record(z.string(), z.unknown());
/**
 * `carId` may come as a number or as digits in a text.
 */
const inspectionSchema = z.object({ carId: z.coerce.number(), photos: z.boolean().default(true) });
const clearSchema = z.strictObject({ clear: z.literal(true) });

/** The addresses by which tests steer and question the backend. */
export function control({ world, faults, dialect, requestLog }: Controlled) {
  const app = new Hono();

  async function accountOf(c: Context) {
    const account = world.accounts.byPhone(checked(phoneSchema, await jsonBody(c)).phone);
    if (!account) throw refusal(404, 'No account has this phone');
    return account;
  }

  app.use(async (c, next) => {
    if (!LOOPBACK.test(getConnInfo(c).remote.address ?? '')) throw refusal(403, 'Only from this machine');
    // A foreign page in this machine's browser comes from the loopback address too.
    const { hostname, origin } = new URL(c.req.url);
    // The host must be a loopback name, because a foreign name can be made to resolve to this
    // machine. A request without an `origin` header, as from a test or a command line, counts as
    // coming from this site.
    if (!LOOPBACK_NAME.test(hostname) || (c.req.header('origin') ?? origin) !== origin) {
      throw refusal(403, 'Not from another site');
    }
    await next();
  });

  app.post('/reset', async (c) => {
    // Must come before `settle`, which would otherwise wait for the full length of every ordered
    // delay.
    faults.reset();
    // Requests already under way finish on the old world and can't write into the new one. The
    // reset does not wait for itself, as control requests are not logged.
    await requestLog.settle();
    // Copies the new world into the old object, because the other routes keep a reference to that
    // object.
    Object.assign(world, createWorld(Date.now()));
    dialect.set(false);
    // After `settle`, so that the requests it waited for are forgotten too.
    requestLog.clear();
    return c.json({});
  });

  app.post('/faults', async (c) => {
    const body = await jsonBody(c);
    // Only exactly `{ clear: true }` clears. Anything else, `{ clear: false }` included, is
    // checked as a fault, and the strict schema refuses names it doesn't know.
    if (clearSchema.safeParse(body).success) faults.clear();
    else faults.add(checked(faultSchema, body));
    return c.json({});
  });

  app.post('/dialect', async (c) => {
    dialect.set(checked(dialectSchema, await jsonBody(c)).loose);
    return c.json({});
  });

  app.post('/config', async (c) => {
    Object.assign(world.configChanges, checked(configSchema, await jsonBody(c)));
    return c.json(world.configChanges);
  });

  app.get('/requests', (c) => c.json(requestLog.find(c.req.query('path') ?? '')));

  app.get('/code', (c) => {
    const code = world.accounts.lastCode(checked(phoneSchema, c.req.query()).phone);
    if (!code) throw refusal(404, 'No code was sent to this phone');
    return c.json({ code });
  });

  app.post('/inspections', async (c) => {
    const { carId, photos } = checked(inspectionSchema, await jsonBody(c));
    const car = world.market.onRecord(carId);
    // An unknown id leaves `car` undefined, which fails the first comparison and gets the same
    // 404.
    if (car?.status !== 'draft' || car.tier !== 'inspected')
      throw refusal(404, 'No such car awaits an inspection');
    inspect(world, car, { withPhotos: photos });
    return c.json({});
  });

  app.post('/sessions', async (c) => {
    const account = await accountOf(c);
    return c.json(userPayloadOf(account, world.accounts.openSession(account)));
  });

  app.post('/magic-links', async (c) => {
    const token = world.accounts.createMagicLink(await accountOf(c));
    return c.json({ token, url: originOf(c) + pagePaths.magicLink(token) });
  });

  // Stays last, so that a mistyped control address ends here with a 404 and does not fall through
  // to the app's own routes.
  app.all('*', (c) => c.json({ message: 'There is no such control address' }, 404));

  return app;
}
