/*
 * Draws the buyer's appointment and offer for a car from the store and redraws when they change.
 * It requests nothing itself.
 */
import { appScreens } from '@/constants/app-screens';
import { upcomingAppointmentDataParsing, userFeedbackDataParse } from '@/helpers/market/buyer-records';
import { NavigationService } from '@/navigation/navigation-service';
import type { OwnEntry } from '@/search/car/buyer-action-params';
import { selectOwnDeals } from '@/store/action-creators';
import { useAppSelector } from '@/store/hooks';
import { UserFeedbackItem } from '@/widgets/user-feedback/user-feedback-item';

type Props = {
  inspectionId: number | undefined;
  isSoldCar: boolean;
  isPageLoading: boolean;
  onPressOffer: () => void;
};

export function OwnCards({ inspectionId, isSoldCar, isPageLoading, onPressOffer }: Props) {
  // Undefined while the store holds nothing for this car; the card then gets no loading state.
  const deals = useAppSelector((state) => selectOwnDeals(state, inspectionId));

  // An offer is left to the page through `onPressOffer`. Whatever else is tapped is treated as an
  // appointment and opens its own screen.
  function open(entry: OwnEntry) {
    if (entry.itemType === 'offer') return onPressOffer();
    NavigationService.navigate(appScreens.appointment_view_screen, {
      data: upcomingAppointmentDataParsing(entry),
    });
  }

  return (
    <UserFeedbackItem
      data={userFeedbackDataParse(deals?.data)}
      loading={Boolean(deals?.loading)}
      isSoldCar={isSoldCar}
      disabled={isPageLoading}
      onPressItem={open}
    />
  );
}
