/** For the edit of a published ad. */
export type StepParams = { showToast?: (message: string, durationMs: number) => void } | undefined;

declare module '@/navigation/route-params' {
  interface RouteParams {
    ServiceHistory: StepParams;
    ServiceContract: StepParams;
    LoanInsuranceScreen: StepParams;
    ManufacturerWarrantyScreen: StepParams;
  }
}
