import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StateStore } from '@/store/state-store';

const heldBooking = () => StateStore.getState().prePublishing.scheduleInspection;

/**
 * The steps of a booking share its car in the store. Once another tab has begun another booking, a step closes
 * when it is returned to, and the fee summary below begins its own anew.
 */
export function useOpenedBooking() {
  const navigation = useNavigation();
  const [opened] = useState(heldBooking);

  useFocusEffect(
    useCallback(() => {
      if (heldBooking() !== opened) navigation.goBack();
    }, [opened, navigation]),
  );
}
