import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { Endpoints } from '@/network/endpoints';
import { queryClient } from '@/network/query-client';
import type { Id } from '@/network/wire';

function useRecentTransactionDetail(carId: Id) {
  return useQuery(
    {
      queryKey: [Endpoints.GET_SIMILAR_SOLD_CARS_INFO, carId],
      queryFn: () => ApiService.sharedInstance.fetchRecentTransactionDetails(carId),
    },
    queryClient,
  );
}

export function useRecentTransactionDetailsPresenter({ route }: ScreenProps<'recent_transaction_details'>) {
  const { carItem } = route.params;
  const { data: carDetailData, isFetching, isError, refetch } = useRecentTransactionDetail(carItem.carId);
  const [selectedItemIndex, setSelectedItemIndex] = useState(0);
  const [showBottomSheet, setShowBottomSheet] = useState(false);

  return {
    carItem,
    carDetailData,
    // A reply without the car is held too, and says nothing while the next one is on its way.
    isLoading: isFetching && !carDetailData,
    isError,
    onRetry: () => void refetch(),
    selectedItemIndex,
    showBottomSheet,

    onInfoPress(index: number) {
      setSelectedItemIndex(index);
      setShowBottomSheet(true);
    },

    // The selection stays, so that the sheet keeps its words while it slides away.
    onBottomSheetClosePress: () => setShowBottomSheet(false),
  };
}
