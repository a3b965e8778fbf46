/*
 * Listens for toasts and shows the latest one, sliding it in from the nearer screen edge and out
 * again. A toast goes from `onToast` into state, is read out and starts its timer; the timer or a
 * tap then marks it as ended. It stays in state, so that there is something to draw while it
 * slides out.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { Pressable } from '../buttons/pressable';
import { useInsets } from '../layout/use-insets';
import { usePresence } from '../motion';
import { announce } from '../texts/announce';
import { type ToastConfig, toastConfig } from './toast-config';
import { onToast, type Toast } from './toasts';

const VISIBLE_MS = 4000;
const SLIDE_MS = 250;
const SLIDE_DISTANCE = 60;
const MARGIN = AppTheme.styleConstants.universal_margin;

/** Mounted once, above the navigators. A new toast takes the place of the one that shows; a tap ends it. */
export function ToastHost({ config = toastConfig }: { config?: ToastConfig }) {
  const [toast, setToast] = useState<Toast>();
  // The toast that is over, not a flag: a new toast differs from it and shows at once, with
  // nothing to reset. At the start both are undefined, hence equal, and nothing shows.
  const [ended, setEnded] = useState<Toast>();
  const { progress, isShown } = usePresence(toast !== ended, SLIDE_MS);
  const insets = useInsets();

  useEffect(() => onToast(setToast), []);

  useEffect(() => {
    if (!toast) return;
    announce([toast.heading, toast.message].filter(Boolean).join('. '));
    const timer = setTimeout(() => setEnded(toast), toast.visibleMs ?? VISIBLE_MS);
    // A replaced toast's timer must not fire: it would set `ended` back to the older toast, and a
    // newer one already tapped away would show again.
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast || !isShown) return null;

  const isAtTop = toast.position === 'top';
  const place = isAtTop ? { top: insets.top + MARGIN } : { bottom: insets.bottom + MARGIN };
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [isAtTop ? -SLIDE_DISTANCE : SLIDE_DISTANCE, 0],
  });

  return (
    <Animated.View
      role="alert"
      style={[styles.host, place, { opacity: progress, transform: [{ translateY }] }]}
    >
      <Pressable tabIndex={-1} onPress={() => setEnded(toast)}>
        {config[toast.type](toast)}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', start: MARGIN, end: MARGIN, zIndex: 100 },
});
