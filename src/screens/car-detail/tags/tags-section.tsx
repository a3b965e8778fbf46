/*
 * Shows the related tags as pills and follows the one that is tapped. A tag marked for scrolling
 * moves this page down to its other cars; the rest start a new search, which may leave the page
 * for the list. Either way the tap is logged under the tag's label.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import type { RelatedTag } from '@/network/operations/car-detail';
import { Pill, PillRow } from '../info/pill-row';
import { searchRelatedCars } from './related-search';

type TagsSectionProps = { tags: RelatedTag[] | undefined; isCarSold: boolean; scrollToOtherCars: () => void };

const { colors } = AppTheme;

/** The related tags: each leads to other cars, further down the page or in the list. */
export function TagsSection({ tags, isCarSold, scrollToOtherCars }: TagsSectionProps) {
  const navigation = useNavigation();
  // This return has to stay below the hook above, which must run at every drawing.
  if (!tags?.length) return null;

  // The search is not waited for, so the tap is logged at once, even if a later tap overtakes the
  // search.
  function follow({ scroll, location, label }: RelatedTag) {
    if (scroll) scrollToOtherCars();
    else void searchRelatedCars(location, navigation);
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.RELATED_TAG_TAPPED, {
      Name: 'Tag_Name',
      Value: label,
    });
  }

  // A sold car's tags are only faded; they can still be tapped.
  return (
    <PillRow style={[styles.row, isCarSold && styles.faded]}>
      {tags.map((tag, place) => (
        <RelatedTagItem key={place} data={tag} onPress={() => follow(tag)} />
      ))}
    </PillRow>
  );
}

function RelatedTagItem({ data, onPress }: { data: RelatedTag; onPress: () => void }) {
  return (
    <Pill
      // One that begins with a Latin make would run from the left.
      label={isRTL() ? `\u200f${data.label}` : data.label}
      onPress={onPress}
      textColor={colors.primary}
      tagBorderColor={colors.primary_200}
      containerStyle={styles.tag}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 20 },
  faded: { opacity: 0.6 },
  tag: { borderRadius: 48, backgroundColor: colors.primary_100 },
});
