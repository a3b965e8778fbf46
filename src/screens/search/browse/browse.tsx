import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { useSearch } from '@/search/use-search';
import { NoResults } from '../results/no-results';
import { Results } from '../results/results';
import { BrowseHeader, StatusBarStrip } from './browse-header';
import { useBrowse } from './use-browse';

/** The Buy tab: the cars of the current search. */
export function Browse(props: ScreenProps<'browse'>) {
  const { listings, isConnected, onRefine, onReload } = useBrowse(props);
  const isFinanceModeSelected = useSearch((search) => search.isFinanceSelected);

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {isConnected ? (
        <Results
          hits={listings.cars}
          status={listings.status}
          headerComponent={BrowseHeader}
          shouldFetchTag
          isFinanceModeSelected={isFinanceModeSelected}
          refine={onRefine}
          onReload={onReload}
        />
      ) : (
        <NoResults reason="offline" onRefreshResultPressed={onReload} />
      )}
      <StatusBarStrip />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
});
