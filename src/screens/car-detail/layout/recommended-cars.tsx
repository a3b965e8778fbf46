/*
 * Shows a strip of recommended cars, read from the buyer's part of the store, and hands a chosen
 * car to the caller. The cars and the two lists of ids are read separately and passed on together.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import type { ListingHit } from '@/search/listing-hit';
import { useAppSelector } from '@/store/hooks';
import { AdsHorizontalList } from '@/widgets/car-carousel/ads-horizontal-list';

const MOST_CARS = 30;

export function RecommendedCars({ onCarSelect }: { onCarSelect: (car: ListingHit) => void }) {
  // Each selector returns a value as the store holds it, so the strip is drawn again for a change
  // in one of them and not for every change of the store.
  const cars = useAppSelector(({ buyerProps }) => buyerProps.listRecommended);
  const listIds = useAppSelector(({ buyerProps }) => buyerProps.listRecommendedIds);
  const totalListIds = useAppSelector(({ buyerProps }) => buyerProps.recommendedAndBestIds);
  // Comes after the selectors, since hooks may not be skipped. The section can be in the page's
  // order and still draw nothing, without its margin.
  if (cars.length === 0) return null;

  // Up to 30 cars the store's own array is passed on; 31 are cut to a copy of the first 30. The
  // lists of ids go uncut.
  return (
    <View style={styles.strip}>
      <AdsHorizontalList
        listingKey="recommended"
        title="recommended_for_you"
        source="detail"
        data={cars.length > MOST_CARS ? cars.slice(0, MOST_CARS) : cars}
        maxToShow={MOST_CARS}
        listIds={listIds}
        totalListIds={totalListIds}
        viewMoreCardLabel="view_all_recommendations"
        tagKey={AppConstants.RECOMMENDED_TAG}
        tagLabel={Events.VIEW_RECOMMENDED_DETAIL}
        clickEvent={Events.VIEW_RECOMMENDED_DETAIL}
        viewAllEvent={Events.VIEW_ALL_RECOMMENDED_DETAIL}
        onCarSelect={onCarSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({ strip: { marginBottom: 12 } });
