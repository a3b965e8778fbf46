/*
 * Collects the answers to why an ad is removed, sends them as a delist reason and then opens the
 * feedback screen. The option, the channel and the price are kept apart and joined by
 * toDelistReason, once for the request and once for the params of the next screen, which adds to
 * the same reason. Going back skips the questions: the removal is forgotten and the stack is reset
 * to the ads.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import type { ScreenProps } from '@/navigation/route-params';
import { Refusal, wasTold } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { back } from '@/platform/device/back';
import { usePublishedAd } from '@/store/use-published-ad';
import { useBusy } from '../parts/use-busy';
import { forgetRemoval, sendDelistReason } from './remove-ad';
import { returnToAds } from './return-to-ads';
import { getRemoveOptions, type RemoveOption, toDelistReason } from './rules';

const showRefusal = () =>
  alert.show({
    title: translate('oops_title'),
    message: translate('request_not_processed'),
    buttons: [{ text: translate('ok_button') }],
  });

export function useQuestionnaire({ navigation, route }: ScreenProps<'remove_questionaire_screen'>) {
  // The params may be absent. Then screenName is undefined, and returnToAds goes to the seller
  // portal.
  const { screenName, isAutarko } = route.params ?? {};
  const { ad, authToken } = usePublishedAd();
  // A portal in another tab may put its own car into the store.
  const [carId] = useState(ad.carId ?? '');
  const [option, setOption] = useState<RemoveOption>();
  const [subOption, setSubOption] = useState('');
  const [price, setPrice] = useState('');

  const onBackPress = useCallback(() => {
    forgetRemoval(carId);
    returnToAds(screenName);
    return true;
  }, [carId, screenName]);
  // useFocusEffect runs again whenever its callback changes, so both callbacks are memoized;
  // otherwise the back handler would be replaced on every render.
  useFocusEffect(useCallback(() => back.onPress(onBackPress), [onBackPress]));

  function selectMainOption(chosen: RemoveOption) {
    animateNextLayout();
    setOption(chosen);
    // An option without channels must not keep the one picked before. The price may stay, since
    // toDelistReason reads it for option 1 alone.
    if (chosen.subOptions.length === 0) setSubOption('');
  }

  function selectSubOption(chosen: string) {
    animateNextLayout();
    // Choosing the same channel again clears it, and the price goes with it. Moving to another
    // channel keeps the price. Both lines compare with the value of this render, so their order
    // does not matter.
    setSubOption(chosen === subOption ? '' : chosen);
    if (chosen === subOption) setPrice('');
  }

  const { isBusy, whileBusy } = useBusy('removal reason', {
    carId,
    firstScreen: appScreens.base_seller,
    onDone() {
      if (!option) return;
      const delist_reason = toDelistReason(option, subOption, price);
      navigation.navigate(appScreens.feedback_remove_screen, { carId, delist_reason, screenName });
    },
    onFailed(error) {
      // Without a connection or a session the answers wait for another try.
      if (wasTold(error)) return;
      showRefusal();
      // A Refusal leaves the answers on the screen for another try, while any other error ends the
      // questionnaire.
      if (!(error instanceof Refusal)) returnToAds();
    },
  });

  function navigateToFeedback() {
    if (!option) return;
    const reason = toDelistReason(option, subOption, price);
    whileBusy(async () => {
      const { status_code } = await sendDelistReason(authToken, carId, reason);
      // Number() lets 200 and '200' pass alike. A missing status becomes NaN, which differs from
      // 200 and so counts as a refusal.
      if (Number(status_code) !== 200) throw new Refusal(translate('request_not_processed'));
      return translate('thank_you_text');
    });
  }

  return {
    options: getRemoveOptions(isAutarko),
    option,
    subOption,
    price,
    isLoading: isBusy,
    setPrice,
    selectMainOption,
    selectSubOption,
    navigateToFeedback,
    onBackPress,
  };
}
