import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { showSuccessToast } from '@/components/toasts/toasts';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import { useCloseScreen } from '@/navigation/use-close-screen';

const EXIT_DELAY_MS = 1600;

/** How a screen that has changed the ad ends: a green toast, and a moment later back to the portal. */
export function useSavedExit() {
  const closeScreen = useCloseScreen();
  const isFocused = useIsFocused();
  const [hasBegun, setBegun] = useState(false);
  useTimeout(closeScreen, EXIT_DELAY_MS, hasBegun && isFocused);

  function begin(message: string) {
    showSuccessToast({ message, leftBorderColor: AppTheme.colors.green });
    setBegun(true);
  }

  return { hasBegun, begin };
}
