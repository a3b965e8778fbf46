/*
 * Shows one slice of the store's recommended cars as a horizontal list, or nothing when the slice
 * is empty. The caller sets the bounds, so strips with separate ranges can share the one stored
 * list. The other props go straight to the list, spread before the fixed title, tag and events,
 * which win over a prop of the same name.
 */
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { useAppSelector } from '@/store/hooks';
import { AdsHorizontalList } from '@/widgets/car-carousel/ads-horizontal-list';

type RecommendedStripProps = {
  sliceStart: number;
  sliceEnd: number;
  maxToShow: number;
  tagLabel: string;
  refreshListings?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Some of the cars that are like those the buyer has opened. */
export function RecommendedStrip({ sliceStart, sliceEnd, style, ...rest }: RecommendedStripProps) {
  const cars = useAppSelector((state) => state.buyerProps.listRecommended);
  const listIds = useAppSelector((state) => state.buyerProps.listRecommendedIds);
  const totalListIds = useAppSelector((state) => state.buyerProps.recommendedAndBestIds);
  // The end is exclusive and may lie past the list: of 12 cars, 10 to 20 gives the last two, and
  // 12 to 20 gives none.
  const data = useMemo(() => cars.slice(sliceStart, sliceEnd), [cars, sliceStart, sliceEnd]);
  // Stays below the hooks, which must run in the same order on every render.
  if (data.length === 0) return null;

  return (
    <View style={style}>
      <AdsHorizontalList
        {...{ data, listIds, totalListIds }}
        {...rest}
        title="recommended_for_you"
        viewMoreCardLabel="view_all_recommendations"
        listingKey="recommended"
        source="listing"
        tagKey={AppConstants.RECOMMENDED_TAG}
        clickEvent={AnalyticsEventNames.VIEW_RECOMMENDED_LISTING}
        viewAllEvent={AnalyticsEventNames.VIEW_ALL_RECOMMENDED_LISTING}
        hideThreeSixtyBadge
      />
    </View>
  );
}
