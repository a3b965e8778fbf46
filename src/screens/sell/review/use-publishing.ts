/*
 * Takes a reviewed ad from the confirmation sheet through the publish request to the success sheet
 * and the reset of navigation. The stage carries the flow: a Yes sets 'confirmed', the closing of
 * that sheet sets 'idle' again and starts the request, and onDone sets 'published', on which the
 * success sheet depends. The closing of a sheet drives the next step, so the screen has to wire
 * onConfirmationClosed and onSuccessClosed to the two sheets.
 */
import { useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { useTimeout } from '@/helpers/use-timeout';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import { setPortalType } from '@/store/actions/seller/sell';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Stopped } from '@/widgets/change/changes';
import { isSet, pricesOf } from '@/widgets/change/in-turn';
import { useChange } from '@/widgets/change/use-change';
import { PUBLISHED, publishingOf, rememberAsPublished } from '../published';
import { throwUnlessSaved } from '../throw-unless-saved';
import type { Draft } from '../use-draft';
import { stackAfterPublishing } from './rules';

const SUCCESS_DELAY_MS = 200;

export function usePublishing({ carId, authToken }: Draft) {
  const dispatch = useAppDispatch();
  const { screenName, originScreen } = useAppSelector((state) => state.prePublishing);
  const [stage, setStage] = useState<'idle' | 'confirmed' | 'published'>('idle');
  const confirmation = useRef<BottomSheetHandle>(null);
  const success = useRef<BottomSheetHandle>(null);

  useTimeout(() => success.current?.openBottomSheet(), SUCCESS_DELAY_MS, stage === 'published');

  const { isBusy, isInFront, run } = useChange(publishingOf(carId), {
    failureText: 'generic_error_message1',
    firstScreen: appScreens.base_pre_publish_portal_screen,
    onDone: () => setStage('published'),
  });

  async function publish() {
    // A price that could not be saved has told so itself.
    if (!(await isSet(pricesOf(carId)))) throw new Stopped();
    // When this throws, the reload flag is not stored and the search cache is left as it was.
    throwUnlessSaved(await ApiService.sharedInstance.publishAd(authToken, carId));
    // Not awaited, and a failure is only logged: the ad is published by now, and a storage error
    // must not make that look like a failure.
    storage
      .set(AppConstants.SHOULD_RELOAD_SELLER_PORTAL_AFTER_PUBLISH, '1')
      .catch((error) => logData('Could not store that the ad is published', error));
    AlgoliaManager.sharedInstance.clearCache();
    // Elsewhere there is no success sheet to do so.
    if (!isInFront()) await rememberAsPublished(carId);
    return PUBLISHED;
  }

  async function openPublishedPortal() {
    await rememberAsPublished(carId);
    dispatch(setPortalType('published'));
    // The first route is split off because resetStack takes it apart from the rest; the tuples of
    // stackAfterPublishing guarantee that there is one.
    const [first, ...above] = stackAfterPublishing(carId, authToken, { screenName, originScreen });
    NavigationService.resetStack(first, ...above);
  }

  return {
    confirmation,
    success,
    isUpdating: stage === 'confirmed' || isBusy,
    handleSubmit() {
      if (stage === 'idle' && !isBusy) confirmation.current?.openBottomSheet();
    },
    onYesPressed() {
      setStage('confirmed');
      confirmation.current?.closeBottomSheet();
    },
    // Only now: on a phone an alert or a sheet cannot open over one that is closing.
    onConfirmationClosed() {
      // The sheet closes without a Yes as well; the stage is then still 'idle' and nothing is
      // sent.
      if (stage !== 'confirmed') return;
      // From here isBusy alone marks the work, so after a failed request the seller can submit
      // again.
      setStage('idle');
      run(publish);
    },
    onSuccessClosed: () => void openPublishedPortal(),
  };
}
