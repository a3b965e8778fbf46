/*
 * Shows a list of cars that arrives in the route parameters. The outer component chooses the title
 * and keeps a spinner up until the next animation frame, then mounts the inner one. That one joins
 * the pages from the hook, the matching search and the tier sheets in the shared results list.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { Spinner } from '@/components/progress/spinners';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { getFeaturedListingScreenTitle } from '@/helpers/market/listings';
import type { ScreenProps } from '@/navigation/route-params';
import { Results } from '../results/results';
import { useTierSheets } from '../results/use-tier-sheets';
import type { FeaturedList } from './params';
import { searchOf } from './rules';
import { useFeaturedPages } from './use-featured-pages';

/**
 * One shared object, because `data` is compared by identity below. A new literal on each render
 * would rerun the effect each time, and `drawn === data` would never hold.
 */
const NO_CARS: FeaturedList = { hits: [], noOfPages: 0 };

/** The cars that a push message has named. */
export function FeaturedListing({ navigation, route }: ScreenProps<'featured_listing'>) {
  const data = route.params?.data ?? NO_CARS;
  const title = useTranslation(getFeaturedListingScreenTitle(data.eventId));

  // The screen slides in before its cars are drawn. A second message, which finds it open, starts it anew.
  const [drawn, setDrawn] = useState<FeaturedList>();
  // Until the frame comes, `drawn` is still the former list, so the spinner replaces
  // `FeaturedCars` and unmounts it. The new mount matters: `useFeaturedPages` reads the list into
  // its state only once.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(data));
    // A list that is replaced before its frame is never drawn.
    return () => cancelAnimationFrame(frame);
  }, [data]);

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={title} onBackPress={navigation.goBack} />
      {drawn === data ? <FeaturedCars data={data} /> : <Spinner />}
    </View>
  );
}

function FeaturedCars({ data }: { data: FeaturedList }) {
  const { listings, onRefine } = useFeaturedPages(data);
  // `searchOf` builds a new object on each call; the memo keeps it the same one while the list is.
  const shownSearch = useMemo(() => searchOf(data), [data]);
  const { tierSheets, openVettoraLogoBottomSheet, openAutarkoLogoBottomSheet } = useTierSheets();

  return (
    <>
      <Results
        isFeaturedListing
        hits={listings.cars}
        status={listings.status}
        shownSearch={shownSearch}
        refine={onRefine}
        contentContainerStyle={styles.content}
        {...{ openVettoraLogoBottomSheet, openAutarkoLogoBottomSheet }}
      />
      {tierSheets}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
  content: { paddingTop: 10 },
});
