/*
 * Sends a booking for the address and review steps and decides where the seller goes next.
 * `submit` runs the request as a change: an accepted booking has its address kept in the draft,
 * then `complete` is awaited, then `goOn` follows. A refusal leads to the choice of another time,
 * and other failures show an alert.
 */
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { Refusal } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { keepInDraft } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { InspectionBooking } from '@/store/slices/pre-publishing';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { dropSlotDays } from './appointment/use-slot-days';
import { placeOf } from './rules';

const FAILURE = 'generic_error_message1';

/** Sends the booking, which replaces the car's earlier one, and goes on from the screen called `from`. */
export function useSubmitBooking(from: string, booking: InspectionBooking, goOn: () => void) {
  const dispatch = useAppDispatch();
  const { carObj, adminFee } = useAppSelector((state) => state.prePublishing.scheduleInspection);
  // The first name contains `from`, so the address and the review are separate changes, while
  // `sets` is the same for both. `holds` lists the date, the slot and the place being sent.
  const { isBusy, run } = useChange(changeOf(`inspection, ${from}`, carObj?.carId), {
    failureText: FAILURE,
    sets: changeOf('inspection', carObj?.carId),
    holds: [booking.date, booking.selected_slot?.id, ...Object.values(placeOf(booking))],
    // The seller may have opened the times or the address over it.
    staysOpen: true,
    onDone: goOn,
    onFailed: (error) =>
      error instanceof Refusal ? chooseAnotherSlot(error.message) : showFailureAlert(error, FAILURE),
  });

  // `extra` carries the selected slot from the address step; the review passes none. Missing text
  // goes out as empty strings and a missing fee as 0.
  const send = (extra?: Pick<InspectionBooking, 'selected_slot'>) =>
    ApiService.sharedInstance.submitInspectionBooking({
      ...placeOf(booking),
      ...extra,
      date: booking.date ?? '',
      slot_id: booking.selected_slot?.id ?? '',
      carId: carObj?.carId ?? '',
      insId: carObj?.inspectionID ?? '',
      authToken: booking.authToken ?? '',
      city: booking.city ?? '',
      inspectionFee: adminFee ?? 0,
      status: 0,
    });

  /** `complete` belongs to the booking, and is waited for. */
  const submit = (extra?: Parameters<typeof send>[0], complete?: () => Promise<unknown>) =>
    run(async () => {
      const { status, msg = '' } = await send(extra);
      // The status is compared as a string. The loaded days are dropped before the throw, so the
      // appointment screen that opens next does not offer the old ones.
      if (status === '400') {
        dropSlotDays();
        throw new Refusal(msg);
      }
      if (status !== '201') throw new Error(`The booking was answered with ${status}`);
      const otherDetails = placeOf(booking);
      // The draft takes the address after the booking is accepted, so a failed one leaves the ad's
      // saved address alone.
      dispatch(keepInDraft(carObj?.carId ?? '', { reviewAndPublishSection: { otherDetails } }));
      await complete?.();
      return translate('bj_success_text_1');
    });

  return { isLoading: isBusy, submit };
}

export const changeTime = () =>
  NavigationService.navigate(appScreens.schedule_appointment, {
    originScreen: appScreens.review_and_checkout,
  });

/**
 * The move to the appointment screen does not hang on the button, which has no handler here: it
 * follows directly after the alert is shown.
 */
function chooseAnotherSlot(reason: string) {
  alert.show({ title: reason, buttons: [{ text: translate('ok_button') }] });
  changeTime();
}
