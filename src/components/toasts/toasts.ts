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

export function onToast(host: (toast: Toast) => void): () => void {
  hosts.add(host);
  return () => hosts.delete(host);
}
