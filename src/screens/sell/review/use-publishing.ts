import { useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { useTimeout } from '@/helpers/use-timeout';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import { setPortalType } from '@/store/actions/seller/sell';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isSaved } from '../is-saved';
import type { Draft } from '../use-draft';
import { stackAfterPublishing } from './rules';

const SUCCESS_DELAY_MS = 200;

const logStorageError = (error: unknown) => logData('Could not store that the ad is published', error);

export function usePublishing({ carId, authToken }: Draft) {
  const dispatch = useAppDispatch();
  const { screenName, originScreen } = useAppSelector((state) => state.prePublishing);
  const [stage, setStage] = useState<'idle' | 'confirmed' | 'sending' | 'published'>('idle');
  const confirmation = useRef<BottomSheetHandle>(null);
  const success = useRef<BottomSheetHandle>(null);

  useTimeout(() => success.current?.openBottomSheet(), SUCCESS_DELAY_MS, stage === 'published');

  async function publish() {
    setStage('sending');
    try {
      if (isSaved(await ApiService.sharedInstance.publishAd(authToken, carId))) {
        storage.set(AppConstants.SHOULD_RELOAD_SELLER_PORTAL_AFTER_PUBLISH, '1').catch(logStorageError);
        AlgoliaManager.sharedInstance.clearCache();
        return setStage('published');
      }
    } catch (error) {
      logData('Could not publish the ad', error);
      showFailureAlert(error, 'generic_error_message1');
    }
    setStage('idle');
  }

  async function openPublishedPortal() {
    dispatch(setPortalType('published'));
    storage.remove(AppConstants.IS_PREPUBLISH_PORTAL_LOGIN).catch(logStorageError);
    await storage.set(AppConstants.LAST_OPENED_CAR_INFO, `${carId},published`).catch(logStorageError);
    const [first, ...above] = stackAfterPublishing(carId, authToken, { screenName, originScreen });
    NavigationService.resetStack(first, ...above);
  }

  return {
    confirmation,
    success,
    isUpdating: stage === 'confirmed' || stage === 'sending',
    handleSubmit() {
      if (stage === 'idle') confirmation.current?.openBottomSheet();
    },
    onYesPressed() {
      setStage('confirmed');
      confirmation.current?.closeBottomSheet();
    },
    // Only now: on a phone an alert or a sheet cannot open over one that is closing.
    onConfirmationClosed() {
      if (stage === 'confirmed') void publish();
    },
    onSuccessClosed: () => void openPublishedPortal(),
  };
}
