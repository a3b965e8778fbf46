/*
 * Fetches the listing of makes and models through the shared search manager and puts it in the
 * store. A failure that loadUntilThere hands back is logged, not thrown.
 */
import { logData } from '@/helpers/debug-helpers';
import { loadUntilThere } from '@/platform/device/next-return';
import { AlgoliaManager } from '@/search/algolia-manager';
import {
  algoliaOperationMapper,
  algoliaRequestOriginMapper,
  type RequestOrigin,
} from '@/search/request-labels';
import { ActionTypes } from '../action-types';
import type { AppThunk } from '../state-store';

export const fetchAllMakeModel =
  (origin: RequestOrigin = algoliaRequestOriginMapper.APP_ROOT): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const search = AlgoliaManager.sharedInstance;
    search.markUnsaved();
    // The dispatch is part of the load, so a fetch that rejects leaves the store's listing as it
    // was.
    async function load() {
      const listMakeModel = await search.fetchMakeModelListings(
        '',
        origin,
        algoliaOperationMapper.MAKES_MODELS_TRIMS_SEARCH,
      );
      dispatch({ type: ActionTypes.FETCH_MAKE_MODEL, payload: { listMakeModel } });
    }
    const failure = await loadUntilThere(load);
    if (failure) logData('makes and models', failure);
  };
