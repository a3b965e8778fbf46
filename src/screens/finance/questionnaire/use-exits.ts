/*
 * Provides the ways out of the questionnaire and tells the screen that opened it when the buyer
 * leaves without applying a search. The back press and `navigateBack` both go through
 * `tellOpener`, which stays silent once `onApplySearch` has set `isApplying`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { back } from '@/platform/device/back';
import { applyAlgoliaFilter, type LoanChoice } from './outcome';

const { FROM_HOME_SCREEN, LISTING_SCREEN } = AppConstants;

/** The ways out of the questionnaire. */
export function useExits({ navigation, route }: ScreenProps<'eligibility_criteria'>) {
  const { from, openBottomSheetCallback } = route.params ?? {};
  // A ref, so the back listener already registered sees the change without a new render.
  const isApplying = useRef(false);

  const tellOpener = useCallback(() => {
    if (!isApplying.current) openBottomSheetCallback?.();
  }, [openBottomSheetCallback]);

  useFocusEffect(
    useCallback(
      () =>
        back.onPress(() => {
          tellOpener();
          return false;
        }),
      [tellOpener],
    ),
  );

  function navigateBack() {
    // A second press while the screen is closing finds it out of focus and does not go back twice.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    tellOpener();
  }

  async function onApplySearch(choice: LoanChoice) {
    isApplying.current = true;
    try {
      if (from === LISTING_SCREEN || from === FROM_HOME_SCREEN) await applyAlgoliaFilter(choice);
    } catch (error) {
      return logData('error on apply financing filter', error);
    }
    // The buyer may have left while the choice was being stored.
    if (!navigation.isFocused()) return;
    navigateBack();
    if (from === FROM_HOME_SCREEN) NavigationService.navigate(appScreens.browse);
  }

  return { navigateBack, onApplySearch };
}
