/*
 * Shows a sheet that its owner opens and closes through a handle. `BottomSheet` is only a gate:
 * the first opening mounts `OpenedSheet`, and later calls are passed to that one's own handle.
 * `OpenedSheet` holds the open flag, from which `usePresence` derives the progress that slides the
 * panel and fades the mask, with the drag offset added to the slide. The cross, the mask, Back, a
 * drag and the handle all end in the same `close`, and `onClose` follows when `isShown` turns
 * false.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { AppTheme } from '@/constants/app-theme';
import { isAndroid } from '@/helpers/system';
import { leaveToBrowser } from '@/platform/views/touch-style';
import { Pressable } from '../buttons/pressable';
import { Overlay } from '../dialogs/overlay';
import { useInsets } from '../layout/use-insets';
import { usePresence } from '../motion';
import { useTranslation } from '../texts/use-translation';
import { BottomSheetHeader, type BottomSheetHeaderProps } from './bottom-sheet-header';
import { useCover } from './use-cover';
import { useDragDown } from './use-drag-down';

export type BottomSheetHandle = { openBottomSheet(): void; closeBottomSheet(): void };

export type BottomSheetProps = Omit<BottomSheetHeaderProps, 'text' | 'onPressClose'> & {
  ref?: Ref<BottomSheetHandle>;
  height: number;
  /** `height` is only the least: the sheet grows with its content, up to the top of the screen. */
  canGrow?: boolean;
  /** Opens the sheet when it is mounted; read only then. */
  open?: boolean;
  enableHeader?: boolean;
  headerText?: string;
  /** Called once the sheet has gone, whatever closed it. */
  onClose?: () => void;
  closeOnDragDown?: boolean;
  closeOnPressMask?: boolean;
  closeOnPressBack?: boolean;
  /**
   * In milliseconds. `openDuration` falls back to it, so setting this one alone changes both
   * directions.
   */
  duration?: number;
  openDuration?: number;
  /** A `container` replaces the default one whole, rounded corners included. */
  customStyles?: { wrapper?: ViewStyle; container?: ViewStyle; draggableIcon?: ViewStyle };
  children?: ReactNode;
};

const { colors, tempConstant } = AppTheme;

const DEFAULT_CONTAINER: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderTopLeftRadius: 10,
  borderTopRightRadius: 10,
};

/** A sheet of a given height, opened and closed through its reference. */
export function BottomSheet({ ref, open = false, ...props }: BottomSheetProps) {
  // Null until `OpenedSheet` is mounted, which is what the two calls below test.
  const sheet = useRef<BottomSheetHandle>(null);
  // Most are never opened, and a screen has several.
  const [wasOpened, setWasOpened] = useState(open);

  useImperativeHandle(ref, () => ({
    // The inner sheet starts open, so mounting it is enough the first time. Once it is mounted,
    // setting `wasOpened` again would change nothing, and its own handle has to reopen it.
    openBottomSheet: () => (sheet.current ? sheet.current.openBottomSheet() : setWasOpened(true)),
    // With no inner sheet yet, this takes back an opening that has not been rendered. A mounted
    // sheet stays mounted and closes by its own flag, so that it can slide out.
    closeBottomSheet: () => (sheet.current ? sheet.current.closeBottomSheet() : setWasOpened(false)),
  }));

  return wasOpened && <OpenedSheet ref={sheet} {...props} />;
}

