/*
 * Handles the last step of removing an ad, where a rating and a comment are added to the delist
 * reason from the route params and sent with it. Once that succeeds, isSent blocks a second
 * sending, thanks are shown, and the screen leaves for the ads by itself or on back. Every way out
 * goes through onBackPress, which forgets the removal before the stack is reset.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { isRefusal } from '@/helpers/request-checks';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { wasTold } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { back } from '@/platform/device/back';
import { usePublishedAd } from '@/store/use-published-ad';
import { useBusy } from '../parts/use-busy';
import { forgetRemoval, sendDelistReason } from './remove-ad';
import { returnToAds } from './return-to-ads';

const THANKS_MS = 2000;

function thank() {
  showSuccessToast({ heading: translate('ad_removed'), message: translate('thank_you_text') });
}

export function useFeedback({ route }: ScreenProps<'feedback_remove_screen'>) {
  const { carId, delist_reason, screenName } = route.params;
  const { authToken } = usePublishedAd();
  const isFocused = useIsFocused();
  const [rating, setRating] = useState(0);
  const [comments, setComments] = useState('');
  const [isSent, setSent] = useState(false);

  function onBackPress() {
    forgetRemoval(carId);
    returnToAds(screenName);
  }
  const isOver = isSent && isFocused;
  useTimeout(onBackPress, THANKS_MS, isOver);
  // An effect event sees the latest carId and screenName without being a dependency, so the back
  // handler is not registered again on each render.
  const leave = useEffectEvent(() => {
    onBackPress();
    return true;
  });
  // Back would ask for the reason again.
  useEffect(() => (isOver ? back.onPress(() => leave()) : undefined), [isOver]);

  const { isBusy, whileBusy } = useBusy('removal feedback', {
    carId,
    firstScreen: appScreens.base_seller,
    onDone() {
      setSent(true);
      thank();
    },
    onFailed(error) {
      // Without a connection or a session the comment waits for another try.
      if (wasTold(error)) return;
      // Any other failure is reported and ends the flow, so the rating and the comment are given
      // up with the screen.
      alert.show({
        title: translate('listing_page_text_8'),
        message: translate('feedback_not_sent'),
        buttons: [{ text: translate('ok_button') }],
      });
      onBackPress();
    },
  });

  function onSubmitFeedback() {
    // The screen stays up for two seconds of thanks, and a tap in that time must not send the
    // feedback twice.
    if (isSent) return;
    // An empty comment is left out, but an untouched rating is sent as 0.
    const reason = { ...delist_reason, rating, ...(comments !== '' && { feedback: comments }) };
    whileBusy(async () => {
      const reply = await sendDelistReason(authToken, carId, reason);
      // A refusal comes as an ordinary reply, so it has to be thrown to count as a failure.
      if (isRefusal(reply)) throw new Error('The feedback was refused');
      return translate('thank_you_text');
    });
  }

  function rate(stars: number) {
    animateNextLayout();
    setRating(stars);
  }

  return {
    rating,
    comments,
    isLoading: isBusy,
    rate,
    setComments,
    onSubmitFeedback,
    onBackPress,
  };
}
