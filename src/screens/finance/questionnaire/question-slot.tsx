/*
 * Animates one question between three places: waiting dimmed below, standing at the top, and gone
 * upwards. The parent names the place, and the effect glides offset and opacity to that place's
 * goal. Both animated values are created once per mount, so a new goal continues from wherever the
 * slot is.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { glide } from '@/components/motion';

export type Place = 'waiting' | 'top' | 'gone';

type QuestionSlotProps = {
  place: Place;
  isCurrent: boolean;
  /** It stands in its place from the start. */
  isFirst: boolean;
  /** The height of the question on top, once that is measured. */
  waitsAt: number | undefined;
  fadeOutMs: number;
  onMeasured: (height: number) => void;
  children: ReactNode;
};

const MOVE_MS = 700;
const DIMMED = 0.3;
const RISE = 100;
const FAR_BELOW = 800;

/** Moves one question: in from below, up to the top, and away. */
export function QuestionSlot(props: QuestionSlotProps) {
  const { place, isCurrent, isFirst, waitsAt, fadeOutMs, onMeasured, children } = props;
  // The first question needs no entrance. One that is mounted as current, such as '61', rises from
  // 100 below, while one that will wait comes from 800 below.
  const [offset] = useState(() => new Animated.Value(isFirst ? 0 : isCurrent ? RISE : FAR_BELOW));
  const [opacity] = useState(() => new Animated.Value(isFirst ? 1 : 0));
  const goal = {
    waiting: { offset: waitsAt, opacity: DIMMED, duration: MOVE_MS },
    top: { offset: 0, opacity: 1, duration: MOVE_MS },
    gone: { offset: -RISE, opacity: 0, duration: fadeOutMs },
  }[place];

  useEffect(() => {
    // With the top question not yet measured there is no resting place, so the slot stays unseen
    // at its start.
    if (goal.offset === undefined) return;
    const move = Animated.parallel([
      glide(offset, goal.offset, goal.duration),
      glide(opacity, goal.opacity, goal.duration),
    ]);
    move.start();
    // Stops the old move before a new goal takes over the same values, and on unmount.
    return () => move.stop();
  }, [offset, opacity, goal.offset, goal.opacity, goal.duration]);

  // Only the current slot takes part in the layout; the others float over it and are hidden from
  // screen readers.
  return (
    <Animated.View
      aria-hidden={!isCurrent}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onMeasured(layout.height)}
      style={[styles.slot, !isCurrent && styles.floating, { opacity, transform: [{ translateY: offset }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { paddingTop: 40, paddingBottom: 24, paddingHorizontal: 24 },
  floating: { position: 'absolute', top: 0, start: 0, end: 0 },
});