function OpenedSheet({
  ref,
  height,
  canGrow = false,
  enableHeader,
  headerText,
  onClose,
  closeOnDragDown = false,
  closeOnPressMask = true,
  closeOnPressBack = true,
  duration = 250,
  openDuration = duration,
  customStyles = {},
  children,
  ...header
}: Omit<BottomSheetProps, 'open'>) {
  // True from the start, as this component is mounted only to be opened.
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  const { progress, isShown } = usePresence(isOpen, openDuration, duration);
  useCover(isOpen, closeOnPressBack);
  // Stays 0 unless `canGrow` is set, and the slide then goes by `fullHeight` alone.
  const [drawnHeight, setDrawnHeight] = useState(0);
  // Gets the height without Android's bar: a sheet of 400 closes when let go more than 100 down.
  // The hook runs in any case, but its handlers are attached only with `closeOnDragDown`.
  const drag = useDragDown(height, close);
  // For the overlay only. The header gets the raw `headerText` and translates it itself.
  const label = useTranslation(headerText, header.isDynamic);
  const insets = useInsets();

  useImperativeHandle(ref, () => ({
    // A drag that closed the sheet leaves its offset where the finger let go. Without the reset
    // the sheet would reopen that far down.
    openBottomSheet() {
      drag.offset.setValue(0);
      setOpen(true);
    },
    closeBottomSheet: close,
  }));

  const wasShown = useRef(false);
  // Has no dependency list, so it compares `isShown` after each render and calls the latest
  // `onClose`. Going from false to true calls nothing, and going from true to false calls it once.
  useEffect(() => {
    const hasClosed = wasShown.current && !isShown;
    wasShown.current = isShown;
    if (hasClosed) onClose?.();
  });

  // Screens make room for an iPhone's home bar themselves, but not for Android's navigation bar.
  const barHeight = isAndroid() ? insets.bottom : 0;
  // A height of 300 with a bar of 48 gives a panel of 348, of which the lowest 48 are padding.
  const fullHeight = height + barHeight;
  // A grown panel needs a longer way out: drawn at 500, it would still show 152 points if it moved
  // by 348 only.
  const slide = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Math.max(fullHeight, drawnHeight), 0],
  });
  // The two alignments go to the view around the children. Left on the panel, they would also move
  // the grip and the header.
  const { alignItems, justifyContent, ...frame } = customStyles.container ?? DEFAULT_CONTAINER;

  // The order of the panel's styles matters. `frame` follows the sizes, so a custom container can
  // override them, and the transform comes last, so that a container cannot replace the slide.
  return (
    <Overlay
      visible={isShown}
      isLeaving={!isOpen}
      label={label || undefined}
      onRequestClose={closeOnPressBack ? close : undefined}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-barHeight} style={styles.screen}>
        <Animated.View
          {...(closeOnDragDown && drag.panHandlers)}
          onLayout={canGrow ? ({ nativeEvent }) => setDrawnHeight(nativeEvent.layout.height) : undefined}
          style={[
            styles.panel,
            canGrow
              ? { minHeight: fullHeight, flexShrink: 1, marginTop: insets.top }
              : { height: fullHeight },
            { paddingBottom: barHeight },
            closeOnDragDown && leaveToBrowser('pan-x'),
            frame,
            { transform: [{ translateY: Animated.add(slide, drag.offset) }] },
          ]}
        >
          {/* On a phone the modal takes every touch that nothing inside it has claimed. */}
          <View onStartShouldSetResponder={() => closeOnDragDown}>
            {closeOnDragDown && <View style={[styles.grip, customStyles.draggableIcon]} />}
            {enableHeader && <BottomSheetHeader text={headerText} onPressClose={close} {...header} />}
          </View>
          <View style={[canGrow ? styles.growingBody : styles.body, { alignItems, justifyContent }]}>
            {children}
          </View>
        </Animated.View>
        {/* After the panel, so that the keyboard starts inside the sheet. */}
        <Animated.View aria-hidden style={[styles.mask, customStyles.wrapper, { opacity: progress }]}>
          {closeOnPressMask && <Pressable tabIndex={-1} onPress={close} style={styles.body} />}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/**
 * The mask is drawn after the panel and would cover it without the panel's `zIndex`. `growingBody`
 * starts from its content's height, which lets the panel outgrow its `minHeight`, while `body`
 * just fills what a fixed height leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: tempConstant.blackWithFiftyOpacity },
  panel: { zIndex: 1, maxHeight: '100%', overflow: 'hidden', backgroundColor: colors.white },
  grip: {
    width: 36,
    height: 4,
    alignSelf: 'center',
    marginTop: 8,
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: tempConstant.kNewSilverColor,
  },
  body: { flex: 1 },
  growingBody: { flexGrow: 1, flexShrink: 1 },
});
