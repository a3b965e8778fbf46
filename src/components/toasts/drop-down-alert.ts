import { type Ref, useImperativeHandle } from 'react';
import { AppTheme } from '@/constants/app-theme';
import { showToast, type Toast, type ToastType } from './toasts';

export type AlertOptions = {
  heading?: string;
  message?: string;
  position?: Toast['position'];
  color?: string;
  alertType?: ToastType;
};

export type DropDownAlertHandle = { showAlert(options?: AlertOptions): void };

export type DropDownAlertProps = {
  ref?: Ref<DropDownAlertHandle>;
  alertType?: ToastType;
  /** The message of a call that carries none. */
  alertMessage?: string;
  /** How long its toasts stay, in milliseconds. */
  closeInterval?: number;
};

/** A screen's way to the toast host. It draws nothing. */
export function DropDownAlert({
  ref,
  alertType = 'success',
  alertMessage,
  closeInterval,
}: DropDownAlertProps) {
  useImperativeHandle(ref, () => ({
    showAlert: (options = {}) =>
      showToast({
        type: options.alertType ?? alertType,
        heading: options.heading,
        message: options.message || alertMessage,
        position: options.position ?? 'top',
        leftBorderColor: options.color ?? AppTheme.colors.primary_400,
        visibleMs: closeInterval,
      }),
  }));
  return null;
}
