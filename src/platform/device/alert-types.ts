export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertRequest = {
  title: string;
  message?: string;
  /** One "OK" when there are none. */
  buttons?: AlertButton[];
  /** Whether a tap beside the alert, or Back, closes it. */
  cancelable?: boolean;
  /** Called when it is closed without a button. */
  onDismiss?: () => void;
};

export type Alerts = {
  show(request: AlertRequest): void;
  /** The alert that the app has to draw itself; none where the system draws it. */
  current(): AlertRequest | undefined;
  close(button?: AlertButton): void;
  subscribe(listener: () => void): () => void;
};
