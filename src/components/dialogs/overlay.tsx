import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';
import { back } from '@/platform/device/back';

export type OverlayProps = {
  visible: boolean;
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

/** Does to every open sheet and dialog what Back would: they would cover a screen that opens from outside. */
export function requestCloseOfOverlays() {
  for (const requestClose of shown) requestClose();
}

/** A layer over the whole app. While it shows, Back never reaches the screen below. */
export function Overlay({ visible, label, transparent = true, onRequestClose, ...rest }: OverlayProps) {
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
    };
  }, [visible]);

  return (
    <Modal
      aria-label={label}
      navigationBarTranslucent
      statusBarTranslucent
      transparent={transparent}
      visible={visible}
      onRequestClose={() => onRequestClose?.()}
      {...rest}
    />
  );
}
