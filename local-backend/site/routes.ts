import { readFile } from 'node:fs/promises';
import { isIP } from 'node:net';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { type Region, readSettings } from '../../src/platform/default-settings.ts';
import { refusal } from '../http.ts';
import { pagePaths } from '../page-paths.ts';

const HASHED_FILES = ['/_expo/*', '/assets/*'];

/** The app is this site's start page. Asked for as a web page of the app itself, it gives way to the list. */
const outOfTheApp = (region: Region) =>
  `if (frameElement?.sandbox.length || window.ReactNativeWebView || window.webkit?.messageHandlers?.ReactNativeWebView) location.replace('/${pagePaths.listings(region)}')`;

/** Any site can point a name of its own at this machine, and would then read the settings in the page. */
function isOwnName(c: Context) {
  const { hostname } = new URL(c.req.url);
  return isIP(hostname.replace(/^\[|\]$/g, '')) > 0 || ['localhost', process.env.HOST].includes(hostname);
}

export type AppSource = {
  /** The folder of the app's browser build, where it is to be served too. */
  webRoot?: string;
  /** Or the address of Expo's dev server, which builds the app as it changes. */
  devServer?: string;
};

/** Serves the app, with the settings of one edition written into its page. */
export function site({ webRoot, devServer, region }: AppSource & { region: Region }) {
  const app = new Hono();
  if (!webRoot && !devServer) return app;
  const readPage = () =>
    devServer
      ? fetch(devServer).then((reply) => reply.text())
      : readFile(join(`${webRoot}`, 'index.html'), 'utf8');

  app.get('/', async (c) => {
    if (!isOwnName(c)) throw refusal(403, 'The app is not served under this name');
    const settings = readSettings(process.env, region, `${new URL(c.req.url).origin}/`);
    const settingsText = JSON.stringify(settings).replaceAll('<', '\\u003c');
    const script = `<script>buildSettings = ${settingsText}; ${outOfTheApp(region)}</script>`;
    const page = await readPage();
    c.header('Cache-Control', 'no-cache');
    return c.html(page.replace('</head>', () => `${script}</head>`));
  });
  app.get('/phone', serveStatic({ path: join(import.meta.dirname, 'phone.html') }));
  app.get('/mark.svg', serveStatic({ path: join(import.meta.dirname, '../../src/assets/mark.svg') }));
  app.get('/favicon.ico', (c) => c.redirect('/mark.svg'));

  if (!webRoot) return app;
  for (const path of HASHED_FILES) {
    app.get(
      path,
      async (c, next) => {
        await next();
        if (c.res.ok) c.header('Cache-Control', 'public, max-age=31536000, immutable');
      },
      serveStatic({ root: webRoot, precompressed: true }),
    );
  }
  return app;
}
