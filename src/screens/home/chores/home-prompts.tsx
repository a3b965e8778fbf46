/*
 * Puts the tour and the update prompt on Home and times the step that asks by itself. The update
 * prompt shows when the store state says so, or while a store download runs.
 */
import { AppUpdatePrompt } from '@/prompts/app-update/app-update-prompt';
import { useStoreDownload } from '@/prompts/app-update/use-store-download';
import { useAppSelector } from '@/store/hooks';
import { NotificationsTour } from '../tour/notifications-tour';
import { useTour } from '../tour/use-tour';
import { usePromptStep } from './use-prompt-step';

/** What Home brings up by itself, one after the other: the tour, the permission, an update. */
export function HomePrompts() {
  const { isTour, isTourDue, tourDismiss } = useTour();
  const updateState = useAppSelector(({ appUpdateReducer }) => appUpdateReducer.updateState);
  const isDownloading = useStoreDownload();
  // A tour that is merely due already holds the step back, so no dialog gets in before it.
  usePromptStep(isTour || isTourDue);

  return (
    <>
      <NotificationsTour visible={isTour} onDismiss={tourDismiss} />
      <AppUpdatePrompt
        state={updateState}
        visible={updateState.visible || isDownloading}
        loading={isDownloading}
      />
    </>
  );
}
