/*
 * Keeps the chosen day and slot for the appointment screen and decides where its button leads. The
 * choice is held as a date and an id, and looked up in the loaded days on each render.
 * `nextStepHandler` writes the day and slot it finds, with the place and the token, to the store
 * before it navigates.
 */
import { useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { appScreens } from '@/constants/app-screens';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import type { InspectionSlot, InspectionSlotDay } from '@/network/operations/sell';
import type { Id } from '@/network/wire';
import { setScheduleInspectionBookingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isSameCar } from '@/store/lists/car-id';
import { isTaken, placeToBook } from '../rules';
import { useOpenedBooking } from '../use-opened-booking';
import { useSlotDays } from './use-slot-days';

/** `isRevisit`: the seller has come back to change the time, and is not asked for the address again. */
export function useAppointment(isRevisit: boolean) {
  useOpenedBooking();
  const dispatch = useAppDispatch();
  const { carId, scheduleInspection, scheduleInspectionBookingData, prePublishingCarData } = useAppSelector(
    (state) => state.prePublishing,
  );
  const { carObj } = scheduleInspection;
  const { days, authToken, ...slots } = useSlotDays(carObj?.carId ?? '');
  const [chosen, setChosen] = useState<{ date?: string; slotId?: Id }>({});
  const chosenDay = days.find(({ date }) => date === chosen.date);
  // After a reload, a slot that has been taken or is gone from the list no longer counts as
  // chosen, though its id is still held.
  const chosenSlot = chosenDay?.slots?.find((slot) => slot.id === chosen.slotId && !isTaken(slot));

  // A second tap on the chosen day clears it, and another day drops the slot too, since a slot
  // belongs to its day.
  function toggleDay({ date }: InspectionSlotDay) {
    animateNextLayout();
    setChosen(date === chosen.date ? {} : { date });
  }

  const toggleSlot = ({ id }: InspectionSlot) =>
    setChosen({ date: chosen.date, slotId: id === chosen.slotId ? undefined : id });

  function nextStepHandler() {
    if (!carObj) {
      const error = new Error('The booking has no car');
      return logErrorOnBugsnag('Error : schedule-appointment: nextStepHandler()', 'MANUALLY_ERROR_LOGGED', {
        error,
      });
    }
    // The draft's address belongs to the ad now open, so it is used only when the booking is for
    // that same car.
    const isOpenAd = isSameCar(carId, carObj.carId ?? '');
    const saved = isOpenAd ? prePublishingCarData.reviewAndPublishSection?.otherDetails : undefined;
    dispatch(
      setScheduleInspectionBookingData({
        ...placeToBook(scheduleInspectionBookingData, saved),
        date: chosenDay?.date,
        selected_slot: chosenSlot,
        city: carObj.city,
        authToken,
      }),
    );
    // A first visit skips the address step if the open ad already has an address.
    const hasAddress = isRevisit || saved?.address;
    NavigationService.navigate(hasAddress ? appScreens.review_and_checkout : appScreens.address_selection);
  }

  return { ...slots, days, chosenDay, chosenSlot, toggleDay, toggleSlot, nextStepHandler };
}
