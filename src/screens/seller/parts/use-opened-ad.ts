import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { usePublishedAd } from '@/store/use-published-ad';
import { shownAdOf } from './shown-ad';

/**
 * The car that a screen was opened for; none for an ad under creation. A portal in another tab may put its own car
 * into the store: the screen then closes when it is returned to, and the portal below loads this one again.
 */
export function useOpenedAd(isDraft = false) {
  const navigation = useNavigation();
  const { ad } = usePublishedAd();
  const [carId, setCarId] = useState(isDraft ? undefined : ad.carId);
  if (!isDraft && carId === undefined && ad.carId !== undefined) setCarId(ad.carId);

  useFocusEffect(
    useCallback(() => {
      if (carId !== undefined && !shownAdOf(carId)) navigation.goBack();
    }, [carId, navigation]),
  );
  return carId;
}
