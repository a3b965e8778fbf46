/*
 * Builds the store actions for the seller portal and the regional specs; two are plain objects for
 * the caller to dispatch, and those for the portal type go through dispatching.
 */
import { ActionTypes } from '../../action-types';
import type { CarId } from '../../lists/car-id';
import type { RegionalSpec } from '../../slices/sell';
import { dispatching } from '../dispatching';

/**
 * userPhone and carId stand beside the payload, so a reducer must read them from the action
 * itself.
 */
export const onSellRequestCreated = (isCreated: boolean, userPhone: string, carId: CarId) => ({
  type: ActionTypes.SHOW_SELLER_PORTAL,
  payload: isCreated,
  userPhone,
  carId,
});

export const saveRegionalSpecs = (specs: readonly RegionalSpec[]) => ({
  type: ActionTypes.SAVE_REGIONAL_SPECS,
  payload: specs,
});

export const setPortalType = (type: string) =>
  dispatching({ type: ActionTypes.SET_SELLER_PORTAL_TYPE, payload: { type } });

export const resetPortalType = () => dispatching({ type: ActionTypes.RESET_SELLER_PORTAL_TYPE });
