/*
 * Loads the inspection days of one car, together with the token they were asked with, which the
 * booking then carries. `dropSlotDays` marks the days of all cars as out of date, and a mounted
 * screen then fetches its own again.
 */
import { useQuery } from '@tanstack/react-query';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import { Endpoints } from '@/network/endpoints';
import type { InspectionSlotDay } from '@/network/operations/sell';
import { queryClient } from '@/network/query-client';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';

const NO_DAYS: InspectionSlotDay[] = [];

/**
 * A reply without data is thrown, so that the query ends in `hasFailed` and not in an empty list
 * of days.
 */
async function requestSlots(carId: Id) {
  const authToken = await storage.get(AppConstants.kUserDefaultsToken);
  const { data } = await ApiService.sharedInstance.getInspectionBookingSlot(authToken, carId);
  if (!data) throw new Error('The reply holds no slots');
  return { authToken, days: data };
}

/** Asked for anew by each appointment screen. */
export function useSlotDays(carId: Id) {
  const { data, isFetching, isError, refetch } = useQuery(
    {
      queryKey: [Endpoints.GET_TIME_SLOT, carId],
      // With a `gcTime` of 0 the days are dropped once no screen uses them; the endless
      // `staleTime` keeps a mounted screen from refetching on its own.
      queryFn: () => requestSlots(carId),
      gcTime: 0,
      staleTime: Number.POSITIVE_INFINITY,
    },
    queryClient,
  );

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
