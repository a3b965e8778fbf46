/*
 * Opens a bubble of text beside the child it wraps. A tap measures the trigger in the window and
 * opens an overlay; the frame and the bubble's size then go to `placeBubble`, which picks the side
 * and the position. The measurement arrives in a callback, so the bubble may be drawn before its
 * place is known and stays transparent until then.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { Overlay } from '@/components/dialogs/overlay';
import { useInsets } from '@/components/layout/use-insets';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import { type Frame, POINTER, placeBubble } from './place-bubble';

type BubbleProps = { tooltipText: string; width: number; height: number };

type ToolTipProps = BubbleProps & {
  /** What a screen reader calls the trigger. */
  label: string;
  children: ReactNode;
};

const { colors } = AppTheme;

/** A tap on the child opens a bubble that points at it; a tap beside the bubble closes it. */
export function ToolTip({ label, children, ...bubble }: ToolTipProps) {
  const trigger = useRef<ViewInstance>(null);
  const [isOpen, setOpen] = useState(false);
  // Kept after closing, so a later opening uses the old frame until the new measurement arrives.
  const [frame, setFrame] = useState<Frame>();
  const closeLabel = useTranslation('close_label');
  const close = () => setOpen(false);

  function open() {
    // Measured on each tap, because scrolling may have moved the trigger since the last one.
    trigger.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
    setOpen(true);
  }

  // The closing area fills the overlay and comes before the bubble, so the bubble lies over it and
  // a tap on the text does not close it.
  return (
    <>
      <Pressable
        ref={trigger}
        role="button"
        aria-label={label}
        aria-expanded={isOpen}
        hitSlop={10}
        onPress={open}
        style={[styles.trigger, isOpen && styles.highlighted]}
      >
        {children}
      </Pressable>
      {isOpen && (
        <Overlay visible label={label} animationType="fade" onRequestClose={close}>
          <Pressable role="button" aria-label={closeLabel} onPress={close} style={styles.beside} />
          <Bubble {...bubble} trigger={frame} />
        </Overlay>
      )}
    </>
  );
}

function Bubble({ tooltipText, trigger, ...size }: BubbleProps & { trigger: Frame | undefined }) {
  const window = useWindowDimensions();
  const insets = useInsets();
  // Until the first measurement a frame of zeros lets the placement be computed; its result is not
  // visible.
  const { x = 0, ...rest } = trigger ?? { y: 0, width: 0, height: 0 };
  // `measureInWindow` counts from the left, `placeBubble` from the start of the line. In a
  // right-to-left layout 320 wide, a trigger at 30 with width 20 starts at 320 - 30 - 20 = 270.
  const fromStart = { ...rest, x: isRTL() ? window.width - x - rest.width : x };
  const { start, top, isAbove, pointerStart } = placeBubble(fromStart, size, window, insets.top);

  return (
    <View role="tooltip" style={[styles.bubble, size, { start, top }, !trigger && styles.unplaced]}>
      <View
        style={[styles.pointer, { start: pointerStart }, isAbove ? styles.pointsDown : styles.pointsUp]}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{tooltipText}</Text>
      </ScrollView>
    </View>
  );
}

/**
 * The pointer is a square of 14, turned by 45 degrees and moved out by 7, half its side. One
 * corner sticks out towards the trigger, and the shared colour hides the rest against the bubble.
 */
const styles = StyleSheet.create({
  trigger: { padding: 4, borderRadius: 12 },
  highlighted: { backgroundColor: colors.primary_200 },
  beside: { flex: 1, outlineWidth: 0 },
  bubble: {
    position: 'absolute',
    borderRadius: 10,
    backgroundColor: colors.primary_200,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.15)',
  },
  unplaced: { opacity: 0 },
  pointer: {
    position: 'absolute',
    width: 2 * POINTER,
    height: 2 * POINTER,
    backgroundColor: colors.primary_200,
    transform: [{ rotate: '45deg' }, { scale: 0.8 }],
  },
  pointsDown: { bottom: -POINTER },
  pointsUp: { top: -POINTER },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 5 },
  text: { lineHeight: 16, textAlign: 'center' },
});
