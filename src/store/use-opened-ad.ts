import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { setPortalType } from './actions/seller/sell';
import { useAppDispatch, useAppSelector } from './hooks';
import { shownAdOf } from './shown-ad';
import { usePublishedAd } from './use-published-ad';

/**
 * The car that a screen was opened for, published or under creation. A portal in another tab may put its own car
 * into the store: the screen then closes when it is returned to, and the portal below loads this one again. It also
 * closes once the published ad has gone, which the portal tells.
 */
export function useOpenedAd(isDraft = false) {
  const navigation = useNavigation();
  const { ad } = usePublishedAd();
  const draft = useAppSelector((state) => state.prePublishing);
  const shownId = isDraft ? draft.carId || undefined : ad.carId;
  const [carId, setCarId] = useState(shownId);
  if (carId === undefined && shownId !== undefined) setCarId(shownId);

  // While one loads, it may be this one.
  const isOtherDraft = isDraft && !draft.isLoading && String(draft.carId) !== String(carId);
  const isGone = ad.cars?.length === 0;

  useFocusEffect(
    useCallback(() => {
      if (carId === undefined) return;
      if (isDraft ? isOtherDraft : isGone || !shownAdOf(carId)) navigation.goBack();
    }, [carId, isDraft, isOtherDraft, isGone, navigation]),
  );
  return carId;
}

/** The same for a step that serves both kinds: it keeps to the one that it was opened for, and so does the next. */
export function useOpenedStep(isAlwaysDraft = false) {
  const dispatch = useAppDispatch();
  const type = useAppSelector((state) => state.portalType.type);
  const [isDraft] = useState(isAlwaysDraft || type === 'pre');
  const carId = useOpenedAd(isDraft) ?? '';

  useFocusEffect(
    useCallback(() => {
      if (isDraft) dispatch(setPortalType('pre'));
    }, [isDraft, dispatch]),
  );
  return { isDraft, carId };
}
