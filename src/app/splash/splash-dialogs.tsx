/*
 * Picks the one thing that lies over the splash: the update prompt, the failure alert or the mark
 * of a slow start. The update state comes from the store, the failure from the caller.
 */
import { translateByLayout } from '@/config/translate';
import { restartApp } from '@/platform/device/restart';
import { AppUpdatePrompt } from '@/prompts/app-update/app-update-prompt';
import { useStoreDownload } from '@/prompts/app-update/use-store-download';
import { useAppSelector } from '@/store/hooks';
import { FAILURE_TEXTS, type SplashState } from './rules';
import { SlowStartMark } from './slow-start-mark';
import { SplashAlert } from './splash-alert';

export function SplashDialogs({ failure }: Pick<SplashState, 'failure'>) {
  const update = useAppSelector((state) => state.appUpdateReducer.updateState);
  const isDownloading = useStoreDownload();

  // An update outranks a failure, so when both are present the retry alert stays hidden behind the
  // prompt's turn.
  if (update.visible) return <AppUpdatePrompt visible state={update} loading={isDownloading} />;
  if (!failure) return <SlowStartMark />;
  return (
    <SplashAlert
      visible
      title={translateByLayout(FAILURE_TEXTS[failure].title)}
      description={translateByLayout(FAILURE_TEXTS[failure].description)}
      primaryButtonText={translateByLayout('retry_button_text')}
      onPress={restartApp}
    />
  );
}
