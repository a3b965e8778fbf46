/*
 * Shows rows of cars from the store, one component serving them all. A fixed table names the store
 * fields that a row reads and the texts, tags and events that it hands to the list. Each row
 * selects its own fields and uses its own comparison to decide when new data may replace what is
 * shown.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { useAppSelector } from '@/store/hooks';
import { carouselRoom } from '@/store/lists/cars-by-id';
import { AdsHorizontalList } from '@/widgets/car-carousel/ads-horizontal-list';

/** Each with the fields of the store that it shows. */
const CAROUSELS = [
  {
    fields: { cars: 'listRecommended', loading: 'loadingRecommended', ids: 'listRecommendedIds' },
    listingKey: 'recommended',
    title: 'recommended_for_you',
    viewMoreCardLabel: 'view_all_recommendations',
    clickEvent: Events.VIEW_RECOMMENDED_HOME,
    viewAllEvent: Events.VIEW_ALL_RECOMMENDED_HOME,
    tagKey: AppConstants.RECOMMENDED_TAG,
    tagLabel: AppConstants.RECOMMENDED_TAG_LABEL,
  },
  {
    fields: { cars: 'listFav', loading: 'loadingFav', ids: 'listIdsFav' },
    listingKey: 'fav',
    title: 'your_favorites',
    viewMoreCardLabel: 'view_all_favourites',
    clickEvent: Events.VIEW_FAVOURITE_HOME,
    viewAllEvent: Events.VIEW_ALL_FAVOURITE_HOME,
    tagKey: AppConstants.FAVOURITES_TAG,
    tagLabel: AppConstants.FAVOURITE_TAGS_LABEL,
  },
  {
    fields: { cars: 'listRecent', loading: 'loadingRecent', ids: 'listIdsRecent' },
    listingKey: 'recent',
    title: 'recently_viewed',
    viewMoreCardLabel: 'view_all_recent_label',
    clickEvent: Events.VIEW_RECENTLY_VIEWED_HOME,
    viewAllEvent: Events.VIEW_ALL_RECENTLY_VIEWED_HOME,
    tagKey: AppConstants.RECENTLY_VIEWED_TAG,
    tagLabel: AppConstants.RECENTLY_VIEW_TAG_LABEL,
  },
] as const;

/** The recommended, the favourite and the recently viewed cars. */
export const CarCarousels = memo(function CarCarousels() {
  // Each row subscribes to the store by itself, so a change in one list need not render the
  // others.
  return CAROUSELS.map((carousel) => <CarCarousel key={carousel.listingKey} {...carousel} />);
});

/**
 * `fields` is split off because it only steers the selector; the remaining properties go to the
 * list as props.
 */
function CarCarousel({ fields, ...texts }: (typeof CAROUSELS)[number]) {
  // The comparison below returns true to keep what is shown, which it does at once while this is
  // false. With 8 cars shown, a `loading` that turns true is held back; with none shown it gets
  // through. The selector builds a new object at each run, so `shallowEqual` has to compare field
  // by field, or every change of the store would render the row.
  const isFocused = useIsFocused();
  // Every car that is opened changes two of the lists. A covered Home catches up when it is returned to. Cars that are
  // loaded anew stay until the new ones are there.
  const { cars, loading, listIds, totalListIds } = useAppSelector(
    ({ buyerProps }) => ({
      cars: buyerProps[fields.cars],
      loading: buyerProps[fields.loading],
      listIds: buyerProps[fields.ids],
      totalListIds: texts.listingKey === 'recommended' ? buyerProps.recommendedAndBestIds : undefined,
    }),
    (shown, next) => !isFocused || (next.loading && shown.cars.length > 0) || shallowEqual(shown, next),
  );
  const maxToShow = carouselRoom();
  // `slice` makes a new array at each call; the memo hands the list the same one until the cars or
  // the room change.
  const data = useMemo(() => cars.slice(0, maxToShow), [cars, maxToShow]);

  // An empty row stays while it is loading. Once loading has ended without cars it goes, along
  // with its margin.
  if (!loading && data.length === 0) return null;
  return (
    <View style={styles.section}>
      <AdsHorizontalList
        {...texts}
        {...{ data, loading, listIds, totalListIds, maxToShow }}
        showAdSeen={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 14 },
});
