/*
 * Passes toasts from plain code to the hosts registered at that moment. With no host registered a
 * toast is dropped, as nothing is queued.
 */
import { AppTheme } from '@/constants/app-theme';

export type ToastType = 'success' | 'error';

export type Toast = {
  type: ToastType;
  heading?: string;
  message?: string;
  position: 'top' | 'bottom';
  leftBorderColor: string;
  visibleMs?: number;
};

const hosts = new Set<(toast: Toast) => void>();

export function showToast(toast: Toast) {
  for (const host of hosts) host(toast);
}

/** At the top, in the brand's colour unless another is given. */
export function showSuccessToast(toast: Partial<Omit<Toast, 'type' | 'position'>>) {
  showToast({ type: 'success', position: 'top', leftBorderColor: AppTheme.colors.primary_400, ...toast });
}

/**
 * The caller has to keep the returned function and call it to stop listening.
 */
export function onToast(host: (toast: Toast) => void): () => void {
  hosts.add(host);
  return () => hosts.delete(host);
}
