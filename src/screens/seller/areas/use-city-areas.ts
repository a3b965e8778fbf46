import { useQuery } from '@tanstack/react-query';
import { isRTL } from '@/config/language';
import { type CityArea, fetchCityAreas } from '@/helpers/market/cities';
import { Endpoints } from '@/network/endpoints';
import { queryClient } from '@/network/query-client';
import type { Id } from '@/network/wire';
import { findArea } from './rules';

const NO_AREAS: CityArea[] = [];

async function requestAreas(cityId: Id) {
  const { status, data } = await fetchCityAreas(cityId);
  if (Number(status) !== 200 || !Array.isArray(data)) throw new Error('The reply holds no areas');
  return data.sort((a, b) => a.area.localeCompare(b.area));
}

/** A city's areas, in the order of their English names. Without a city there are none. */
export function useCityAreas(cityId: Id | null | undefined) {
  const { data, isFetching, isError, refetch } = useQuery(
    {
      queryKey: [Endpoints.GET_AREAS_WRT_CITIES, String(cityId)],
      queryFn: () => requestAreas(cityId ?? ''),
      enabled: cityId != null,
      staleTime: Number.POSITIVE_INFINITY,
      refetchOnWindowFocus: false,
    },
    queryClient,
  );
  return { areas: data ?? NO_AREAS, isLoading: isFetching, hasFailed: isError, retry: () => void refetch() };
}

/**
 * The area that an ad's record names in the shown language. The backend wants it back in English, so an Arabic
 * record needs the list first. `retry` is given when that has failed.
 */
export function useRecordedArea(cityId: Id | null | undefined, name = '') {
  const { areas, isLoading, hasFailed, retry } = useCityAreas(isRTL() && name ? cityId : null);
  return { area: findArea(areas, name), isLoading, retry: hasFailed ? retry : undefined };
}
