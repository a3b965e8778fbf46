import type { EnquiryReply, MakeOfferReply } from '@/network/operations/buyer-actions';
import type { SellLeadReply } from '@/network/operations/sell';
import type { ApiResponse } from '@/network/wire';
import type { PriceDropResult } from '@/store/lists/favorites-manager';
import type { Contact, PendingAction } from '../params';

export type Origin = PendingAction['screenOrigin'];

export type ActionOf<Of extends Origin> = Extract<PendingAction, { screenOrigin: Of }>;

export type SentParams<Of extends Origin> = ActionOf<Of>['apiParams'] & Contact;

/** What a send that was taken gives. */
export type Results = {
  SellLead: Partial<SellLeadReply>;
  TestDrive: ApiResponse<EnquiryReply>;
  MakeOffer: MakeOfferReply;
  PriceAlert: PriceDropResult;
  AskQuestion: ApiResponse<EnquiryReply>;
  carGPTQuery: ApiResponse<EnquiryReply>;
};

export type Completion<Of extends Origin> = SentParams<Of> & {
  /** False when the user has left the gate meanwhile. */
  shouldNavigate: boolean;
  /** Missing when the request was not taken. */
  response?: Results[Of];
  /** The backend's reason for a refusal, or "". */
  message: string;
  /** The gate's: its parameters hold the starting screen's callbacks. */
  navigation: { params: ActionOf<Of>; goBack(): void };
};
