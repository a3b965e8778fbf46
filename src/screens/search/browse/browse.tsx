/*
 * Puts the browse screen together from hooks that each own one concern, and declares no state
 * directly. useBrowse supplies the cars and the reload calls, which the finance mode, the search
 * bar and the results receive as plain props and callbacks. When offline, a notice takes the place
 * of the results, while the bars, sheets and rating dialog stay as siblings after them.
 */
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RateAppDialog } from '@/prompts/rating/rate-app-dialog';
import { FinanceSheet } from '../finance/finance-sheet';
import { FinanceSwitch } from '../finance/finance-switch';
import { useFinanceMode } from '../finance/use-finance-mode';
import { NoResults } from '../results/no-results';
import { Results } from '../results/results';
import { useTierSheets } from '../results/use-tier-sheets';
import { AdTypeBanner } from './header/ad-type-banner';
import { BrowseHeader } from './header/browse-header';
import { CollapsingSearchBar, StatusBarStrip } from './header/collapsing-search-bar';
import { useCollapsingBar } from './header/use-collapsing-bar';
import { useFeaturedChips } from './header/use-featured-chips';
import { useArrival } from './use-arrival';
import { useBrowse } from './use-browse';

/** The Buy tab: the cars of the current search. */
export function Browse(props: ScreenProps<'browse'>) {
  const { listings, isOffline, onRefine, onReload, reloadListings, onSearchBarFocus, handleBadgesToggle } =
    useBrowse(props);
  const { ratingRef, onFavoriteIconClick } = useArrival(onSearchBarFocus);
  // Whatever useTierSheets returns beyond the two named values is spread into Results, so a key
  // added there reaches it too.
  const { tierSheets, openAllTiersSheet, ...logoOpeners } = useTierSheets();
  const finance = useFinanceMode(reloadListings);
  const chips = useFeaturedChips();
  const hasCars = listings.cars.length > 0;
  // Its isShown drives both the search bar below and showSaveBtnOnScroll, so the two change
  // together.
  const bar = useCollapsingBar(hasCars);

  // Handed to Results as its header, so the offline notice appears without it. The banner counts
  // as loading only while there are no cars; loading with cars on show leaves it alone.
  const header = (
    <BrowseHeader chips={chips} onSearchBarFocus={onSearchBarFocus} handleBadgesToggle={handleBadgesToggle}>
      <FinanceSwitch {...finance.modeSwitch} />
      <AdTypeBanner loading={!hasCars && listings.status === 'loading'} onPress={openAllTiersSheet} />
    </BrowseHeader>
  );

  // Later siblings draw over earlier ones, so the strip and the search bar have to follow the
  // results.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {isOffline ? (
        <NoResults reason="offline" onRefreshResultPressed={reloadListings} />
      ) : (
        <Results
          hits={listings.cars}
          status={listings.status}
          headerComponent={header}
          shouldFetchTag
          showAds
          isFinanceModeSelected={finance.modeSwitch.isFinanceSelected}
          showSaveBtnOnScroll={bar.isShown}
          refine={onRefine}
          onReload={onReload}
          onScroll={bar.handleScroll}
          hideSearchBar={bar.hideSearchBar}
          onFavoriteIconClick={onFavoriteIconClick}
          {...logoOpeners}
        />
      )}
      <StatusBarStrip />
      {bar.isShown && <CollapsingSearchBar onSearchBarFocus={onSearchBarFocus} />}
      <FinanceSheet {...finance.sheet} />
      {tierSheets}
      <RateAppDialog ref={ratingRef} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
});
