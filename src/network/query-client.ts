import { QueryClient } from '@tanstack/react-query';
import { isSessionOver } from './request-failure';
import { reloadRefused } from './session';

/** The cache for screen data: `useQuery(options, queryClient)`. A provider at the root would load it at start. */
export const queryClient = new QueryClient({
  // The request layer has its own way of waiting for a connection.
  defaultOptions: { queries: { retry: false, networkMode: 'always' } },
});

reloadRefused.fill(
  () => void queryClient.refetchQueries({ predicate: ({ state }) => isSessionOver(state.error) }),
);
