import { useAppSelector } from '@/store/hooks';

/** How many cars the search being edited would find; undefined until that is known. */
export const useResultsCount = () =>
  useAppSelector(({ explore }) =>
    explore.loadingResults || explore.resultsCountError ? undefined : explore.resultsCount,
  );
