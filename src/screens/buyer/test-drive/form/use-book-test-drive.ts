/*
 * Drives the form that ends a test-drive booking: it gathers the buyer's answers, sends them and
 * moves on to the success page. The finance choice and the unsent note feed one set of answers,
 * which both ways of submitting use. A signed-in buyer's request is sent from here, while anyone
 * else is taken to the login screen with the same answers described in its parameters. Opening the
 * form also logs the visit and clears a pending reminder.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames as MoEvents } from '@/analytics/moengage-event-names';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { useInFront } from '@/navigation/use-in-front';
import {
  isNotificationPresent,
  logReminderFailure,
  removeScheduledNotification,
} from '@/notifications/local-reminders/clean-up';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import { refreshOwnDeals } from '@/store/action-creators';
import { keepCarInSight, noteInterest } from '@/store/buyer-actions/interest';
import { confirmationOf } from '@/store/buyer-actions/question';
import { sendTestDrive } from '@/store/buyer-actions/test-drive';
import { readEligibility } from '@/store/finance-eligibility';
import { useAppDispatch } from '@/store/hooks';
import { forgetSent, useUnsent } from '@/store/unsent';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { logScreenOpened } from '../../parts/log-screen-opened';
import { useSimilarCars } from '../../parts/use-similar-cars';
import type { BookTestDriveParams } from '../params';
import { describeTestDrive, signedInEnquiry } from './enquiry';
import { useFinanceChoice } from './use-finance-choice';

export function useBookTestDrive(params: BookTestDriveParams) {
  const { data, algoliaData, callingScreen } = params;
  const { carID, inspectionID } = data;
  const finance = useFinanceChoice(params);
  const similarCars = useSimilarCars(inspectionID);
  const { report, updatePrompt } = useRequestFailure();
  const dispatch = useAppDispatch();
  // The car's ID is part of the name, so a note begun for one car is kept apart from that for
  // another.
  const entryName = `test drive ${carID}`;
  const [note, setNote] = useUnsent(entryName, '');
  // Rebuilt at each render, so `send` and `submit` work with the note and payment choice last
  // shown.
  const answers = { note, paymentMode: finance.paymentMode, downPaymentPaying: finance.downPaymentPaying };
  const { booking_date, booking_time, area } = params.bookingData;
  // Shared by the direct change and the login route, so both get the same held values, the same
  // way to forget the note and the same refusal handler.
  const sent = {
    holds: [booking_date, booking_time, area, ...Object.values(answers)],
    forget: () => forgetSent(entryName, note),
    onRefused: params.onRefused,
  };
  // The key joins the flow with the car's ID, which ties the busy state to this car's booking.
  const { isBusy, run } = useChange(changeOf(AppConstants.TEST_DRIVE_FLOW, carID), {
    ...sent,
    // In the simplified flow there are no slots below the form.
    firstScreen: params.bookingData.simplified_test_drive ? undefined : appScreens.test_drive_free_screen,
    onFailed: report,
    // The success page gets the car's data with the confirmation text added, and the similar cars
    // as the ref holds them at that moment.
    onDone: (callBackSuccessMsg) =>
      NavigationService.navigate(appScreens.test_drive_success, {
        paymentMode: finance.paymentMode,
        similarCars: similarCars.current,
        data: { ...data, callBackSuccessMsg },
        callingScreen,
      }),
  });

  useInFront(() => {
    // The place of a chosen slot is checked by the backend.
    if (params.bookingData.simplified_test_drive) params.checkRecord();
  });

  // Depends on the inspection ID alone: typing a note or changing the payment mode does not log
  // the opening again.
  useEffect(() => {
    const event = Events.BOOK_TEST_DRIVE_FORM_PRESENTED_EVENT;
    logScreenOpened(event, MoEvents.MoE_TEST_DRIVE_OPENED, { item_id: inspectionID });
  }, [inspectionID]);

  // Runs once per mount. A failure goes to the reminder log and does not hold up the form.
  useEffect(() => {
    isNotificationPresent()
      .then((isPresent) => (isPresent ? removeScheduledNotification() : undefined))
      .catch(logReminderFailure);
  }, []);

  // The price event is logged before the request starts, so it is counted even if the request then
  // fails.
  function send() {
    AnalyticsManager.sharedInstance.logFBAddPriceInfo(data.salePrice, inspectionID);
    run(async () => {
      // Read when the request runs, not when the form renders, so the enquiry carries the user of
      // that moment.
      const { user } = AuthenticationManager.sharedInstance;
      const enquiry = signedInEnquiry(params, answers, user, await readEligibility());
      const reply = await sendTestDrive(describeTestDrive(params, answers, similarCars.current), enquiry);
      // Reached only after the backend has answered. If sending throws, no interest is noted and
      // the deals are not refreshed.
      noteInterest(carID, algoliaData);
      dispatch(refreshOwnDeals(inspectionID));
      return confirmationOf(reply, data);
    });
  }

  // Signed-in buyers go to `send`; for others the login screen takes over with what it needs for
  // the booking.
  function submit() {
    Keyboard.dismiss();
    if (AuthenticationManager.sharedInstance.isUserLoggedIn()) return send();
    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: AppConstants.CATEGORY_TEST_DRIVE,
      screenOrigin: AppConstants.TEST_DRIVE_FLOW,
      apiParams: describeTestDrive(params, answers, similarCars.current),
      sent,
      // This route does not pass through `send`, so the car is kept in sight from here.
      onSuccess: () => keepCarInSight(carID, algoliaData),
    });
  }

  return { finance, note, setNote, isLoading: isBusy, submit, updatePrompt };
}
