/*
 * Charges the inspection fee on mounting and moves through the phases that the screen draws. `pay`
 * calls `charge`, whose outcome is a confirmation, a failure, an existing booking or a bank page.
 * A bank page goes from 'redirecting' to 'verifying' after a delay, and the callbacks in `sheet`
 * then settle the phase. Leaving has a flag of its own: `leave` reloads the ad, and the screen
 * closes a little later.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { appScreens } from '@/constants/app-screens';
import { getAmountDue } from '@/helpers/market/fees';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { ApiService } from '@/network/api-service';
import { Refusal } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { back } from '@/platform/device/back';
import { updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { type PaymentRecord, reportPaymentFailure } from './failure-report';
import { confirmationOf, PAYMENT_FAILED } from './rules';

export type Phase = 'charging' | 'redirecting' | 'verifying' | 'confirmed' | 'failed';

/**
 * The bare text stands for a booking that exists already. It has no phase, since `pay` shows it in
 * an alert and leaves.
 */
type Outcome = { phase: Phase; bankPage?: string } | typeof ALREADY_BOOKED;

const ALREADY_BOOKED = 'Your appointment is already booked';
const REDIRECT_DELAY_MS = 3000;
const LEAVE_DELAY_MS = 1500;

/** A payment ends on the list of ads below it. */
const firstScreen = appScreens.base_pre_publish_portal_screen;

/** Never fails. */
async function charge(payment: PaymentRecord): Promise<Outcome> {
  // Includes VAT, so this amount is sent and reported, not the fee in `payment`. It is 0 for a
  // missing fee, and then no request is made.
  const amount = getAmountDue(payment.inspection_fee);
  try {
    if (!amount) throw new Error('Payment failed');
    const { is_already_scheduled, status, url } = await ApiService.sharedInstance.makeInspectionFeePayment(
      payment.checkout_token,
      payment.inspection_id ?? '',
      amount,
    );
    // `Number` makes '0' and a missing value both count as not booked. The check comes before the
    // status, so an existing booking is not reported as a failed payment.
    if (Number(is_already_scheduled)) return ALREADY_BOOKED;
    if (status !== '200') throw new Error('Payment failed');
    return url ? { phase: 'redirecting', bankPage: url } : { phase: 'confirmed' };
  } catch (error) {
    const error_message = error instanceof Error ? error.message : error;
    reportPaymentFailure({ ...payment, inspection_fee: amount }, { error_message });
    return { phase: 'failed' };
  }
}

function logFeePaid() {
  const analytics = AnalyticsManager.sharedInstance;
  analytics.logFirebaseEvent(AnalyticsEventNames.ADMIN_FEE_PAID);
  analytics.logFBEvent(AnalyticsEventNames.ADMIN_FEE_PAID);
  analytics.logKochavaEventWithString(AnalyticsEventNames.ADMIN_FEE_PAID);
}

export function usePayment({ route, navigation }: ScreenProps<'payment_processing_screen'>) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen(firstScreen);
  // Another tab may begin another booking meanwhile.
  const [opened] = useState(() => StateStore.getState().prePublishing);
  const { adminFee, carObj } = opened.scheduleInspection;
  const booking = opened.scheduleInspectionBookingData;
  const [phase, setPhase] = useState<Phase>('charging');
  const [bankPage, setBankPage] = useState('');
  const [isLeaving, setLeaving] = useState(false);
  // State without a setter keeps the first value, so the charge and the reports speak of the same
  // token, inspection and fee.
  const [payment] = useState<PaymentRecord>({
    checkout_token: route.params?.checkOutToken ?? '',
    inspection_id: carObj?.inspectionID,
    inspection_fee: adminFee,
  });

  // Once the seller is leaving, the callbacks are withdrawn, so a late result no longer changes
  // the phase.
  const { isInFront, run } = useChange(
    changeOf('inspection fee', carObj?.carId),
    isLeaving
      ? {}
      : {
          firstScreen,
          onEnd(outcome) {
            if (outcome === 'failed') setPhase('failed');
          },
          onDone: () => setPhase('confirmed'),
          // It stands on the screen.
          onFailed() {},
        },
  );
  // An effect event reads the latest `isLeaving`, although `pay` has been waiting for the gateway
  // since an earlier render.
  const hasLeft = useEffectEvent(() => isLeaving || !isInFront());

  const reloadAd = () => dispatch(updatePrePublishingData(booking.authToken ?? '', carObj?.carId ?? ''));

  function leave() {
    // A second press, or Back during the delay, must not reload the ad again.
    if (isLeaving) return;
    setLeaving(true);
    void reloadAd();
  }
  const onLeave = useEffectEvent(leave);

  async function pay() {
    const outcome = await charge(payment);
    if (outcome === ALREADY_BOOKED) {
      alert.show({ title: ALREADY_BOOKED });
      onLeave();
      return undefined;
    }
    if (outcome.phase === 'redirecting' && !hasLeft()) {
      setBankPage(outcome.bankPage ?? '');
      setPhase(outcome.phase);
      return undefined;
    }
    // Without its seller nobody answers the bank's page.
    if (outcome.phase !== 'confirmed') throw new Refusal(PAYMENT_FAILED);
    // Not awaited, because the confirmation is made from the booking and does not need the
    // reloaded ad.
    void reloadAd();
    return confirmationOf(booking);
  }
  const begin = useEffectEvent(() => run(pay));
  // The empty list ties the charge to mounting and not to later renders, as a token pays once.
  useEffect(() => begin(), []);

  // The redirecting texts get 3 seconds before the sheet covers them. Leaving in that time keeps
  // the sheet shut.
  useTimeout(() => setPhase('verifying'), REDIRECT_DELAY_MS, phase === 'redirecting' && !isLeaving);
  useTimeout(close, LEAVE_DELAY_MS, isLeaving);

  // After a failure Back returns to the card, as on any screen.
  const hasFailed = phase === 'failed';
  useEffect(() => {
    if (hasFailed) return;
    return back.onPress(() => {
      if (navigation.isFocused()) onLeave();
      return navigation.isFocused();
    });
  }, [hasFailed, navigation]);

  const sheet = {
    isModalShown: phase === 'verifying',
    urlToLoad: bankPage,
    bugsnagObject: payment,
    onClose: navigation.goBack,
    onFailure: () => setPhase('failed'),
    onSuccess() {
      setPhase('confirmed');
      logFeePaid();
    },
  };

  return { phase, booking, isLeaving, sheet, leave };
}
