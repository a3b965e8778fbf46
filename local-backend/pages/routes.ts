/*
 * Serves the web site's pages, and the styles, script, icons and fonts they load, as one Hono app
 * for one region. A request's path picks a page function from a table; visitOf turns the request
 * into a Visit, and the function answers with a Response. Hono tries handlers in the order they
 * were added, so the static files come first, then the table, then the catch-all for unknown
 * addresses.
 */
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Region } from '../../src/platform/default-settings.ts';
import type { World } from '../world.ts';
import { adPage, featureAdFailurePage, featureAdPage, featureAdSuccessPage } from './ads.ts';
import { appHref, carPage, listingsPage, view3dPage } from './cars.ts';
import { checkoutPage, checkoutSuccessPage } from './checkout.ts';
import { dealerRequestPage } from './dealers.ts';
import { insurancePage, newsroomPage, valuationPage } from './guides.ts';
import { historyReport } from './history-report.ts';
import { bankCheckPage, cardPage, paymentFailedPage, paymentPassedPage } from './inspection-fee.ts';
import { notFound } from './layout.ts';
import { sellPage } from './sell.ts';
import { sellingPointPage } from './selling-points.ts';
import { type Page, visitOf } from './visit.ts';

/**
 * Checkout and its success page extend this pattern, so a renamed parameter here changes what all
 * three pages can read.
 */
const CAR = '/:place/used-car/:make/:model/:year/:ids';

const toTheApp: Page = (visit) => visit.c.redirect(appHref(visit));

/** A page's form is sent to the page's own address. */
const pageTable: Record<string, Page> = {
  '/:place/used-car/sell': sellPage,
  '/sell-car': adPage,
  '/create-ad': adPage,
  '/feature-ad': featureAdPage,
  '/feature-ad-success': featureAdSuccessPage,
  '/feature-ad-failure': featureAdFailurePage,
  '/advanced/payment.html': cardPage,
  '/advanced/checkout.html': cardPage,
  '/3d-secure/:challenge': bankCheckPage,
  '/payment/success': paymentPassedPage,
  '/payment/fail': paymentFailedPage,
  '/dealers/request': dealerRequestPage,

  [CAR]: carPage,
  [`${CAR}/checkout`]: checkoutPage,
  [`${CAR}/checkout-success`]: checkoutSuccessPage,
  '/:place/used-cars/:make?/:model?': listingsPage,
  '/': listingsPage,
  '/3d-view/:id': view3dPage,
  '/history-reports/:file': historyReport,

  '/included/:name': sellingPointPage,
  '/carvaluator': valuationPage,
  '/car-insurance/buy-insurance/': insurancePage,
  '/newsroom/': newsroomPage,
  '/newsroom/home/': newsroomPage,

  '/seller/:page': toTheApp,
};

/**
 * Keys are the public names under /pages/, values are module specifiers: relative ones start from
 * this folder, the others name a file inside an installed package.
 */
const files = {
  'page.css': './static/page.css',
  'page.js': './static/page.js',
  'mark.svg': '../../src/assets/mark.svg',
  'chevron.svg': '@mdi/svg/svg/chevron-down.svg',
  'latin.ttf': '@expo-google-fonts/plus-jakarta-sans/400Regular/PlusJakartaSans_400Regular.ttf',
  'latin-bold.ttf': '@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf',
  'arabic.ttf': '@expo-google-fonts/changa/400Regular/Changa_400Regular.ttf',
  'arabic-bold.ttf': '@expo-google-fonts/changa/600SemiBold/Changa_600SemiBold.ttf',
};

/** The company's web site. Mount it last: it answers a browser for every address that nothing else knows. */
export function pages(world: World, region: Region) {
  const app = new Hono();

  for (const [name, module] of Object.entries(files)) {
    // Resolving as an import would gives an absolute path, so the files are found whatever folder
    // the server is started from.
    app.get(`/pages/${name}`, serveStatic({ path: fileURLToPath(import.meta.resolve(module)) }));
  }
  // The empty prefix serves addresses that name no language; visitOf then falls back on the
  // region's own. So /en/sell-car, /ar/sell-car and /sell-car all reach adPage.
  for (const prefix of ['/en', '/ar', '']) {
    for (const [path, page] of Object.entries(pageTable)) {
      app.on(['GET', 'POST'], prefix + path, async (c) => page(await visitOf(c, world, region)));
    }
  }
  // A caller that does not accept HTML gets no page here: next() passes the request on.
  app.get('*', async (c, next) =>
    c.req.header('accept')?.includes('text/html') ? notFound(await visitOf(c, world, region)) : next(),
  );
  return app;
}
