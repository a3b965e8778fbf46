/*
 * Runs the checkout in a fixed order: the booking is sent, then the contact details are saved,
 * then the payment screen opens. The first two steps run inside one `submit`, and the payment is
 * what it goes on to.
 */
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { isRefusal } from '@/helpers/request-checks';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { storage } from '@/platform/device/storage';
import { keepInDraft, updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { inTurn } from '@/widgets/change/in-turn';
import { CONTACT_DETAILS } from '../../profile/rules';
import { useOpenedBooking } from '../use-opened-booking';
import { useSubmitBooking } from '../use-submit-booking';

/** Books the slot, puts the seller's contact details on the ad, and opens the payment. */
export function useCheckout() {
  useOpenedBooking();
  const dispatch = useAppDispatch();
  const booking = useAppSelector((state) => state.prePublishing.scheduleInspectionBookingData);
  const carId = useAppSelector((state) => state.prePublishing.scheduleInspection.carObj?.carId) ?? '';
  const openPayment = () => NavigationService.navigate(appScreens.payment_screen);
  const { isLoading, submit } = useSubmitBooking('review', booking, openPayment);

  // The user is read when this runs and not at render, so the details held at that moment are the
  // ones sent.
  async function saveContact() {
    const { name, email, phone, alternatePhone } = AuthenticationManager.sharedInstance.user;
    const authToken = await storage.get(AppConstants.kUserDefaultsToken);
    const reply = await ApiService.sharedInstance.savePrePublishingProfileChanges(
      name,
      email,
      phone,
      alternatePhone,
      authToken,
    );
    // A refused save leaves the draft's contact details as they were, but the ad's update is
    // started either way and is not waited for. The draft keeps the alternate phone as `whatsapp`.
    if (!isRefusal(reply)) dispatch(keepInDraft(undefined, { name, email, phone, whatsapp: alternatePhone }));
    void dispatch(updatePrePublishingData(authToken, carId));
  }

  return {
    booking,
    isLoading,
    // The save is passed as `complete`, so it starts after the booking has been accepted and does
    // not run for a refused one.
    checkOut: () => submit(undefined, () => inTurn(CONTACT_DETAILS, saveContact)),
  };
}
