/*
 * Holds the state of a price alert, for any drop or for a price below a chosen amount, and sends
 * it. `submit` builds the same kind of request for both. It runs through `change` if it is for any
 * drop or the buyer is signed in; otherwise it goes to the login screen together with callbacks
 * for the outcome. Success on either path leads to `onSubscribed`, which informs the opener, while
 * `showSuccess` is set only on the direct one.
 */
import { useEffect, useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { MoEngageEventNames as MoEvents } from '@/analytics/moengage-event-names';
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert } from '@/helpers/error-alert';
import { formatString } from '@/helpers/numbers';
import { NavigationService } from '@/navigation/navigation-service';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import { keepCarInSight } from '@/store/buyer-actions/interest';
import { type PriceAlertParams, sendPriceAlert } from '@/store/buyer-actions/price-alert';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { logScreenOpened } from '../parts/log-screen-opened';
import type { PriceDropParams } from './params';
import { ANY_DROP, BELOW_AMOUNT, lowestAlertPrice, makePriceDropDictionary } from './rules';

const FAILURE_TEXT = 'generic_error_message1';

export function usePriceDrop({ data, algoliaData, onPriceDropSet, onRefused }: PriceDropParams) {
  const { carId = '' } = data;
  // A price that yields no number counts as 0. Both limits are then 0 as well, and `canSubmit`
  // stays false for an amount.
  const maxPrice = formatString(data.price) || 0;
  // `||` and not `??`, so a configured 0 gives way to 0.8 just like a missing value.
  const lowestShare = FirebaseManager.sharedInstance.remoteConfig.min_track_price_percent || 0.8;
  const [notifySelectedIndex, setSelectedIndex] = useState(ANY_DROP);
  const [chosen, setPrice] = useState(maxPrice);
  // Caps the choice at each render, since a newer record can lower the price under it: 45,000
  // chosen counts as 43,000 once the car costs that.
  const price = Math.min(chosen, maxPrice);
  const [showSuccess, setShowSuccess] = useState(false);
  const { report, updatePrompt } = useRequestFailure(FAILURE_TEXT);
  const hasAmount = notifySelectedIndex === BELOW_AMOUNT;
  // The empty text stands for any drop, both in the request and in what the opener is told.
  const amount = hasAmount ? price : '';
  const sent = { holds: [hasAmount && chosen], onRefused };
  const change = useChange(changeOf(AppConstants.TRACK_PRICE_FLOW, carId), {
    failureText: FAILURE_TEXT,
    ...sent,
    onDone: () => setShowSuccess(true),
    onFailed: report,
  });

  // Runs once per mount, so a newer record or another option does not report the opening again.
  useEffect(() => {
    logScreenOpened(Events.TRACK_PRICE_SCREEN_OPENED, MoEvents.MoE_TRACK_PRICE_SCREEN_OPENED);
  }, []);

  /** Gives nothing to tell if the heart was emptied meanwhile, which has ended the alert too. */
  function onSubscribed(reported: number | '') {
    if (!FavoritesManager.sharedInstance.shouldShowNotificationFor(carId)) return;
    onPriceDropSet?.(reported);
    keepCarInSight(carId, algoliaData);
    return translate('subscribe_to_alerts_success');
  }

  async function subscribe(params: PriceAlertParams) {
    const result = await sendPriceAlert(params);
    // The failure arrives as a value; thrown, it makes the promise reject, without which `change`
    // would take the alert for a success.
    if (!result.success) throw result.error;
    // `amount` is that of the render in which the button was pressed, so moving the slider during
    // the request does not alter what is reported.
    return onSubscribed(amount);
  }

  function submit() {
    const auth = AuthenticationManager.sharedInstance;
    const params = { ...makePriceDropDictionary(carId, amount, auth.user), notifySelectedIndex };
    // An alert for any drop needs no login, as its request carries fixed words in place of the
    // buyer's details.
    if (!hasAmount || auth.isUserLoggedIn()) return change.run(() => subscribe(params));

    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: AppConstants.CATEGORY_TRACK_PRICE,
      screenOrigin: AppConstants.TRACK_PRICE_FLOW,
      apiParams: params,
      sent,
      // After a login the opener gets the empty text even though an amount was chosen; `params`
      // still carries that amount.
      onTrackPriceSuccess: () => onSubscribed(''),
      onTrackPriceError: () => showErrorAlert(FAILURE_TEXT),
    });
  }

  // The slider opens on the full price, which is not below itself: for a car at 45,000 the button
  // stays off until the amount goes under 45,000.
  return {
    notifySelectedIndex,
    hasAmount,
    minPrice: lowestAlertPrice(maxPrice, lowestShare),
    maxPrice,
    price,
    setPrice,
    canSubmit: !hasAmount || price < maxPrice,
    loading: change.isBusy,
    showSuccess,
    updatePrompt,
    submit,
    // Each choice of an option puts the amount back to the full price, so one picked earlier does
    // not survive a switch to any drop and back.
    selectOption(index: number) {
      setSelectedIndex(index);
      setPrice(maxPrice);
    },
  };
}
