import type { Region } from '../src/platform/default-settings.ts';
import type { Car } from './market/car.ts';
import { type Language, slug } from './wording.ts';

// Every web page that a reply names, without a leading "/".

const country = { uae: 'uae', ksa: 'saudi' };

export const ownLanguages: Record<Region, Language> = { uae: 'en', ksa: 'ar' };

/** What comes before a page's path. An edition's own language has no prefix. */
export const languagePrefix = (region: Region, language: Language) =>
  language === ownLanguages[region] ? '' : `${language}/`;

export const pagePaths = {
  car: ({ region, make, model, year, inspectionId, id }: Car) =>
    `${country[region]}/used-car/${slug(make)}/${slug(model)}/${year}/${inspectionId}-${id}`,
  listings: (region: Region, ...makeAndModel: string[]) =>
    [country[region], 'used-cars', ...makeAndModel.map(slug)].join('/'),
  sell: (region: Region) => `${country[region]}/used-car/sell`,
  /** Ends in a query, because the app appends "&platform=…". */
  view3d: (car: Car) => `3d-view/${car.id}?autorun=1`,
  historyReport: (car: Car) => `history-reports/${car.id}.pdf`,
  sellingPoint: (name: string) => `included/${name}`,
  bankCheck: (challenge: string) => `3d-secure/${challenge}`,
  magicLink: (token: string) => `seller/login?token=${token}`,
};
