import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { type ComponentType, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/progress/spinners';
import { AppTheme } from '@/constants/app-theme';
import { isIOS } from '@/helpers/system';
import { RefreshControl } from '@/platform/views/refresh-control';
import type { ListingHit } from '@/search/listing-hit';
import { ListingCell, type ListingCellProps } from '@/widgets/listing-cell/listing-cell';
import { NoResults } from './no-results';
import { ResultsFooter } from './results-footer';
import { END_THRESHOLD, type ResultsStatus } from './rules';
import { useRetryOnScroll } from './use-retry-on-scroll';

type ResultsProps = Pick<ListingCellProps, 'shouldFetchTag' | 'isFinanceModeSelected'> & {
  hits: readonly ListingHit[];
  status: ResultsStatus;
  headerComponent?: ComponentType;
  /** Asks for the next page, or again for the one that failed; the screen knows whether there is one. */
  refine: () => void;
  /** Starts over, without the filters. */
  onReload: () => void;
};

// The index can shift between two pages and bring a car a second time.
const keyOf = (car: ListingHit, index: number) => `${car.carID}-${index}`;

const POSITION_NOT_KEPT = { disabled: true };

export function Results({
  hits,
  status,
  headerComponent,
  shouldFetchTag,
  isFinanceModeSelected,
  refine,
  onReload,
}: ResultsProps) {
  const hasCars = hits.length > 0;
  const onScroll = useRetryOnScroll(hasCars && status === 'failed', refine);

  const renderItem = useCallback<ListRenderItem<ListingHit>>(
    ({ item }) => (
      <ListingCell
        data={item}
        shouldFetchTag={shouldFetchTag}
        isFinanceModeSelected={isFinanceModeSelected}
      />
    ),
    [shouldFetchTag, isFinanceModeSelected],
  );

  return (
    <FlashList
      data={hits}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={headerComponent}
      ListEmptyComponent={<ResultsEmpty status={status} refine={refine} onReload={onReload} />}
      ListFooterComponent={hasCars ? <ResultsFooter status={status} onRetry={refine} /> : null}
      onEndReached={hasCars && status !== 'failed' ? refine : undefined}
      onEndReachedThreshold={END_THRESHOLD}
      onScroll={onScroll}
      refreshControl={
        <RefreshControl refreshing={false} tintColor={AppTheme.colors.primary_400} onRefresh={onReload} />
      }
      maintainVisibleContentPosition={POSITION_NOT_KEPT}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

function ResultsEmpty({ status, refine, onReload }: Pick<ResultsProps, 'status' | 'refine' | 'onReload'>) {
  if (status === 'loading') return <Spinner style={styles.spinner} />;
  if (status === 'failed')
    return <NoResults notFullScreenMode reason="failed" onRefreshResultPressed={refine} />;
  return <NoResults notFullScreenMode reason="empty" onRefreshResultPressed={onReload} />;
}

const styles = StyleSheet.create({
  content: { paddingBottom: isIOS() ? 60 : 70 },
  spinner: { flexGrow: 0, height: 300 },
});
