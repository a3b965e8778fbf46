import { cards } from '../../e2e/support/list.ts';
import { searchRequest } from '../../e2e/support/market.ts';
import type { Phone } from '../../e2e/support/phone.ts';

export const SPLASH = '[role="img"][aria-label="Rovendix"]';
export const SPLASH_MS = 2000;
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

/** The reference: the same cars and photos with no app around them. */
export async function openBareList({ page, backend }: Phone, hitsPerPage: number, photoQuery: string) {
  await page.route('**/bare', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' }),
  );
  await page.goto(`${backend.origin}bare`);
  // As long as the splash gives the backend.
  await page.waitForTimeout(2000);
  await page.evaluate(drawBareList, { ...listRequest(backend.origin, { hitsPerPage }), photoQuery });
}
