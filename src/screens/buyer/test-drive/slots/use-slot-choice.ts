import { useEffect, useState } from 'react';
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

function useBookingDays(inspectionId: number) {
  const [days, setDays] = useState<BookingDay[]>([]);
  const latest = useLatest();

  useEffect(() => {
    const isCurrent = latest.begin();
    ApiService.sharedInstance.getBuyerInquiryBookingSlot(inspectionId).then(
      (reply) => isCurrent() && setDays(Array.isArray(reply?.data) ? reply.data : []),
      (error: unknown) => isCurrent() && showFailureAlert(error, 'something_went_wrong'),
    );
  }, [inspectionId, latest]);

  return days;
}

export function useSlotChoice(params: TestDriveParams) {
  const addresses = addressOptions(params.data.car?.location);
  const days = useBookingDays(params.data.inspectionID);
  const [addressIndex, setAddressIndex] = useState(addresses.length === 1 ? 0 : -1);
  const [day, setDay] = useState<BookingDay>();
  const [slot, setSlot] = useState<Slot>();
  const address = addresses[addressIndex];

  return {
    addresses,
    address,
    addressIndex,
    days,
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
