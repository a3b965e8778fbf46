import { Hono } from 'hono';
import { except } from 'hono/combine';
import { cors } from 'hono/cors';
import type { Region } from '../src/platform/default-settings.ts';
import { type Controlled, control } from './control/routes.ts';
import { operations } from './operations/routes.ts';
import { pages } from './pages/routes.ts';
import { pictures } from './pictures/routes.ts';
import { searchService } from './search/routes.ts';
import { fromDevServer } from './site/dev-server.ts';
import { type AppSource, site } from './site/routes.ts';

type Edition = Controlled & AppSource & { region: Region };

/** Everything that answers on one edition's port. */
export function createApp({ region, webRoot, devServer, ...controlled }: Edition) {
  const { world, faults, dialect, requestLog } = controlled;
  const app = new Hono();

  // Before the rest, so that the control addresses are not logged, not faulted and closed to other sites' scripts.
  app.route('/_control', control(controlled));
  // The start page carries the build's settings.
  app.use(except('/', cors()), requestLog.middleware, faults.middleware, dialect.middlewareOf(region));

  app.route('/', pictures(world));
  app.route('/', searchService(world));
  app.route('/', operations(world, region));
  app.route('/', site({ webRoot, devServer, region }));
  app.route('/', pages(world, region));
  if (devServer) app.all('*', fromDevServer(devServer));

  return app;
}
