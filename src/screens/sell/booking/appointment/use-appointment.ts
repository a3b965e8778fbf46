import { useEffect, useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData, logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import type { InspectionSlot, InspectionSlotDay } from '@/network/operations/sell';
import { alert } from '@/platform/device/alert';
import { storage } from '@/platform/device/storage';
import { setScheduleInspectionBookingData } from '@/store/actions/seller/pre-publishing';
import { signOutSeller } from '@/store/actions/seller/session';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { placeToBook } from '../rules';

function askToSignIn() {
  alert.show({
    title: '',
    message: 'You need to login',
    cancelable: false,
    buttons: [{ text: 'Ok', style: 'destructive', onPress: signOutSeller }],
  });
}

function useSlotDays(carId: string | number) {
  const [loaded, setLoaded] = useState({ days: [] as InspectionSlotDay[], authToken: '' });

  useEffect(() => {
    let isCurrent = true;
    async function load() {
      const authToken = await storage.get(AppConstants.kUserDefaultsToken);
      const reply = await ApiService.sharedInstance.getInspectionBookingSlot(authToken, carId);
      if (!isCurrent) return;
      if (Number(reply?.status) === 401) askToSignIn();
      else setLoaded({ days: reply?.data ?? [], authToken });
    }
    load().catch((error) => logData('The slots did not come', error));
    return () => {
      isCurrent = false;
    };
  }, [carId]);

  return loaded;
}

/** `isRevisit`: the seller has come back to change the time, and is not asked for the address again. */
export function useAppointment(isRevisit: boolean) {
  const dispatch = useAppDispatch();
  const { scheduleInspection, scheduleInspectionBookingData, prePublishingCarData } = useAppSelector(
    (state) => state.prePublishing,
  );
  const { carObj } = scheduleInspection;
  const { days, authToken } = useSlotDays(carObj?.carId ?? '');
  const [chosen, setChosen] = useState<{ day: InspectionSlotDay; slot?: InspectionSlot }>();

  function toggleDay(day: InspectionSlotDay) {
    animateNextLayout();
    setChosen(day.date === chosen?.day.date ? undefined : { day });
  }

  function toggleSlot(slot: InspectionSlot) {
    if (chosen) setChosen({ day: chosen.day, slot: slot.id === chosen.slot?.id ? undefined : slot });
  }

  function nextStepHandler() {
    if (!carObj) {
      const error = new Error('The booking has no car');
      return logErrorOnBugsnag('Error : schedule-appointment: nextStepHandler()', 'MANUALLY_ERROR_LOGGED', {
        error,
      });
    }
    const saved = prePublishingCarData.reviewAndPublishSection?.otherDetails;
    dispatch(
      setScheduleInspectionBookingData({
        ...placeToBook(scheduleInspectionBookingData, saved),
        date: chosen?.day.date,
        selected_slot: chosen?.slot,
        city: carObj.city,
        authToken,
      }),
    );
    const hasAddress = isRevisit || saved?.address;
    NavigationService.navigate(hasAddress ? appScreens.review_and_checkout : appScreens.address_selection);
  }

  return { days, chosenDay: chosen?.day, chosenSlot: chosen?.slot, toggleDay, toggleSlot, nextStepHandler };
}
