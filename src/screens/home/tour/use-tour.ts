import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';
import { useAppSelector } from '@/store/hooks';

const { HOME_SCREEN_APP_TOUR } = AppConstants;
const DELAY_MS = 500;

/** The tour shows once in an installation, and only when there is an unread notification to point at. */
export function useTour() {
  const isFocused = useIsFocused();
  const hasUnviewed = useAppSelector(
    ({ buyerProps }) =>
      buyerProps.has_unviewed_buyer_notification || buyerProps.has_unviewed_seller_notification,
  );
  const [stage, setStage] = useState<'waiting' | 'shown' | 'over'>('waiting');
  const isTourDue = stage === 'waiting' && hasUnviewed;
  if (stage === 'shown' && !isFocused) setStage('over');

  useEffect(() => {
    if (!isTourDue || !isFocused) return;
    let isWanted = true;

    // A link or a notification may have marked it as done since the start.
    async function showUnlessDone() {
      const isDone = (await storage.get(HOME_SCREEN_APP_TOUR)) !== NONE;
      if (!isWanted) return;
      setStage(isDone ? 'over' : 'shown');
      if (!isDone) await storage.set(HOME_SCREEN_APP_TOUR, 'done');
    }

    const timeout = setTimeout(() => showUnlessDone().catch((error) => logData('tour', error)), DELAY_MS);
    return () => {
      isWanted = false;
      clearTimeout(timeout);
    };
  }, [isTourDue, isFocused]);

  return { isTour: stage === 'shown', isTourDue, tourDismiss: () => setStage('over') };
}
