/*
 * Wraps a banner flag and a dealer record, each as the whole payload, in actions that go to
 * `dispatching`.
 */
import { ActionTypes } from '../action-types';
import type { DealerInfo } from '../slices/browse';
import { dispatching } from './dispatching';

export const setAdTypeBannerVisible = (visible: boolean) =>
  dispatching({ type: ActionTypes.SET_SHOW_AD_TYPE_BANNER_VISIBLE, payload: visible });

export const setDealerInfo = (dealer: DealerInfo) =>
  dispatching({ type: ActionTypes.SET_DEALER_INFO, payload: dealer });
