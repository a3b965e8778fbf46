/*
 * Shows a sheet at the bottom of the screen that is as high as its content and is controlled by
 * `visible` alone. `usePresence` turns that flag into a progress, which fades the backdrop and
 * slides the sheet, and into `isShown`, which decides whether the overlay is there. The cross and
 * Back only call `onPressClose`, so the sheet leaves when the owner answers by clearing `visible`.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { AppTheme } from '@/constants/app-theme';
import { Overlay } from '../dialogs/overlay';
import { useInsets } from '../layout/use-insets';
import { usePresence } from '../motion';
import { useTranslation } from '../texts/use-translation';
import { BottomSheetHeader } from './bottom-sheet-header';
import { useCover } from './use-cover';

export type BottomSheetV2Props = {
  visible: boolean;
  enableHeader?: boolean;
  headerText?: string;
  isHeaderTextDynamic?: boolean;
  /** The cross or Back was pressed. The sheet stays until its owner clears `visible`. */
  onPressClose?: () => void;
  onBottomSheetDismiss?: () => void;
  children?: ReactNode;
};

const { colors, styleConstants } = AppTheme;
const SLIDE_MS = 200;
/**
 * The backdrop goes from 16/255, about 0.06, at progress 0 to 112/255, about 0.44, at progress 1.
 */
const BACKDROP_OPACITY = [0x10 / 0xff, 0x70 / 0xff];

/** A sheet as high as its content, shown while `visible`. */
export function BottomSheetV2({
  visible,
  enableHeader = true,
  headerText,
  isHeaderTextDynamic = false,
  onPressClose,
  onBottomSheetDismiss,
  children,
}: BottomSheetV2Props) {
  const { progress, isShown } = usePresence(visible, SLIDE_MS);
  // Without `onPressClose` Back has nothing to call, so the cover is registered as one that waits.
  useCover(visible, onPressClose !== undefined);
  const { height } = useWindowDimensions();
  const insets = useInsets();
  // Translated here because the overlay's label needs it too. The header therefore gets the
  // finished text with `isDynamic` off.
  const label = useTranslation(headerText, isHeaderTextDynamic);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: BACKDROP_OPACITY });
  // Starting a whole window below its place hides the sheet whatever its content measures, so no
  // layout has to be awaited.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // The sheet already pads itself by the bottom inset. The negative keyboard offset takes that
  // inset off again, so that an open keyboard does not lift the content by it twice.
  return (
    <Overlay
      visible={isShown}
      isLeaving={!visible}
      label={label || undefined}
      onRequestClose={onPressClose}
      onDismiss={onBottomSheetDismiss}
    >
      <Animated.View style={[styles.backdrop, { opacity }]} />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={-insets.bottom}
        style={[styles.screen, { paddingTop: insets.top }]}
      >
        <Animated.View
          style={[styles.sheet, { paddingBottom: insets.bottom + 10, transform: [{ translateY }] }]}
        >
          {enableHeader && <BottomSheetHeader text={label} isDynamic={false} onPressClose={onPressClose} />}
          <View style={styles.content}>{children}</View>
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/**
 * `sheet` and `content` both may shrink, which keeps tall content below the top inset.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  content: { flexShrink: 1, paddingHorizontal: styleConstants.universal_margin },
});
