import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import { Endpoints } from '@/network/endpoints';
import type { InspectionSlotDay } from '@/network/operations/sell';
import { queryClient } from '@/network/query-client';
import type { Id } from '@/network/wire';
import { alert } from '@/platform/device/alert';
import { storage } from '@/platform/device/storage';
import { signOutSeller } from '@/store/actions/seller/session';

const NO_DAYS: InspectionSlotDay[] = [];

async function requestSlots(carId: Id) {
  const authToken = await storage.get(AppConstants.kUserDefaultsToken);
  const { status, data } = await ApiService.sharedInstance.getInspectionBookingSlot(authToken, carId);
  const isSignedOut = Number(status) === 401;
  if (!isSignedOut && !data) throw new Error('The reply holds no slots');
  return { authToken, isSignedOut, days: data };
}

function askToSignIn() {
  alert.show({
    title: '',
    message: 'You need to login',
    cancelable: false,
    buttons: [{ text: 'Ok', style: 'destructive', onPress: signOutSeller }],
  });
}

/** Asked for anew by each appointment screen. */
export function useSlotDays(carId: Id) {
  const { data, isFetching, isError, refetch } = useQuery(
    {
      queryKey: [Endpoints.GET_TIME_SLOT, carId],
      queryFn: () => requestSlots(carId),
      gcTime: 0,
      staleTime: Number.POSITIVE_INFINITY,
      // The request layer has its own way of waiting for a connection.
      networkMode: 'always',
    },
    queryClient,
  );

  const isSignedOut = data?.isSignedOut;
  useEffect(() => {
    if (isSignedOut) askToSignIn();
  }, [isSignedOut]);

  return {
    days: data?.days ?? NO_DAYS,
    authToken: data?.authToken ?? '',
    isLoading: isFetching,
    hasFailed: isError,
    reload: () => void refetch(),
  };
}

/** The screen that shows them loads them again. */
export const dropSlotDays = () => void queryClient.invalidateQueries({ queryKey: [Endpoints.GET_TIME_SLOT] });
