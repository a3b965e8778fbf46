/*
 * Joins the slice reducers into the one reducer that the store's state comes from. An action goes
 * to every slice, and a slice that does not know its type must return its state unchanged.
 */
import { combineReducers } from 'redux';
import { adOffersReducer } from './slices/ad-offers';
import { appUpdateReducer } from './slices/app-update';
import { authReducer } from './slices/auth';
import { browseReducer } from './slices/browse';
import { buyerProps } from './slices/buyer';
import { detailReducer } from './slices/detail';
import { errorLoggingReducer } from './slices/error-logging';
import { explore } from './slices/explore';
import { navigationReducer } from './slices/navigation';
import { portalType } from './slices/portal-type';
import { postPublishing } from './slices/post-publishing';
import { prePublishing } from './slices/pre-publishing';
import { sell } from './slices/sell';

/**
 * The keys here are the names under which the state is read, as in `getState().postPublishing`.
 * Renaming an import in this shorthand therefore moves that part of the state for its readers.
 */
export const rootReducer = combineReducers({
  buyerProps,
  explore,
  sell,
  prePublishing,
  postPublishing,
  portalType,
  navigationReducer,
  authReducer,
  detailReducer,
  errorLoggingReducer,
  appUpdateReducer,
  browseReducer,
  adOffersReducer,
});
