import { withPermission } from './permission.ts';

/** Stored before every start, so that neither Home's tour nor its permission prompt stands in the way. */
export const UNDISTURBED = { HOME_SCREEN_APP_TOUR: 'done', ...withPermission('granted') };

export const BEFORE_THE_TOUR = { HOME_SCREEN_APP_TOUR: 'none' };
