/*
 * Puts extra content between the cars of the result list: a strip of recommended cars or an ad.
 * Each component is given a row's position, looks it up in a table of constants and renders
 * nothing where the table has no entry, so the list can place both after any row.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { AlgoliaManager } from '@/search/algolia-manager';
import { useSearch } from '@/search/use-search';
import { useAppSelector } from '@/store/hooks';
import { AdSize, GoogleAdsBanner } from '@/widgets/google-ads-banner/google-ads-banner';
import { RecommendedStrip } from './recommended-strip';
import { getAdTargeting } from './rules';

// Both are keyed by their position: the list reuses a row, which must inherit no scroll offset and no ad.

type RecommendedAfterRowProps = { position: number; refreshListings?: () => void };

export function RecommendedAfterRow({ position, refreshListings }: RecommendedAfterRowProps) {
  // Read before the early return, since hooks must run on each render. The user's own list gets no
  // recommendations.
  const isMyList = useSearch((search) => search.isMyListSelected());
  // The entry holds the strip's slice, which is spread into its props below.
  const slice = AppConstants.BROWSE_LIST_RECOMMENDED_INDEXES[position];
  if (!slice || isMyList) return null;

  return (
    <RecommendedStrip
      key={position}
      {...slice}
      maxToShow={11}
      tagLabel={AnalyticsEventNames.VIEW_RECOMMENDED_LISTING}
      refreshListings={refreshListings}
      style={styles.strip}
    />
  );
}

export function AdAfterRow({ position }: { position: number }) {
  // Subscribed to, so that the targeting is worked out again when the makes and models change.
  const makeModels = useAppSelector((state) => state.buyerProps.listMakeModel);
  const unit = AppConstants.BROWSE_LIST_AD_INDEX[position];
  if (!unit) return null;

  return (
    <GoogleAdsBanner
      key={position}
      location="listing"
      showSeparator
      adUnitID={unit.adUnitId}
      adSize={AdSize.MEDIUM_RECTANGLE}
      carDetailData={getAdTargeting(AlgoliaManager.sharedInstance, makeModels)}
    />
  );
}

const styles = StyleSheet.create({ strip: { marginTop: 10, marginBottom: 8 } });
