import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import { isIOS } from '@/helpers/system';
import { back } from '@/platform/device/back';
import { userActs } from '@/platform/device/user-acts';
import { useOverlayChange } from '../buttons/double-tap';

export type OverlayProps = {
  visible: boolean;
  /** It is still seen, but on its way out. */
  isLeaving?: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  animationType?: 'none' | 'fade' | 'slide';
  transparent?: boolean;
  /** The phone's Back, the browser's Back or Escape. Without it they do nothing. */
  onRequestClose?: () => void;
  onDismiss?: () => void;
  children?: ReactNode;
};

const shown = new Set<() => void>();
let interruptions = 0;

/** Does to every open sheet and dialog what Back would: they would cover a screen that opens from outside. */
export function requestCloseOfOverlays() {
  interruptions += 1;
  for (const requestClose of shown) requestClose();
}

/** Whether the overlay's screen lies under one that was opened from outside. */
function useIsInterrupted() {
  const screen = useContext(NavigationContext);
  const [isInterrupted, setInterrupted] = useState(false);

  useEffect(() => {
    if (!screen) return;
    let known = interruptions;
    const stops = [
      screen.addListener('blur', () => setInterrupted(interruptions !== known)),
      screen.addListener('focus', () => {
        known = interruptions;
        setInterrupted(false);
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [screen]);

  return isInterrupted;
}

/** What opens by itself once its screen is covered would cover another one, so it waits for the return. */
function useIsEarly(isWanted: boolean) {
  const screen = useContext(NavigationContext);
  const [isEarly, setEarly] = useState(false);

  useLayoutEffect(() => {
    if (!screen || !isWanted || screen.isFocused()) return;
    setEarly(true);
    const stopListening = screen.addListener('focus', () => setEarly(false));
    return () => {
      stopListening();
      setEarly(false);
    };
  }, [screen, isWanted]);

  return isEarly;
}

const CLOSING_MS = 450;
let closingUntil = 0;

/** iOS never shows a modal that is opened while another is closing, so there it waits its turn. */
function useTurn(isWanted: boolean, isAnimated: boolean) {
  const [hasTurn, setTurn] = useState(false);

  useEffect(() => {
    if (!isWanted || !isIOS()) return;
    const wait = closingUntil - performance.now();
    const timeout = wait > 0 ? setTimeout(() => setTurn(true), wait) : void setTurn(true);
    return () => {
      clearTimeout(timeout);
      setTurn(false);
      if (isAnimated) closingUntil = performance.now() + CLOSING_MS;
    };
  }, [isWanted, isAnimated]);

  return isWanted && (hasTurn || !isIOS());
}

/** A layer over the whole app. While it shows, Back never reaches the screen below. */
export function Overlay(props: OverlayProps) {
  // One that Back did not close waits for the return to its screen, also when Back would close it by now.
  const isWaiting = useIsInterrupted() && !props.isLeaving;
  const isEarly = useIsEarly(props.visible);
  const visible = props.visible && !isWaiting && !isEarly;

  // Most are never opened, and a screen has several.
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible && !wasVisible) setWasVisible(true);

  return wasVisible && <Layer {...props} visible={visible} />;
}

function Layer({
  visible,
  isLeaving = false,
  label,
  transparent = true,
  onRequestClose,
  children,
  ...rest
}: OverlayProps) {
  const [hasFocusMoved, setFocusMoved] = useState(false);
  const isShown = useTurn(visible, rest.animationType === 'fade' || rest.animationType === 'slide');
  // Its name changes with its step.
  useOverlayChange(isShown && !isLeaving && label);
  const onBack = useEffectEvent(() => {
    onRequestClose?.();
    return true;
  });
  useEffect(() => {
    if (!visible) return;
    const requestClose = () => onBack();
    const stopListening = back.onPress(requestClose);
    shown.add(requestClose);
    return () => {
      shown.delete(requestClose);
      stopListening();
      setFocusMoved(false);
    };
  }, [visible]);

  return (
    <Modal
      aria-label={label}
      // The browser gives the first thing that takes it the focus. That is the dialog, not its first button,
      // whose frame would look like a choice. From there on the keyboard goes round the buttons alone.
      tabIndex={hasFocusMoved ? undefined : -1}
      onBlur={() => setFocusMoved(true)}
      navigationBarTranslucent
      statusBarTranslucent
      transparent={transparent}
      visible={isShown}
      onRequestClose={() => {
        userActs.note();
        onRequestClose?.();
      }}
      {...rest}
    >
      {children}
    </Modal>
  );
}
