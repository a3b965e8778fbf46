import type { TestDriveParams } from '@/search/car/buyer-action-params';

/** The chosen slot. In the simplified flow its three texts are empty. */
export type BookingData = {
  booking_time: string;
  /** "YYYY-MM-DD" */
  booking_date: string;
  area: string;
  type: 'test_drive';
  monthlyPrice?: number;
  simplified_test_drive?: 1;
};

export type BookTestDriveParams = TestDriveParams & { bookingData: BookingData };

declare module '@/navigation/route-params' {
  interface RouteParams {
    TestDriveFreeScreen: TestDriveParams;
    BookTestDrive: BookTestDriveParams;
  }
}
