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
import { addressOptions, type Slot, toBookingData } from './rules';

function animate() {
  if (isIOS()) animateNextLayout();
}

/** `days` is missing until the backend has answered. */
function useBookingDays(inspectionId: number) {
  const [days, setDays] = useState<BookingDay[]>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useLatest();

  const reload = useCallback(() => {
    const isCurrent = latest.begin();
    setFailed(false);
    ApiService.sharedInstance.getBuyerInquiryBookingSlot(inspectionId).then(
      (reply) => isCurrent() && setDays(Array.isArray(reply?.data) ? reply.data : []),
      (error: unknown) => {
        if (!isCurrent()) return;
        setFailed(true);
        showFailureAlert(error, 'something_went_wrong');
      },
    );
  }, [inspectionId, latest]);
  useEffect(reload, [reload]);

  return { days, hasFailed, reload };
}

export type SlotChoice = ReturnType<typeof useSlotChoice>;

export function useSlotChoice(params: TestDriveParams) {
  const addresses = addressOptions(params.data.car?.location);
  const bookingDays = useBookingDays(params.data.inspectionID);
  const [addressIndex, setAddressIndex] = useState(addresses.length === 1 ? 0 : -1);
  const [day, setDay] = useState<BookingDay>();
  const [slot, setSlot] = useState<Slot>();
  const address = addresses[addressIndex];

  return {
    addresses,
    address,
    addressIndex,
    ...bookingDays,
    day,
    slot,
    chooseSlot: setSlot,
    chooseAddress(index: number) {
      animate();
      setAddressIndex(index);
    },
    toggleDay(tapped: BookingDay) {
      animate();
      setDay(tapped === day ? undefined : tapped);
      setSlot(undefined);
    },
    openForm() {
      if (!address || !day || !slot) return;
      const bookingData = toBookingData(address, day, slot, params.monthlyPrice);
      NavigationService.navigate(appScreens.book_test_drive, { ...params, bookingData });
    },
  };
}
