import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { appState } from '@/platform/device/app-state';

/**
 * Runs when the screen is opened or returned to, when the app comes to the front with the screen on top, and when
 * `subject` changes there.
 */
export function useInFront(action: () => void, subject?: unknown) {
  const run = useEffectEvent(action);
  useFocusEffect(
    useCallback(() => {
      run();
      return appState.onChange((isActive) => {
        if (isActive) run();
      });
    }, [subject]),
  );
}
