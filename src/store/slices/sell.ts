/*
 * Stores whether a sell request was created, with its phone number and car, and the regional
 * specs. The specs start from a constant list, so they can be shown before SAVE_REGIONAL_SPECS
 * replaces them.
 */
import { AppConstants } from '@/constants/app-constants';
import { type Action, ActionTypes } from '../action-types';
import type { CarId } from '../lists/car-id';

export type RegionalSpec = { title: string; key: string; t_key: string; icon: string; value: number };

export type SellState = {
  isSellRequestCreated: boolean;
  userPhone: string;
  carId: CarId;
  regionalSpecs: readonly RegionalSpec[];
};

export type SellAction =
  | (Action<'SHOW_SELLER_PORTAL', boolean> & { userPhone: string; carId: CarId })
  | Action<'SAVE_REGIONAL_SPECS', readonly RegionalSpec[]>;

const initialState: SellState = {
  isSellRequestCreated: false,
  userPhone: '',
  carId: '',
  regionalSpecs: AppConstants.SPECIFICATIONS_LIST,
};

export function sell(state = initialState, action: SellAction): SellState {
  switch (action.type) {
    case ActionTypes.SHOW_SELLER_PORTAL:
      // The phone and the car come from the action itself, beside the payload. They are
      // overwritten even when the payload is false.
      return {
        ...state,
        isSellRequestCreated: action.payload,
        userPhone: action.userPhone,
        carId: action.carId,
      };
    case ActionTypes.SAVE_REGIONAL_SPECS:
      return { ...state, regionalSpecs: action.payload };
    default:
      return state;
  }
}
