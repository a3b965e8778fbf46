import { withPermission } from './permission.ts';

/** Stored before every start, so that no tour, permission prompt or rating popup stands in a road's way. */
export const UNDISTURBED = {
  HOME_SCREEN_APP_TOUR: 'done',
  RATE_APP_DONE: 'true',
  ...withPermission('granted'),
};

export const BEFORE_THE_TOUR = { HOME_SCREEN_APP_TOUR: 'none' };
export const NOT_YET_RATED = { RATE_APP_DONE: 'none' };
