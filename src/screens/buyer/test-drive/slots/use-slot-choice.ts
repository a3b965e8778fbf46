/*
 * Keeps the buyer's choice of place, day and time, and loads the days on offer. Only texts are
 * stored; the address, day and slot are looked up from them at every render, each depending on the
 * one before. A reload or a newer car record therefore drops a choice that is gone and keeps one
 * that is still there.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { appScreens } from '@/constants/app-screens';
import { isIOS } from '@/helpers/system';
import { useLatest } from '@/helpers/use-latest';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import type { BookingDay } from '@/network/operations/buyer-actions';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { type Address, addressOptions, placeOf, type Slot, standingAddress, toBookingData } from './rules';

function animate() {
  if (isIOS()) animateNextLayout();
}

/** `days` is missing until the backend has answered. A newer `record` may come with other times. */
function useBookingDays(inspectionId: number, record: object | undefined) {
  const [days, setDays] = useState<BookingDay[]>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useLatest();
  const { isFocused } = useNavigation();

  const reload = useCallback(() => {
    // Marks this request as the newest, so that a slow answer to an earlier one can be told apart
    // and ignored.
    const isCurrent = latest.begin();
    setFailed(false);
    // A reply without a list counts as no days, which ends the loading state.
    ApiService.sharedInstance.getBuyerInquiryBookingSlot(inspectionId).then(
      (reply) => isCurrent() && setDays(Array.isArray(reply?.data) ? reply.data : []),
      (error: unknown) => {
        if (!isCurrent()) return;
        setFailed(true);
        // The failure is kept for the screen either way, but the alert is held back if the buyer
        // has moved on to another screen.
        if (isFocused()) showFailureAlert(error, 'something_went_wrong');
      },
    );
  }, [inspectionId, latest, isFocused]);
  // Earlier days stay in place during a reload, so the list does not fall back to a spinner.
  useEffect(reload, [reload, record]);

  return { days, hasFailed, reload };
}

export type SlotChoice = ReturnType<typeof useSlotChoice>;

export function useSlotChoice(params: TestDriveParams) {
  const { car, inspectionID } = params.data;
  const addresses = addressOptions(car?.location);
  const bookingDays = useBookingDays(inspectionID, car);
  const [place, setPlace] = useState<string>();
  const [date, setDate] = useState<string>();
  const [time, setTime] = useState<string>();
  const address = standingAddress(addresses, place);
  // What is no longer offered is no longer chosen.
  const day = address && bookingDays.days?.find((each) => each.date === date);
  // Times are matched within the chosen day only, since two days can share the same text.
  const slot = day?.slots?.find((each) => each.t_time === time);

  return {
    addresses,
    address,
    ...bookingDays,
    day,
    slot,
    chooseSlot: (tapped: Slot) => setTime(tapped.t_time),
    chooseAddress(tapped: Address) {
      animate();
      setPlace(placeOf(tapped));
    },
    // Tapping the chosen day again clears it. The time goes in both cases, so it has to be picked
    // anew for each day.
    toggleDay(tapped: BookingDay) {
      animate();
      setDate(tapped === day ? undefined : tapped.date);
      setTime(undefined);
    },
    openForm() {
      // Narrows the three values for TypeScript and makes a call without a full choice do nothing.
      if (!address || !day || !slot) return;
      const bookingData = toBookingData(address, day, slot, params.monthlyPrice);
      NavigationService.navigate(appScreens.book_test_drive, { ...params, bookingData });
    },
  };
}
