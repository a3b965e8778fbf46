/*
 * Writes the inspection report of a car: one section for each category of the checklist, and the
 * photos of its scratches grouped by body area. inspectionOf decides whether there is a report at
 * all, then has categoryOf fill each section from the findings. Sections and scratches are built
 * as pairs of key and value and turned into objects at the end.
 */
import type { CarInspectionReport, InspectionCategory } from '../../src/network/operations/car-extras.ts';
import type { Car } from '../market/car.ts';
import { bodyAreas, type Category, checklist } from '../market/inspection/checklist.ts';
import { findingsOf, scratchesOf } from '../market/inspection/findings.ts';
import { picturePaths } from '../picture-paths.ts';
import { DAY } from '../time.ts';
import { type Language, longDate, wording } from '../wording.ts';

const words = {
  inspectedOn: wording('Inspected on', 'فُحصت في'),
  disclaimer: wording(
    'This is what we found on the day. A point marked with a dash was not checked.',
    'هذا ما وجدناه يوم الفحص. البند المعلّم بشرطة لم يُفحص.',
  ),
};

/**
 * Without an inspection the findings are an empty list, so the section keeps its headings and
 * disclaimer but has zero counts and no items.
 */
function categoryOf(car: Car, category: Category, language: Language): InspectionCategory {
  const findings = car.tier === 'inspected' ? findingsOf(car, category) : [];
  // A status other than success and fail is in neither count, although its item is still listed.
  // The two numbers can thus add up to less than the length of the list.
  const count = (wanted: string) => findings.filter(({ status }) => status === wanted).length;

  return {
    heading: checklist[category].heading[language],
    subHeading: checklist[category].subHeading[language],
    stats: { yes: count('success'), wrong: count('fail') },
    items: findings.map(({ point, status, finding }) => ({
      title: point.title[language],
      status,
      info: finding?.[language],
    })),
    disclaimer: words.disclaimer[language],
  };
}

/** A car that nobody inspected has a report too, with nothing in it. */
export function inspectionOf(car: Car, language: Language): CarInspectionReport {
  // A draft without a creation record counts as not inspected here and gets the empty reply as
  // well.
  if (car.status === 'draft' && !car.creation?.isInspected) return {};

  const categories = (Object.keys(checklist) as Category[]).map((category) => [
    category,
    categoryOf(car, category, language),
  ]);
  // Only the number of photos is known, and the pictures are numbered from 1: an area with 2
  // photos gets the paths for 1 and 2.
  const scratches = scratchesOf(car).map(({ area, photos }) => [
    area,
    {
      heading: bodyAreas[area][language],
      items: Array.from({ length: photos }, (_, place) => ({
        images: [picturePaths.scratch(car.id, area, place + 1)],
      })),
    },
  ]);
  const date = `${words.inspectedOn[language]} ${longDate(car.publishedAt - DAY, language)}`;

  // The date shares one object with the categories, which are spread after it, so no category may
  // be called "date".
  return {
    inspection: { date: car.tier === 'inspected' ? date : '', ...Object.fromEntries(categories) },
    scratches: Object.fromEntries(scratches),
  };
}
