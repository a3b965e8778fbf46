import { cards } from '../../e2e/support/list.ts';
import { searchRequest } from '../../e2e/support/market.ts';
import type { Phone } from '../../e2e/support/phone.ts';
import { SPLASH_MS } from '../../src/app/splash/rules.ts';

export const SPLASH = '[role="img"][aria-label="Rovendix"]';
export const TABS = '[role="tablist"]';
export const LIST_PHOTO = '[role="article"] img[src*="/cars/"]';
export const RESULTS_BUTTON = /^Show [\d,+]+ Results?$/;

export const firstCard = (phone: Phone) => cards(phone).first();

export const listRequest = (origin: string, query: object) =>
  searchRequest(origin, { filters: 'used_car = 1', numericFilters: ['country_id=1'], ...query });

/** The query by which the list on the screen asks for its photos' size. */
export const readPhotoQuery = ({ page }: Phone) =>
  page
    .locator(LIST_PHOTO)
    .first()
    .evaluate((image: HTMLImageElement) => new URL(image.src).search);

type BareList = ReturnType<typeof listRequest> & { photoQuery: string };

/** Runs in the page. A tap on a card shows a car's photo alone. */
async function drawBareList({ url, request, photoQuery }: BareList) {
  document.body.innerHTML = '<main style="height:100vh;overflow-y:auto"></main>';
  const { results } = await (await fetch(url, request)).json();
  const list = document.querySelector('main') as HTMLElement;
  list.innerHTML = results[0].hits
    .map(
      (car: Record<string, string>) => `<div role="article" style="height:370px">
        <img loading="lazy" width="360" height="215" src="/${car.photo}${photoQuery}">
        <p>${car.displayMake} ${car.displayModel} · ${car.year} · ${car.salePrice}</p></div>`,
    )
    .join('');
  list.onclick = () => document.body.replaceChildren(list.querySelector('img') as HTMLElement);
}

async function openBarePage({ page, backend }: Phone) {
  await page.route('**/bare', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' }),
  );
  await page.goto(`${backend.origin}bare`);
}

/** The reference: the same cars and photos with no app around them. */
export async function openBareList(phone: Phone, hitsPerPage: number, photoQuery: string) {
  const { page, backend } = phone;
  await openBarePage(phone);
  // As long as the splash gives the backend.
  await page.waitForTimeout(SPLASH_MS);
  await page.evaluate(drawBareList, { ...listRequest(backend.origin, { hitsPerPage }), photoQuery });
}

/** Runs in the page. */
function copyCards() {
  const rules = Array.from(document.styleSheets).flatMap((sheet) => Array.from(sheet.cssRules));
  return {
    styles: rules.map(({ cssText }) => cssText).join(''),
    markup: Array.from(document.querySelectorAll('[role="article"]'), ({ outerHTML }) => outerHTML).join(''),
  };
}

/** Runs in the page. */
function offerCards({ styles, markup }: ReturnType<typeof copyCards>) {
  document.head.append(Object.assign(document.createElement('style'), { textContent: styles }));
  document.body.innerHTML = '<button style="height:60px">Draw</button><main></main>';
  const [button, main] = Array.from(document.body.children) as [HTMLElement, HTMLElement];
  button.onclick = () => {
    main.innerHTML = markup;
  };
}

/** The reference: a button that draws the cards now on the screen, as they are, with no app around them. */
export async function openBareCards(phone: Phone) {
  const cards = await phone.page.evaluate(copyCards);
  await openBarePage(phone);
  await phone.page.evaluate(offerCards, cards);
  return phone.role('button', 'Draw');
}
