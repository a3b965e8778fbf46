/*
 * Renders the public pages of the market: one car, a list of cars on sale, and the turntable view.
 * The car comes from the address, and those that are not listed are treated as if they did not
 * exist. The lookup helpers are shared with the checkout, so a change to them affects reservations
 * too.
 */
import { html } from 'hono/html';
import { type Car, isOnSale, isSold, mainPhotoOf, mileageOf, specsNames, titleOf } from '../market/car.ts';
import { citiesOf } from '../market/places.ts';
import { pagePaths } from '../page-paths.ts';
import { picturePaths, SPIN_STEPS } from '../picture-paths.ts';
import { slug } from '../wording.ts';
import { carCard, carName, notFound, show } from './layout.ts';
import type { Page, Visit } from './visit.ts';

const LISTED_CARS = 20;
/** From the front and a little to the side, as on the main photo. */
const FIRST_STEP = 2;

/**
 * Hides a car by its status alone. Sold and reserved cars pass, so their pages still open.
 */
const listed = (car: Car | undefined) => (car?.status === 'not-listed' ? undefined : car);

/** That of an address whose `ids` are "<inspection id>-<car id>". */
export const carIdIn = ({ c }: Visit) => Number(c.req.param('ids')?.split('-')[1]);

export const carOf = (visit: Visit) => listed(visit.world.market.byId(carIdIn(visit)));

/**
 * The page's whole address travels inside one query value, so it is encoded; otherwise its own "&"
 * would split the link.
 */
export const appHref = ({ c }: Visit) => `/?link=${encodeURIComponent(c.req.url)}`;

const openInApp = (visit: Visit) =>
  html`<a class="button outside-app" href="${appHref(visit)}">${visit.say('Open in the app', 'افتح في التطبيق')}</a>`;

export const carPage: Page = (visit) => {
  const { say, money, language } = visit;
  const car = carOf(visit);
  if (!car) return notFound(visit);

  const facts = [
    [say('Price', 'السعر'), isSold(car) ? say('Sold', 'مباعة') : money(car.price, car.region)],
    [say('Mileage', 'الممشى'), mileageOf(car, language)],
    [say('Trim', 'الفئة'), car.trim],
    [say('Specs', 'المواصفات'), specsNames[car.specs][language]],
    [say('City', 'المدينة'), car.city.name[language]],
  ];
  return show(visit, {
    title: carName(car, visit),
    body: html`<img class="photo" src="/${mainPhotoOf(car)}?w=960&h=640" alt="" />
      <dl>${facts.map(([name, value]) => html`<div><dt>${name}</dt><dd>${value}</dd></div>`)}</dl>
      <p>${car.sellerNotes[language]}</p>
      ${openInApp(visit)}`,
  });
};

/** It knows the city, make and model of the path. The other filters are the app's. */
export const listingsPage: Page = (visit) => {
  const { c, say, world, region, language, hrefOf } = visit;
  const { place, make, model } = c.req.param();
  // A place that is no city of the region gives undefined, and the list then covers the whole
  // region.
  const city = citiesOf(region).find(({ name }) => slug(name.en) === place);
  // "search" stands where a make would be in the banner links, so it must not filter by make.
  const isOfMake = make !== undefined && make !== 'search';
  // Cities are compared as objects, so a car has to hold the very object that citiesOf returns,
  // not a copy. The filters make new arrays, which keeps the sort from reordering the market's
  // own.
  const cars = world.market.cars
    .filter((car) => car.region === region && isOnSale(car) && (!city || car.city === city))
    .filter((car) => !isOfMake || (slug(car.make) === make && (!model || slug(car.model) === model)))
    .sort((one, other) => other.appeal - one.appeal);

  // The title takes its spelling from the first car found, since the path holds only slugs. With
  // no match it falls back to the general title.
  const [first] = cars;
  const name =
    first && isOfMake && titleOf({ make: first.make, model: model ? first.model : '' }, language).trim();
  return show(visit, {
    title: name ? say(`Used ${name} cars`, `سيارات ${name} مستعملة`) : say('Used cars', 'سيارات مستعملة'),
    lead: say(`Cars on sale: ${cars.length}`, `السيارات المعروضة: ${cars.length}`),
    body: html`${openInApp(visit)}
    ${cars.slice(0, LISTED_CARS).map((car) => carCard(visit, car, { href: hrefOf(pagePaths.car(car)) }))}`,
  });
};

export const view3dPage: Page = (visit) => {
  // This path carries the car id alone, not the "<inspection id>-<car id>" pair that carIdIn
  // splits.
  const car = listed(visit.world.market.byId(Number(visit.c.req.param('id'))));
  if (!car?.has3dView) return notFound(visit);

  // Steps run from 0 to SPIN_STEPS - 1, the same range as the slider below, so each position has
  // its frame.
  const frames = Array.from(
    { length: SPIN_STEPS },
    (_, step) => html`<img src="/${picturePaths.spinFrame(car.id, step)}" alt="" draggable="false" />`,
  );
  return show(visit, {
    title: carName(car, visit),
    body: html`<div class="turntable">${frames}</div>
      <input id="turn" type="range" dir="ltr" max="${SPIN_STEPS - 1}" value="${FIRST_STEP}" />
      <label for="turn">${visit.say('Drag to walk around the car', 'اسحب لتدور حول السيارة')}</label>`,
  });
};
