import type { CarPageCallbacks, TestDriveExtras } from '@/search/car/buyer-action-params';
import type { TestDriveData } from '@/search/car/test-drive-data';

export type EligibilityParams = {
  /** The screen that opened the questionnaire: it decides what the result offers, and the ways out. */
  from?: string;
  /** For analytics. */
  source?: string;
  /** Brings back the finance sheet of the search. */
  openBottomSheetCallback?: () => void;
};

export type CalculatorCar = Omit<TestDriveData, 'callBackPoints' | 'callBackSuccessMsg'> & {
  isCarSold?: boolean;
  /** There are no test drives of such a car. */
  isSellerManaged?: boolean;
  isSingleBtnShown?: boolean;
  /** The car can be financed without a down payment. */
  zeroDown?: boolean;
};

export type LoanCalculatorParams = Partial<
  Pick<CarPageCallbacks, 'performTestDriveBtnPressedWithDelay' | 'logCallEvent'>
> & { data?: Partial<CalculatorCar> };

export type FinancePreApprovalParams = {
  onBuyFinancePress?: (extras: TestDriveExtras) => void;
  /** The path of the car's main photo. */
  bannerImage?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    EligibilityCriteria: EligibilityParams | undefined;
    LoanAndEMICalculatorScreen: LoanCalculatorParams | undefined;
    FinancePreApprovalNewScreen: FinancePreApprovalParams | undefined;
  }
}
