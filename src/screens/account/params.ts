import type { RefObject } from 'react';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import type { SellCarObject } from '@/network/operations/sell';
import type { OfferRecord } from '@/store/buyer-actions/offer';
import type { PriceAlertParams } from '@/store/buyer-actions/price-alert';
import type { Question } from '@/store/buyer-actions/question';
import type { TestDriveEnquiry } from '@/store/buyer-actions/test-drive';
import type { Sending } from '@/widgets/change/changes';

/** The toast of the screen that is returned to. */
type WithToast = { dropDownAlertRef?: RefObject<DropDownAlertHandle | null> };

/** What the gate's form adds to a request. The number is the national one, without a leading "0". */
export type Contact = { name: string; email: string; phone: string };

/** What a signed-out user began: the request without its sender, and the starting screen's callbacks. */
export type PendingAction = { sent?: Sending } & (
  | {
      login_otp_category: 'CATEGORY_TEST_DRIVE';
      screenOrigin: 'TestDrive';
      apiParams: TestDriveEnquiry;
      onSuccess?: () => void;
    }
  | { login_otp_category: 'CATEGORY_INQUIRY'; screenOrigin: 'AskQuestion'; apiParams: Question }
  | { login_otp_category: 'CAR_GPT_INQUIRY'; screenOrigin: 'carGPTQuery'; apiParams: Question }
  | {
      login_otp_category: 'CATEGORY_MAKE_OFFER';
      screenOrigin: 'MakeOffer';
      apiParams: OfferRecord;
      onLoginSuccess?: () => void;
      /** The backend's reason, or else the general error text. */
      onLoginError?: (message: string) => void;
    }
  | {
      login_otp_category: 'CATEGORY_TRACK_PRICE';
      screenOrigin: 'PriceAlert';
      apiParams: PriceAlertParams;
      onTrackPriceSuccess?: () => void;
      onTrackPriceError?: () => void;
    }
  | {
      login_otp_category: 'CATEGORY_SELL_FLOW';
      screenOrigin: 'SellLead';
      apiParams: SellCarObject & { sellCarObj: SellCarObject };
      onSellLeadError?: () => void;
      onEligibleLead?: () => void;
    }
);

export type PlainSignIn = WithToast & {
  login_otp_category: 'CATEGORY_LOGIN' | 'CATEGORY_SIGNUP' | 'CATEGORY_NOTIFICATION';
  screenOrigin: 'Home' | 'More' | 'SpecialLogin' | 'Notification';
  apiParams?: undefined;
  /** Asks at once for a code to the stored user's number. */
  fromSpecialLogin?: boolean;
};

export type LoginScreenParams = PendingAction | PlainSignIn;

declare module '@/navigation/route-params' {
  interface RouteParams {
    LoginScreen: LoginScreenParams;
    SpecialLoginScreen: WithToast | undefined;
    UserProfile: WithToast | undefined;
    /** All three are handed on to the portal of a live ad. */
    DeleteAccountScreen: { authToken?: string; screenName?: string; originScreen?: string } | undefined;
    DeleteAccountSuccesScreen: undefined;
  }
}
