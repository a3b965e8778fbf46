export type TrimChangeParams = {
  /** The notice's place in the opener's list. */
  index?: number;
  /** Called once the seller's trim has been sent. */
  onDismissNotification?: (index: number) => void;
  onUpdatePriceBtnPressed?: () => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    NotificationComponentScreen: undefined;
    TrimChangeScreen: TrimChangeParams | undefined;
  }
}
