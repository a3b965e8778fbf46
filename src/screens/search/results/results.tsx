import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { type ReactElement, useCallback, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { RecyclingList } from '@/components/layout/recycling-list';
import { ListFooter } from '@/components/progress/list-footer';
import { AbsoluteSpinner, Spinner } from '@/components/progress/spinners';
import { AppTheme } from '@/constants/app-theme';
import { isIOS } from '@/helpers/system';
import { RefreshControl } from '@/platform/views/refresh-control';
import type { ListingHit } from '@/search/listing-hit';
import { ListingCell, type ListingCellProps } from '@/widgets/listing-cell/listing-cell';
import { AlertListingCard } from '@/widgets/search-alert/alert-listing-card';
import { AdAfterRow, RecommendedAfterRow } from './between-rows';
import { NoResults } from './no-results';
import { END_THRESHOLD, type ResultsStatus } from './rules';
import { SaveSearchButton } from './save-search-button';
import { useFirstCards } from './use-first-cards';
import { useRetryOnScroll } from './use-retry-on-scroll';
import { type ShownSearch, useSearchAlert } from './use-search-alert';

type ResultsProps = Omit<ListingCellProps, 'data'> & {
  hits: readonly ListingHit[];
  status: ResultsStatus;
  shownSearch?: ShownSearch;
  headerComponent?: ReactElement;
  /** Has no footer. */
  isFeaturedListing?: boolean;
  showAds?: boolean;
  /** The screen has room for the floating save button. */
  showSaveBtnOnScroll?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Asks for the next page, or again for the one that failed; the screen knows whether there is one. */
  refine: () => void;
  /** Starts over, without the filters. A list that has it can be pulled down. */
  onReload?: () => void;
  onScroll?: (offset: number) => void;
  /** Called after a save, whose toast comes where the screen's search bar is. */
  hideSearchBar?: () => void;
};

// The index can shift between two pages and bring a car a second time.
const keyOf = (car: ListingHit, index: number) => `${car.carID}-${index}`;

/** The phones' default. The browser's is twice that, and draws five cards at once after every search. */
const DRAW_DISTANCE = 250;

const POSITION_NOT_KEPT = { disabled: true };

export function Results(props: ResultsProps) {
  const { hits, status, headerComponent, isFeaturedListing, showAds, refine, onReload } = props;
  const { shouldFetchTag, isFinanceModeSelected, onFavoriteIconClick } = props;
  const { openVettoraLogoBottomSheet, openAutarkoLogoBottomSheet } = props;
  const hasCars = hits.length > 0;
  const { cars, isFirstDrawing } = useFirstCards(hits);
  const alert = useSearchAlert(props.shownSearch, props.hideSearchBar);
  const retryOnScroll = useRetryOnScroll(hasCars && status === 'failed', refine);

  // An emptied list can still be higher than the screen, and would keep some of its offset for the next search.
  const list = useRef<FlashListRef<ListingHit>>(null);
  const isStartingOver = !hasCars && status === 'loading';
  useEffect(() => {
    if (isStartingOver) list.current?.scrollToTop();
  }, [isStartingOver]);

  function onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    retryOnScroll(event);
    props.onScroll?.(event.nativeEvent.contentOffset.y);
  }

  const renderItem = useCallback<ListRenderItem<ListingHit>>(
    ({ item, index }) => (
      <>
        <ListingCell
          data={item}
          {...{ shouldFetchTag, isFinanceModeSelected, onFavoriteIconClick }}
          {...{ openVettoraLogoBottomSheet, openAutarkoLogoBottomSheet }}
        />
        <RecommendedAfterRow position={index} refreshListings={onReload} />
        {showAds && <AdAfterRow position={index} />}
      </>
    ),
    [
      shouldFetchTag,
      isFinanceModeSelected,
      onFavoriteIconClick,
      openVettoraLogoBottomSheet,
      openAutarkoLogoBottomSheet,
      onReload,
      showAds,
    ],
  );

  const header = (
    <>
      {headerComponent}
      {hasCars && alert.hasCard && (
        <AlertListingCard isSaved={alert.isOn} onValueChange={alert.onValueChange} />
      )}
    </>
  );

  function empty() {
    if (status === 'loading') return <Spinner style={styles.spinner} />;
    if (status === 'failed')
      return <NoResults notFullScreenMode reason="failed" onRefreshResultPressed={refine} />;
    return (
      <NoResults
        notFullScreenMode
        reason="empty"
        setUpAlert={alert.setUp}
        onRefreshResultPressed={onReload}
      />
    );
  }

  return (
    <View style={styles.results}>
      <RecyclingList
        ref={list}
        data={cars}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={header}
        ListEmptyComponent={empty()}
        ListFooterComponent={
          hasCars && !isFeaturedListing ? <ListFooter status={status} onRetry={refine} /> : null
        }
        onEndReached={hasCars && !isFirstDrawing && status !== 'failed' ? refine : undefined}
        onEndReachedThreshold={END_THRESHOLD}
        onScroll={onScroll}
        drawDistance={DRAW_DISTANCE}
        refreshControl={
          onReload && (
            <RefreshControl refreshing={false} tintColor={AppTheme.colors.primary_400} onRefresh={onReload} />
          )
        }
        maintainVisibleContentPosition={POSITION_NOT_KEPT}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, props.contentContainerStyle]}
      />
      {hasCars && props.showSaveBtnOnScroll && alert.hasSaveButton && (
        <SaveSearchButton onPress={() => alert.onValueChange(true)} />
      )}
      <AbsoluteSpinner isVisible={alert.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  results: { flex: 1 },
  content: { paddingBottom: isIOS() ? 60 : 70 },
  spinner: { flexGrow: 0, height: 300 },
});
