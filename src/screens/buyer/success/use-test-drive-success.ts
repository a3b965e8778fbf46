/*
 * Holds the behaviour of the success screen: which cards to offer, when to prompt, and how to
 * leave. The route's payment mode and the finance values in the store go into cardsFor on each
 * render, while the prompts run after mount. Going back passes through leave, which asks
 * screensToLeave how far it may pop; a similar car or browsing on pops to the root first and then
 * navigates.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { useTimeout } from '@/helpers/use-timeout';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { back } from '@/platform/device/back';
import type { RateAppDialogHandle } from '@/prompts/rating/rate-app-dialog';
import { createDetailFromSimilar } from '@/search/car/car-detail-helper';
import { useAppSelector } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { cardsFor, screensToLeave } from './rules';

/** This screen, the form and the one before it: the slots, or the ready-made questions. */
const WHOLE_FLOW = 3;
const PROMPT_DELAY_MS = 1000;

export function useTestDriveSuccess({ navigation, route }: ScreenProps<'test_drive_success'>) {
  const { paymentMode, callingScreen } = route.params ?? {};
  const isQuestion = callingScreen === 'AskAQuestion';
  const maxEMI = useAppSelector((state) => state.explore.maxEMI);
  const eligibleForFinance = useAppSelector((state) => state.explore.eligibleForFinance);
  const ratingDialog = useRef<RateAppDialogHandle>(null);

  // One of the two may come: the rating with the permission for notifications, the prompt for it without.
  useEffect(() => {
    // The status is read once at mount and not subscribed to, so a permission granted later does
    // not bring up the rating on this visit.
    const permissions = AppPermissionsManager.sharedInstance;
    const status = StateStore.getState().buyerProps.notification_permission_status;
    if (permissions.isNotificationPermissionEnabled(status)) {
      void ratingDialog.current?.openIfTestDriveClauseMeet();
    }
  }, []);

  useTimeout(() => {
    // Another screen may have been opened on top within the delay; the prompt is then dropped, not
    // postponed.
    if (!navigation.isFocused()) return;
    const trigger = isQuestion ? 'ask_question' : 'test_drive';
    AppPermissionsManager.sharedInstance.handleNotificationPermissionForConversionActions(trigger);
  }, PROMPT_DELAY_MS);

  // The routes are read at the moment of leaving, so the count fits the stack as it then is. With
  // Browse, CarDetail, Form and this screen, 3 wanted becomes 2 and the car's page is left
  // showing.
  const leave = useCallback(
    (wanted: number) => navigation.pop(screensToLeave(navigation.getState().routes, wanted)),
    [navigation],
  );

  useFocusEffect(
    useCallback(
      () =>
        back.onPress(() => {
          leave(isQuestion ? WHOLE_FLOW - 1 : WHOLE_FLOW);
          return true;
        }),
      [leave, isQuestion],
    ),
  );

  const openSimilarCar = useCallback(
    (car: SimilarCarEntry) => {
      // Clears the finished flow first; otherwise going back from the new car's page could lead to
      // this screen again.
      navigation.popToTop();
      NavigationService.navigate(appScreens.car_detail, {
        data: createDetailFromSimilar(car),
        source: DETAIL_SOURCE_HASH.similarCars,
      });
    },
    [navigation],
  );

  return {
    isQuestion,
    cards: cardsFor(paymentMode, { maxEMI, eligibleForFinance }),
    ratingDialog,
    openSimilarCar,
    goBack: () => leave(WHOLE_FLOW),
    sellCar: () => WebLinking.goToSellerWeb(AuthenticationManager.sharedInstance.token),
    openQuestionnaire: () =>
      NavigationService.navigate(appScreens.eligibility_criteria, {
        from: appScreens.test_drive_success,
        source: 'EMI calculator',
      }),
    browseMoreCars() {
      navigation.popToTop();
      NavigationService.navigate(appScreens.filter_label_4);
    },
  };
}
