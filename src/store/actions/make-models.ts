import { logData } from '@/helpers/debug-helpers';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaOperationMapper, algoliaRequestOriginMapper } from '@/search/request-labels';
import { ActionTypes } from '../action-types';
import type { AppThunk } from '../state-store';

export const fetchAllMakeModel = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const listMakeModel = await AlgoliaManager.sharedInstance.fetchMakeModelListings(
      '',
      algoliaRequestOriginMapper.APP_ROOT,
      algoliaOperationMapper.MAKES_MODELS_TRIMS_SEARCH,
    );
    dispatch({ type: ActionTypes.FETCH_MAKE_MODEL, payload: { listMakeModel } });
  } catch (error) {
    logData('makes and models', error);
  }
};
