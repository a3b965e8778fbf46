/*
 * Suggests further searches below a car: similar cars, the same model, the make in the same city,
 * the make from the same year on, and cars up to a rounded price. relatedTagsOf makes the labels
 * in the reader's language and the paths from slugs and figures.
 */
import type { RelatedTag } from '../../src/network/operations/car-detail.ts';
import { type Car, namesOf, titleOf } from '../market/car.ts';
import { languagePrefix, pagePaths } from '../page-paths.ts';
import { type Language, moneyOf, slug, type Wording, wording } from '../wording.ts';

const PRICE_STEP = 25_000;

/** The site writes a query into the path: "---" for "?" and "___" for "&". */
const inPath = (query: Record<string, string | number>) =>
  `---${Object.entries(query)
    .map(([key, value]) => `${key}=${value}`)
    .join('___')}`;

/** Each search finds at least the car itself, for as long as that is on sale. */
export function relatedTagsOf(car: Car, language: Language): RelatedTag[] {
  const { make } = namesOf(car, language);
  const title = titleOf(car, language);
  const city = car.city.name[language];
  // Rounded up, so that the car's own price stays within the limit: 61,000 gives 75,000, and
  // 50,000 stays as it is. The query takes thousands, so 75,000 is sent as 75.
  const budget = Math.ceil(car.price / PRICE_STEP) * PRICE_STEP;
  const limit = moneyOf(budget, car.region);

  // The path follows the language prefix directly. encodeURI escapes blanks and Arabic letters but
  // leaves the slashes and the signs of the query alone.
  const tag = (label: Wording, path: string) => ({
    label: label[language],
    location: encodeURI(`/${languagePrefix(car.region, language)}${path}`),
    scroll: false,
  });
  // A search for a make from 2020 on ends in "---keyword=toyota___minyear=2020".
  const search = (query: Parameters<typeof inPath>[0]) =>
    pagePaths.listings(car.region, 'search') + inPath(query);

  // The first entry is written by hand because it scrolls instead of leading to a page. The title
  // and make are already in the reader's language, so the same text can stand in both halves of a
  // wording.
  return [
    { label: wording('Similar cars', 'سيارات مشابهة')[language], location: '', scroll: true },
    tag(wording(title, title), pagePaths.listings(car.region, car.make, car.model)),
    tag(
      wording(`${make} in ${city}`, `${make} في ${city}`),
      `${slug(car.city.name.en)}/used-cars/${slug(car.make)}`,
    ),
    tag(
      wording(`${make} ${car.year} and newer`, `${make} ${car.year} وأحدث`),
      search({ keyword: slug(car.make), minyear: car.year }),
    ),
    tag(wording(`Up to ${limit.en}`, `حتى ${limit.ar}`), search({ maxprice: budget / 1000 })),
  ];
}
