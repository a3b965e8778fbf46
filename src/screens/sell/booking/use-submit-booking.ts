import { useState } from 'react';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { useLatest } from '@/helpers/use-latest';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { alert } from '@/platform/device/alert';
import { useAppSelector } from '@/store/hooks';
import type { InspectionBooking } from '@/store/slices/pre-publishing';
import { dropSlotDays } from './appointment/use-slot-days';
import { placeOf } from './rules';

/** `isCurrent` turns false once the screen has been left. */
type OnBooked = (isCurrent: () => boolean) => Promise<void>;

/** Sends the booking, which replaces the car's earlier one. `isLoading` lasts until `onBooked` is done. */
export function useSubmitBooking() {
  const { carObj, adminFee } = useAppSelector((state) => state.prePublishing.scheduleInspection);
  const [isLoading, setLoading] = useState(false);
  const latest = useLatest();

  function send(booking: InspectionBooking, extra?: Pick<InspectionBooking, 'selected_slot'>) {
    return ApiService.sharedInstance.submitInspectionBooking({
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
  }

  async function submit(onBooked: OnBooked, ...request: Parameters<typeof send>) {
    const isCurrent = latest.begin();
    setLoading(true);
    try {
      const { status, msg = '' } = await send(...request);
      if (!isCurrent()) return;
      if (Number(status) === 201) await onBooked(isCurrent);
      else if (Number(status) === 400) chooseAnotherSlot(msg);
      else throw new Error(`The booking was answered with ${status}`);
    } catch (error) {
      logData('The booking failed', error);
      if (isCurrent()) showFailureAlert(error, 'generic_error_message1');
    } finally {
      setLoading(false);
    }
  }

  return { isLoading, submit };
}

export const changeTime = () =>
  NavigationService.navigate(appScreens.schedule_appointment, {
    originScreen: appScreens.review_and_checkout,
  });

function chooseAnotherSlot(reason: string) {
  alert.show({ title: reason });
  dropSlotDays();
  changeTime();
}
