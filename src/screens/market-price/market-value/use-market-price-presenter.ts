/*
 * Keeps the fold, the scroll position and the loading status for the market price page. When the
 * screen gains focus, it compares the sales in the shared store with the route's car and
 * dispatches a fetch if they differ; the reply comes back through the selector.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useScreenChange } from '@/components/buttons/double-tap';
import type { ScreenProps } from '@/navigation/route-params';
import { fetchRecentTransactions } from '@/store/action-creators';
import { useAppSelector } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { areSalesOf } from './rules';

const NUDGE = 100;

export function useMarketPricePresenter({ route }: ScreenProps<'market_price_details'>) {
  const { carDetail, prices = {}, detailScreen = false, firebaseEventParams } = route.params;
  const { carId } = carDetail;
  const held = useAppSelector((state) => state.explore.recentTransactionsData);
  const isLoaded = areSalesOf(carId, held);
  // Another car's sales are swapped for an empty object, so they are neither listed nor counted.
  const sales = isLoaded ? held : {};
  const [showRecentTransactions, setShowRecentTransactions] = useState(false);
  const body = useRef<ScrollViewInstance>(null);
  const scrollOffset = useRef(0);
  useScreenChange(showRecentTransactions);

  const loadSales = useCallback(() => {
    if (!carId) return;
    const screen = detailScreen ? 'detail' : 'seller_portal';
    void StateStore.dispatch(fetchRecentTransactions({ screen, car_id: carId }));
  }, [carId, detailScreen]);

  useFocusEffect(
    useCallback(() => {
      // The store is read here, not through `held`, which would have to be a dependency and would
      // rerun this effect at each store change, fetching again after a failure.
      if (!areSalesOf(carId, StateStore.getState().explore.recentTransactionsData)) loadSales();
    }, [carId, loadSales]),
  );

  // Failure is tested first, so it wins even when the held id matches.
  return {
    carDetail,
    prices,
    isDetailScreen: detailScreen,
    firebaseEventParams,
    sales,
    salesStatus: held.hasFailed ? ('failed' as const) : isLoaded ? 'loaded' : 'loading',
    loadSales,
    recentTransactionsLength: sales.cars?.length ?? 0,
    showRecentTransactions,
    body,

    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      scrollOffset.current = nativeEvent.contentOffset.y;
    },

    /** The list opens below the fold on most phones, so the page moves to show that it did. */
    onRecentTransactionsPress() {
      setShowRecentTransactions(!showRecentTransactions);
      // The timeout lets the state change render before the scroll. From an offset of 240 the page
      // goes to 340.
      setTimeout(() => body.current?.scrollTo({ y: scrollOffset.current + NUDGE }));
    },
  };
}
