/*
 * Builds the frame that the pages share, and the pieces they put in it. A page passes its content
 * to `show`, which sets the headers, picks direction and language from the visit, and returns the
 * whole document. Messages for the app travel as data attributes on the body, next to the script
 * from `/pages/page.js`. The smaller helpers return markup for a page's `body`.
 */
import { html } from 'hono/html';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { type Car, mainPhotoOf, mileageOf, titleOf } from '../market/car.ts';
import type { Visit } from './visit.ts';

/** Made with the `html` tag, which escapes whatever is put into it. */
export type Markup = ReturnType<typeof html>;

/**
 * Must survive `JSON.stringify`, as it is written into an attribute of the page.
 */
type AppMessage = { event_name: string; [field: string]: unknown };

type Content = {
  title: string;
  lead?: string;
  body?: Markup;
  /** A mark above the title, for a page that tells how something ended. */
  outcome?: 'done' | 'failed';
  status?: ContentfulStatusCode;
  /** Told to the app when the page shows. */
  tell?: AppMessage;
  /** Where the page goes once it has told. */
  goOnTo?: string;
};

/**
 * Each language is named in itself, so that its readers can find the link from a page they can't
 * read.
 */
const languageNames = { en: 'English', ar: 'العربية' };

export function show(visit: Visit, { title, lead, body, outcome, status = 200, tell, goOnTo }: Content) {
  const { c, language, say, inOtherLanguage: other } = visit;
  const brand = say('Rovendix', 'روفندكس');
  // Allows only what comes from this site and blocks inline scripts and styles. Data for the
  // script therefore goes into attributes, and styling into the stylesheet.
  c.header('Content-Security-Policy', "default-src 'self'");
  // An address may hold the user's token.
  c.header('Referrer-Policy', 'no-referrer');
  // Keeps browsers and proxies from storing the page, which may show a person's details or an ad's
  // state at that moment.
  c.header('Cache-Control', 'no-store');

  // The `html` tag writes nothing for undefined or false, so a missing `tell`, `goOnTo` or
  // `outcome` leaves an empty attribute. Quotes in the JSON are escaped, and the browser restores
  // them when the attribute is read.
  return c.html(
    html`<!doctype html>
      <html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title} · ${brand}</title>
          <link rel="icon" href="/pages/mark.svg" />
          <link rel="stylesheet" href="/pages/page.css" />
          <script type="module" src="/pages/page.js"></script>
        </head>
        <body data-tell="${tell && JSON.stringify(tell)}" data-go-on-to="${goOnTo}">
          <header>
            <span class="brand"><img src="/pages/mark.svg" alt="" />${brand}</span>
            <a href="${other.href}" lang="${other.language}">${languageNames[other.language]}</a>
          </header>
          <main class="${outcome && `outcome ${outcome}`}">
            <h1>${title}</h1>
            ${lead && html`<p class="lead">${lead}</p>`} ${body}
          </main>
        </body>
      </html>`,
    status,
  );
}

/**
 * Pages return this for a thing that doesn't exist and also for one that isn't available, such as
 * the report of a car without one.
 */
export const notFound = (visit: Visit) =>
  show(visit, {
    status: 404,
    outcome: 'failed',
    title: visit.say('We could not find this page', 'لم نجد هذه الصفحة'),
    lead: visit.say('The link may be old or incomplete.', 'قد يكون الرابط قديمًا أو ناقصًا.'),
  });

/**
 * The reference is set left-to-right, so that letters and digits keep their order on an Arabic
 * page.
 */
export const referenceLine = ({ say }: Visit, reference: string) =>
  html`<p class="reference">${say('Reference', 'الرقم المرجعي')} <b dir="ltr">${reference}</b></p>`;

/** Shows only inside the app, which alone can go back from the page. */
export const backButton = ({ say }: Visit) =>
  html`<button type="button" class="quiet in-app" data-event="drevona-goback-button-click">
    ${say('Back to the app', 'العودة إلى التطبيق')}
  </button>`;

export const carName = (car: Car, { language }: Visit) => `${titleOf(car, language)} ${car.year}`;

type CardContent = { href?: string; hasPrice?: boolean };

/**
 * Without options the card shows the price and is no link. A page passes `hasPrice: false` to
 * leave the price out, and `href` to make the whole card clickable.
 */
export function carCard(visit: Visit, car: Car, { href, hasPrice = true }: CardContent = {}) {
  const { language, money } = visit;
  const photo = mainPhotoOf(car);
  // A car without a main photo gets no image tag at all, rather than a broken picture.
  const inside = html`${photo && html`<img src="/${photo}?w=288&h=216" alt="" />`}
    <span>
      <b>${carName(car, visit)}</b>
      <small>${mileageOf(car, language)} · ${car.city.name[language]}</small>
      ${hasPrice && html`<strong>${money(car.price, car.region)}</strong>`}
    </span>`;
  return href ? html`<a class="car" href="${href}">${inside}</a>` : html`<div class="car">${inside}</div>`;
}

export const points = (items: [title: string, text: string][]) =>
  html`<ol class="points">
    ${items.map(([title, text]) => html`<li><b>${title}</b><small>${text}</small></li>`)}
  </ol>`;
