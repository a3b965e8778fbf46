import type { UserFeedbackEntry } from '@/helpers/market/buyer-records';
import type { Appointment, PriceOffer } from '@/network/operations/buyer-actions';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { Numeric } from '@/network/wire';
import type { CarInfoObject } from './car-info-object';
import type { KnownCar } from './known-car';
import type { TestDriveData } from './test-drive-data';
import type { DetailTexts } from './text-generators';

// What a car's page hands to the screens of the buyer's actions.

export type OwnEntry = UserFeedbackEntry<Appointment, PriceOffer>;
export type OwnOffer = Extract<OwnEntry, { itemType: 'offer' }>;

/** What the calculator and the questionnaire add to a test drive. */
export type TestDriveExtras = { selectedDownPayment?: Numeric; financeMode?: boolean };

/** Each acts on the car, the record and the user that the page has when it is called. */
export type CarPageCallbacks = {
  logCallEvent(): void;
  onSimilarCarSelect(car: SimilarCarEntry): void;
  onOfferMade(): void;
  /** The car or the deal is no longer as the buyer knew it, so both are loaded again. */
  onRefused(): void;
  /** Looks quietly whether the price, the places, the rejected offers or the deposit have changed since. */
  checkRecord(): void;
  scrollToInspectionReport(): void;
  performTestDriveBtnPressedWithDelay(extras?: TestDriveExtras): void;
  /** Opens in the state of the buyer's own offer, if there is one. */
  makeOfferNavigationCall(origin?: { source: string; eventID?: string }): void;
  tryToShowRateAppPopup(): void;
  testDrivePressed(): void;
  onPressReserveCar(): void;
};

type Origin = { algoliaData: KnownCar; source: string; eventID: string };

type CarWithRecord = TestDriveData & Omit<CarDetailResponse, keyof TestDriveData>;

export type TestDriveParams = Origin &
  Pick<CarPageCallbacks, 'logCallEvent' | 'onSimilarCarSelect' | 'onRefused' | 'checkRecord'> & {
    data: CarWithRecord & TestDriveExtras;
    callingScreen: 'detail';
    inspectionId: number;
    textGenerator: DetailTexts;
    monthlyPrice: number | undefined;
  };

export type QuestionData = CarWithRecord & {
  url: string | undefined;
  isDealerListing: boolean;
  callNumber: string | 0;
  isSingleBtnShown: boolean;
  imagesServerName: string | undefined;
  showCallNowBtn: Numeric;
};

export type QuestionParams = Origin &
  Omit<CarPageCallbacks, 'testDrivePressed' | 'onPressReserveCar' | 'checkRecord'> & {
    data: QuestionData;
    localData: CarInfoObject;
    callingScreen: 'detail';
    whatsAppInfo: { message: string | undefined; number: string | undefined };
    textGenerator: DetailTexts;
  };

export type AssistantParams = QuestionParams & Pick<CarPageCallbacks, 'onPressReserveCar'>;

export type OfferParams = Origin &
  Pick<
    CarPageCallbacks,
    'onOfferMade' | 'onRefused' | 'checkRecord' | 'testDrivePressed' | 'onPressReserveCar'
  > & {
    data: CarInfoObject;
    userFeedbackSelectedData: OwnOffer | undefined;
    monthlyPrice: number | undefined;
  };
