import { use } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** The safe-area insets; none where no provider stands above. */
export function useInsets(): EdgeInsets {
  return use(SafeAreaInsetsContext) ?? NO_INSETS;
}
