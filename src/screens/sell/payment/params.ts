export type PaymentProcessingParams = {
  /** Stands for the card that was entered. It pays once. */
  checkOutToken?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    PaymentScreen: undefined;
    PaymentProcessingScreen: PaymentProcessingParams | undefined;
  }
}
