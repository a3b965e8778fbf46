/*
 * Holds the place the seller is filling in for an inspection until it is saved. The area comes
 * back from a separate screen through a callback, the parking type goes through `withParking`, and
 * `save` puts the result into the store and sends it. An accepted booking leads on to the review.
 */
import { animateNextLayout } from '@/components/motion';
import { appScreens } from '@/constants/app-screens';
import { getIdFromCityName } from '@/helpers/market/cities';
import { NavigationService } from '@/navigation/navigation-service';
import { setScheduleInspectionBookingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useUnsent } from '@/store/unsent';
import { placeOf, withParking } from '../rules';
import { useOpenedBooking } from '../use-opened-booking';
import { useSubmitBooking } from '../use-submit-booking';

const openReview = () => NavigationService.navigate(appScreens.review_and_checkout);

/** `isRevisit`: the seller has come to change the booking's address, and starts from it. */
export function useAddress(isRevisit: boolean) {
  useOpenedBooking();
  const dispatch = useAppDispatch();
  const booking = useAppSelector((state) => state.prePublishing.scheduleInspectionBookingData);
  const { city = '', carId } = useAppSelector((state) => state.prePublishing.scheduleInspection.carObj) ?? {};
  const [place, setPlace] = useUnsent(isRevisit ? undefined : `place ${carId} ${city}`, placeOf(booking));
  const { selected_slot } = booking;
  // `place` is spread after `booking` so that the edits win over what the store holds, and the
  // city comes from the car.
  const changed = { ...booking, ...place, slot_id: selected_slot?.id, city };
  const { isLoading, submit } = useSubmitBooking('address', changed, openReview);

  function chooseArea() {
    NavigationService.navigate(appScreens.area_selection_screen, {
      cityId: getIdFromCityName(city) ?? null,
      selectedArea: { area: place.address },
      // The list gives no area for a tap on the chosen one, but an inspection needs one.
      onSelection: ({ area }) => setPlace((before) => ({ ...before, address: area || before.address })),
    });
  }

  // Going from Villa to Outdoor empties `street_no` and `villa_no` and keeps the instructions;
  // going from Outdoor to Villa does the reverse.
  function chooseParking(type: string) {
    animateNextLayout();
    setPlace(withParking(place, type));
  }

  // The store is written first, whatever the answer will be, so a seller sent back to choose
  // another time still has this address in the booking.
  function save() {
    dispatch(setScheduleInspectionBookingData(changed));
    submit({ selected_slot });
  }

  return { city, place, isLoading, chooseArea, chooseParking, save };
}
