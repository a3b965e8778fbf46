/*
 * Stacks the main information of a car page: title and facts, badges, an ad, the price, buying
 * advice, seller notes and tags. The blocks draw on two sources, the data known from the list and
 * the record loaded later, and appear as these arrive. A sold car keeps its facts, price and tags
 * but loses what would help to buy it. Presses lead either to the page's actions or to the openers
 * built from the page's props and the record.
 */
import { StyleSheet, View } from 'react-native';
import { RegionBasedAccess } from '@/components/layout/region-based-access';
import { Loader } from '@/components/progress/loader';
import { AppConstants } from '@/constants/app-constants';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { isDealerListing, isNewCar } from '@/search/car/record-rules';
import { AdSize } from '@/widgets/google-ads-banner/google-ads-banner';
import { PageAd } from '../layout/page-ad';
import { SellerNotesSection } from '../notes/seller-notes-section';
import { TagsSection } from '../tags/tags-section';
import type { PageProps } from '../use-car-detail';
import { BadgesList } from './badges-list';
import { CarInformation } from './car-information';
import { FinanceInformation } from './finance-information';
import { MarketPriceSummary } from './market-price-summary';
import { createOpeners } from './openers';
import { PriceInformation } from './price-information';
import { PriceTracking } from './price-tracking';
import { getCarDetails } from './rules';
import { SIDE_PADDING } from './styles';

/** Title, facts and price are there from the tap; all else comes with the record. */
export function CarDetailInfo(props: PageProps) {
  // The props are also kept whole, because createOpeners and BuyingAdvice need all of them.
  const { page, actions } = props;
  const { algoliaData, carDetailData, textGenerator, isLoading, isCarSold } = page;
  // This is the record only while the car is unsold. The badges, ad, price tracking and advice
  // hang on it, so they are absent both before the record arrives and after a sale. The tags test
  // carDetailData instead, since they stay for a sold car.
  const onSale = isCarSold ? undefined : carDetailData;
  // A link names no price, and "AED 0" is not one.
  const hasPrice = Boolean(carDetailData ?? algoliaData.salePrice);

  // Without a sale price the loader holds the place of the price until the record arrives; if
  // loading ends with no record, neither is drawn. The ad also needs a new car or a dealer's
  // listing. For tracking, the id comes from the list data first, and || passes over a 0 there to
  // try the record's id.
  return (
    <View style={styles.block}>
      <CarInformation
        algoliaData={algoliaData}
        carDetailData={carDetailData}
        textGeneratorInstance={textGenerator}
        isLoading={isLoading}
        isCarSold={isCarSold}
        onHomeDeliveryPromptPress={actions.onHomeDeliveryPromptPress}
      />
      {onSale && <BadgesList carDetailData={onSale} />}
      {onSale && (isNewCar(algoliaData) || isDealerListing(onSale)) && (
        <PageAd
          showSeparator
          location="Car Detail info (INLINE_ADAPTIVE_BANNER)"
          unit={AppConstants.USED_CARS_DETAIL_ABOVE_PRICE}
          adSize={AdSize.INLINE_ADAPTIVE_BANNER}
          record={onSale}
          customContainerStyle={styles.ad}
        />
      )}
      {hasPrice && (
        <PriceInformation
          price={textGenerator.price()}
          oldPrice={carDetailData?.car?.old_price}
          isCarSold={isCarSold}
        >
          {onSale && (
            <PriceTracking
              carId={algoliaData.carID || onSale.car?.id || 0}
              onTrack={createOpeners(props, onSale).trackPricePressed}
            />
          )}
        </PriceInformation>
      )}
      {!hasPrice && isLoading && <Loader width={35} height={40} style={styles.priceLoader} />}
      {onSale && <BuyingAdvice {...props} record={onSale} />}
      {carDetailData && (
        <TagsSection
          tags={carDetailData.car?.related_tags}
          isCarSold={isCarSold}
          scrollToOtherCars={actions.scrollToOtherCars}
        />
      )}
    </View>
  );
}

/** What the car costs a month, what the market says and what its seller says. */
function BuyingAdvice({ record, ...props }: PageProps & { record: CarDetailResponse }) {
  // The record was split off from these props, so it is handed to createOpeners as a separate
  // argument. The caller passes only the record of an unsold car, which is why isSoldCar can be a
  // plain false below.
  const { page, actions } = props;
  const open = createOpeners(props, record);
  // The market summary is shown only with a price range, which its bar is drawn from. The region
  // switch around it can still hide it.
  const summary = record.car?.priceSummary;

  return (
    <>
      <FinanceInformation
        carDetailData={record}
        onEMICalculatorPressed={open.onEMICalculatorPressed}
        buyCarOnFinancePressed={open.buyCarOnFinancePressed}
      />
      {summary?.range && (
        <RegionBasedAccess slug="price_summaries_section_show">
          <MarketPriceSummary
            summary={summary}
            car={getCarDetails(page.algoliaData, record, page.textGenerator)}
            onOpen={open.handleMarketPriceNavigation}
          />
        </RegionBasedAccess>
      )}
      <SellerNotesSection
        carDetailData={record}
        isSoldCar={false}
        logSectionEvent={actions.logSectionEvent}
      />
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
  ad: { marginTop: 10 },
  priceLoader: { marginTop: 24, marginStart: SIDE_PADDING },
});
