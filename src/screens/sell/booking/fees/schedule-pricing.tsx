/*
 * Shows the fees and starts the booking. On focus it puts the car, the fees and the questions from
 * the route into the store, where the later steps read the car and the inspection fee. The footer
 * opens the choice of a time, and the timeline's link opens the questions about the success fee.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { appScreens } from '@/constants/app-screens';
import { formatPrice } from '@/helpers/amounts';
import { getAmountDue } from '@/helpers/market/fees';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import type { Faq, SuccessFeeFaqs } from '@/network/operations/sell';
import {
  setScheduleInspectionBookingData,
  setScheduleInspectionData,
} from '@/store/actions/seller/pre-publishing';
import { useAppDispatch } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { SellScreen } from '../../parts/sell-screen';
import { BookingStyles, SectionTitle } from '../section';
import { FeeTimeline } from './fee-timeline';
import { SuccessFeeQuestions } from './success-fee-questions';

/**
 * The questions share their object with a `heading` entry, which is left out: a heading and two
 * questions give a list of two, and no object at all gives an empty list.
 */
const questionsOf = (faqs: SuccessFeeFaqs | undefined) =>
  Object.entries(faqs ?? {}).flatMap(([key, entry]) => (key === 'heading' ? [] : [entry as Faq]));

/** The first screen of a booking. It stores the car and its fees for all that follow. */
export function SchedulePricingScreen({ route }: ScreenProps<'schedule_pricing'>) {
  const { adminFee, successFee, sellLeadcarData: carObj, faqs, carId } = route.params ?? {};
  const dispatch = useAppDispatch();
  const [areQuestionsShown, setQuestionsShown] = useState(false);

  // The effect below compares this object by identity, so it must stay the same between renders; a
  // new one each time would clear the seller's choices.
  const booking = useMemo(
    () => ({ adminFee, successFee, carObj, learnMoreFaqs: questionsOf(faqs) }),
    [adminFee, successFee, carObj, faqs],
  );

  // Another tab may have begun another one.
  useFocusEffect(
    useCallback(() => {
      // On the way back from a later step the store still holds this booking, and the chosen time
      // and address are kept.
      if (StateStore.getState().prePublishing.scheduleInspection === booking) return;
      dispatch(setScheduleInspectionData(booking));
      dispatch(setScheduleInspectionBookingData({}));
    }, [dispatch, booking]),
  );

  // No `originScreen` is passed, so the appointment screen treats this as a first visit.
  const schedule = () =>
    NavigationService.navigate(appScreens.schedule_appointment, { inspectionFee: adminFee, carId });

  return (
    <SellScreen
      step="Pricing"
      footer={
        <QZButton title={`Schedule & Pay ${formatPrice(getAmountDue(adminFee), 'en')}`} onPress={schedule} />
      }
    >
      <ScrollView contentContainerStyle={BookingStyles.column}>
        <SectionTitle>Fees breakdown</SectionTitle>
        <FeeTimeline
          adminFee={adminFee}
          successFee={successFee}
          onLearnMore={() => setQuestionsShown(true)}
        />
      </ScrollView>
      <SuccessFeeQuestions
        visible={areQuestionsShown}
        questions={questionsOf(faqs)}
        onClose={() => setQuestionsShown(false)}
      />
    </SellScreen>
  );
}
