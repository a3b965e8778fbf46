import { isRTL } from '@/config/language';
import type { CityArea } from '@/helpers/market/cities';

export const shownNameOf = ({ area, translation }: CityArea) => (isRTL() ? translation : area);

export function searchAreas(areas: CityArea[], text: string) {
  return areas.filter((area) => shownNameOf(area).toLowerCase().includes(text.toLowerCase()));
}

/** Both names of an area of which a record gives either. One that is not listed keeps that name for both. */
export function findArea(areas: CityArea[], name = ''): CityArea {
  const listed = areas.find(({ area, translation }) => area === name || translation === name);
  return listed ?? { area: name, translation: name };
}
