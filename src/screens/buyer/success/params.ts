import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { TestDriveData } from '@/search/car/test-drive-data';

export type TestDriveSuccessParams = {
  /** "cash" or "finance"; empty for a question. */
  paymentMode?: string;
  similarCars?: SimilarCarEntry[];
  data?: Partial<Pick<TestDriveData, 'callBackPoints' | 'callBackSuccessMsg'>>;
  /** The headline, in place of the car's own. */
  callBackSuccessMsg?: string;
  /** "AskAQuestion" for a question. */
  callingScreen?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    TestDriveSuccess: TestDriveSuccessParams | undefined;
  }
}
