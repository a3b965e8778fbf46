/*
 * Lays a half-transparent panel with the log entries over the screen, with a drag switch, a
 * "Copied" notice and a close button that updates the store. One switch decides who gets a
 * vertical gesture: the panel, which then moves, or the list, which then scrolls. Rows report a
 * copy through `requestNotice`, and a pair of timers shows and hides the notice.
 */
import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder, ScrollView, StyleSheet, View } from 'react-native';
import type { LogEntry } from '@/analytics/log-entries';
import { Pressable } from '@/components/buttons/pressable';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { toggleLogModal } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { LogInfoView } from './log-info-view';

const { colors, tempConstant } = AppTheme;
const NOTICE_DELAY_MS = 1000;
const NOTICE_MS = 2000;

/**
 * Rows are keyed by their position, so an expanded row stays expanded by place: if entries were
 * put in front, another entry would take over its state.
 */
export function LoggingOverlay({ logs = [] }: { logs?: readonly LogEntry[] }) {
  const dispatch = useAppDispatch();
  const [canDrag, setCanDrag] = useState(false);
  const { translateY, panHandlers } = useVerticalDrag(canDrag);
  const { isNoticeShown, requestNotice } = useCopyNotice();

  return (
    <Animated.View role="log" style={[styles.panel, { transform: [{ translateY }] }]} {...panHandlers}>
      <View style={styles.topRow}>
        <Pressable
          role="button"
          onPress={() => setCanDrag(!canDrag)}
          style={[styles.pill, styles.dragToggle]}
        >
          <Text>{`Drag: ${canDrag ? 'Enabled' : 'Disabled'}`}</Text>
        </Pressable>
        {isNoticeShown && (
          <View style={[styles.pill, styles.notice]}>
            <Text style={styles.noticeText}>Copied</Text>
          </View>
        )}
        <Pressable
          role="button"
          aria-label="Close"
          onPress={() => dispatch(toggleLogModal(false))}
          style={styles.close}
        >
          <Icon source={AppIcons.IC_BLACK_CROSS} size={20} tintColor={colors.white} />
        </Pressable>
      </View>
      <ScrollView scrollEnabled={!canDrag}>
        {logs.map((log, index) => (
          <LogInfoView key={index} log={log} logCopied={requestNotice} />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

function useVerticalDrag(isEnabled: boolean) {
  // Held in state so that one value lasts for the component's life; the panel keeps its place when
  // dragging is switched off and on.
  const [translateY] = useState(() => new Animated.Value(0));
  // The responder closes over `isEnabled`, so it has to be built anew when the switch changes.
  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => isEnabled,
        onPanResponderMove: (_, { dy }) => translateY.setValue(dy),
        // `dy` starts from 0 with each gesture. Moving the value into the offset keeps the
        // distance: after a drag of 40 the offset is 40 and the value 0, so a next drag of 10 ends
        // at 50.
        onPanResponderEnd: () => translateY.extractOffset(),
      }),
    [isEnabled, translateY],
  );
  return { translateY, panHandlers };
}

/** One notice follows the last copy of a burst. */
function useCopyNotice() {
  // A counter and not a flag, because each copy must change the value to start the effect again.
  const [copies, setCopies] = useState(0);
  const [isNoticeShown, setNoticeShown] = useState(false);

  useEffect(() => {
    // Nothing has been copied yet at the first render, so no notice is due.
    if (copies === 0) return;
    const show = setTimeout(() => setNoticeShown(true), NOTICE_DELAY_MS);
    const hide = setTimeout(() => setNoticeShown(false), NOTICE_DELAY_MS + NOTICE_MS);
    // Each new copy cancels both timers of the one before. With copies at 0 and 500 ms, the notice
    // appears at 1500 and goes at 3500. A copy made while it is on show keeps it there until three
    // seconds after that copy. Unmounting clears the timers as well.
    return () => [show, hide].forEach(clearTimeout);
  }, [copies]);

  return { isNoticeShown, requestNotice: () => setCopies((count) => count + 1) };
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 150,
    height: 300,
    backgroundColor: tempConstant.blackWithFiftyOpacity,
  },
  topRow: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  pill: {
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 13,
  },
  dragToggle: { width: 150, backgroundColor: colors.white },
  notice: { backgroundColor: colors.green },
  noticeText: { color: colors.white },
  close: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center', marginStart: 'auto' },
});
