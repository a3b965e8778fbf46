import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { OldSpinner } from '@/components/progress/old-spinner';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';

const USUAL_MS = 4000;

/** Shows that a start which takes longer than usual still goes on. */
export function SlowStartMark() {
  const [isSlow, setSlow] = useState(false);
  useTimeout(() => setSlow(true), USUAL_MS);
  return isSlow && <OldSpinner color={AppTheme.colors.white} style={styles.place} />;
}

const styles = StyleSheet.create({ place: { position: 'absolute', start: 0, end: 0, bottom: '16%' } });
