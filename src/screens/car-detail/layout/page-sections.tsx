/*
 * Turns a list of section names into the views of the page. A table maps each name to a function
 * that picks what its view needs from the page and the actions, and the component at the end runs
 * through the list in the order given. No condition for showing a section is repeated here, so a
 * view may count on what the section order has already checked.
 */
import { Fragment, type ReactNode } from 'react';
import { LoadFailure } from '@/components/layout/load-failure';
import { VerticalTransparentSeparator } from '@/components/layout/separators';
import { AppConstants } from '@/constants/app-constants';
import { asListing } from '@/search/car/known-car';
import { SimilarCars } from '@/widgets/similar-cars/similar-cars';
import { SellCard } from '../cards/sell-cards';
import { WhyRovendixComponent } from '../cards/why-rovendix';
import { FeaturedHighlightsSection } from '../highlights/featured-highlights-section';
import { HistoryReportSection } from '../history-report/history-report-section';
import { CarDetailInfo } from '../info/car-detail-info';
import { InspectionReport, LoadingInspectionComponent } from '../inspection/inspection-report';
import { AccidentHistory } from '../notes/accident-history';
import { OwnCards } from '../own-cards/own-cards';
import { ImagesSection } from '../photos/images-section';
import { getImagesServerName } from '../photos/rules';
import { SectionDivider } from '../shared/section-divider';
import { TagsList } from '../tags/tags-list';
import { TierSection } from '../tier/tier-section';
import type { PageProps } from '../use-car-detail';
import { CustomTopHeader } from './detail-header';
import { DetailPlaceholder } from './detail-placeholder';
import { GoneCar } from './gone-car';
import { PageAd } from './page-ad';
import { RecommendedCars } from './recommended-cars';
import type { Section } from './section-order';

/** What each section is given. Whether and where it stands is said in `section-order.ts`. */
const VIEWS: Record<Section, (props: PageProps) => ReactNode> = {
  statusBar: () => <CustomTopHeader />,

  photos: ({ page, actions }) => (
    <ImagesSection
      // Drawn anew, it starts at the first photo and asks again for those that failed.
      key={page.loadCount}
      carData={page.algoliaData}
      listing={asListing(page.algoliaData)}
      carDetailData={page.carDetailData}
      isLoading={page.isLoading}
      isCarSold={page.isCarSold}
      isDeepLinked={page.isDeepLinked}
      refreshListing={actions.refreshListing}
    />
  ),

  // Gets the whole page object and picks from it for itself.
  tier: ({ page }) => <TierSection page={page} />,

  // Spread into separate props: the loading flag, the data once there is some, and the way to ask
  // again if one was set.
  tags: ({ page }) => <TagsList {...page.carFeatureHighlightsData} />,

  // The arrow function keeps whatever the card passes to onPressOffer from reaching
  // makeOfferNavigationCall as an argument.
  ownCards: ({ page, actions }) => (
    <OwnCards
      inspectionId={page.algoliaData.inspectionID}
      isSoldCar={page.isCarSold}
      isPageLoading={page.isLoading}
      onPressOffer={() => actions.makeOfferNavigationCall()}
    />
  ),

  information: (props) => <CarDetailInfo {...props} />,

  primaryAd: ({ page }) => (
    <PageAd unit={AppConstants.USED_CARS_DETAIL_ABOVE_WARRANTY} record={page.carDetailData} />
  ),

  sellCard: ({ page }) => <SellCard car={page.algoliaData} />,

  historyReport: ({ page }) => <HistoryReportSection page={page} />,

  placeholder: () => <DetailPlaceholder />,

  // The trim turns a name of nothing but spaces into an empty string, for which GoneCar leaves the
  // line out.
  gone: ({ page, actions }) => (
    <GoneCar
      name={page.textGenerator.headerUpperPartText().trim()}
      onBrowse={actions.onBrowseMoreCarsPressed}
    />
  ),

  // Trying again is the same action as pulling the page down.
  failure: ({ actions }) => <LoadFailure onRetry={actions.onPullDown} />,

  // This section also stands on a page that is loading or has failed, so the record may be
  // undefined here and the error is passed along.
  highlights: ({ page, actions }) => (
    <FeaturedHighlightsSection
      carData={page.algoliaData}
      carDetailData={page.carDetailData}
      isSoldCar={page.isCarSold}
      carFeatureHighlightsData={page.carFeatureHighlightsData}
      errorOccurred={page.isDataError}
      logCallEvent={actions.logCallEvent}
      logSectionEvent={actions.logSectionEvent}
    />
  ),

  // The section order asks for a history before it lets this section in; the empty object covers
  // the optional fields on the way to it.
  accidents: ({ page, actions }) => (
    <AccidentHistory
      accidentHistory={page.carDetailData?.car?.accident_history ?? {}}
      logSectionEvent={actions.logSectionEvent}
    />
  ),

  divider: () => <SectionDivider below={20} />,

  secondaryAd: ({ page }) => (
    <PageAd
      showSeparator
      unit={AppConstants.USED_CARS_DETAIL_ABOVE_INSPECTION_REPORT}
      record={page.carDetailData}
    />
  ),

  // The section takes its place as soon as the record allows it, before the report has come, and
  // shows a loading view until then. A report that fails takes the whole section off the page, so
  // the loading view does not stay for good.
  inspection: ({ page, actions }) =>
    page.isInspectionLoaded ? (
      <InspectionReport
        data={page.inspectionReply?.inspection}
        scratches={page.inspectionReply?.scratches}
        imagesServerName={getImagesServerName()}
        algoliaData={page.algoliaData}
        showInspection={page.shouldShowInspection}
        onCallMePressed={actions.onCallMePressed}
      />
    ) : (
      <LoadingInspectionComponent />
    ),

  spacer: () => <VerticalTransparentSeparator containerStyle={{ height: 20 }} />,

  // Takes just the handler, because the cars come from the store and not from the page.
  recommended: ({ actions }) => <RecommendedCars onCarSelect={actions.onRecommendedCarSelect} />,

  similarCars: ({ page, actions }) => (
    <SimilarCars data={page.similarCars} onCarSelect={actions.onSimilarCarSelect} />
  ),

  whyUs: () => <WhyRovendixComponent />,

  tertiaryAd: ({ page }) => (
    <PageAd
      showSeparator
      unit={AppConstants.USED_CARS_DETAIL_BELOW_WHY_ROVENDIX}
      record={page.carDetailData}
    />
  ),
};

/**
 * The name serves as the key, so a section keeps its state when others appear or go around it, and
 * a name may stand in the list only once.
 */
export function PageSections({ sections, ...props }: PageProps & { sections: Section[] }) {
  return sections.map((section) => <Fragment key={section}>{VIEWS[section](props)}</Fragment>);
}
