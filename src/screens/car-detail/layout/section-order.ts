/*
 * Decides which sections a page has, their order, and how they fall into the three blocks of the
 * scrolling page. One object of conditions does the first two jobs: its keys are the section names
 * and their order is the order on the page. The type of a section comes from the same keys, so a
 * new one starts there and the compiler then asks for its view.
 */
import { toBoolien } from '@/helpers/numbers';
import { isDealerListing, isNewCar, isPrivateListing } from '@/search/car/record-rules';
import type { CarPage } from '../loading/car-load';

export type Section = keyof ReturnType<typeof getConditions>;

/** The sections that this car has, from the top. One of them may still find that it has nothing to say. */
export function getSections(page: CarPage): Section[] {
  // Has to come first, since several conditions below are true for any page and would put photos
  // and cards on that of a removed car.
  if (page.isGone) return GONE_SECTIONS;
  const conditions = getConditions(page);
  return (Object.keys(conditions) as Section[]).filter((section) => conditions[section]);
}

/** The page in three blocks, whose heights are the two places that it scrolls to. */
export function toBlocks(sections: Section[]) {
  // Whatever is not named elsewhere counts as upper, so a new section below the report must also
  // join LOWER_SECTIONS. Filtering keeps the order: statusBar, inspection, spacer gives one
  // section to each block.
  const isUpper = (section: Section) => section !== 'inspection' && !LOWER_SECTIONS.includes(section);
  return {
    upper: sections.filter(isUpper),
    inspection: sections.filter((section) => section === 'inspection'),
    lower: sections.filter((section) => LOWER_SECTIONS.includes(section)),
  };
}

const GONE_SECTIONS: Section[] = ['statusBar', 'gone'];
const LOWER_SECTIONS: Section[] = ['spacer', 'recommended', 'similarCars', 'whyUs', 'tertiaryAd'];

function getConditions(page: CarPage) {
  const { algoliaData, carDetailData: record, isLoading, isCarSold } = page;
  const { loading, data } = page.carFeatureHighlightsData;
  const car = record?.car;
  // False until the record is there, so the sections that depend on it stay away during loading
  // and after a failure.
  const isOnSale = record !== undefined && !isCarSold;
  const isUsed = !isNewCar(algoliaData);
  const isPrivate = isPrivateListing(record);

  // Moving a line here moves the section on the page. While the tags load, their place is kept
  // unless the hit says the car is sold; afterwards at least one tag is needed. A car that is not
  // private shows accidents only if its dealership shows features.
  return {
    statusBar: true,
    photos: true,
    tier: true,
    tags: !isCarSold && (loading ? !toBoolien(algoliaData.is_sold) : Boolean(data?.tags?.length)),
    ownCards: true,
    information: true,
    primaryAd: isOnSale && isUsed && !isDealerListing(record),
    sellCard: isOnSale && isUsed,
    historyReport: isOnSale && car?.info?.self_listing === 1,
    placeholder: isLoading,
    gone: page.isGone,
    failure: page.isDataError,
    highlights: true,
    accidents:
      isOnSale && Boolean(car?.accident_history && (isPrivate || car.dealership_info?.show_features)),
    divider: isOnSale,
    secondaryAd: isOnSale,
    inspection: isOnSale && isPrivate && !page.isInspectionError,
    spacer: true,
    recommended: isOnSale && page.isInspectionLoaded,
    similarCars: !isLoading && page.similarCars.length > 0,
    whyUs: !isLoading,
    tertiaryAd: isOnSale,
  };
}
