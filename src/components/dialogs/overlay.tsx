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

/** A layer over the whole app. While it shows, Back never reaches the screen below. */
export function Overlay({ visible, label, transparent = true, onRequestClose, ...rest }: OverlayProps) {
  const onBack = useEffectEvent(() => {
    onRequestClose?.();
    return true;
  });
  useEffect(() => (visible ? back.onPress(() => onBack()) : undefined), [visible]);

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
