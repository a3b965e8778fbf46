import type { DelistReason } from '../../src/network/operations/seller-portal.ts';
import { DAY, startOfDay } from '../time.ts';
import type { Wording } from '../wording.ts';
import type { Notices } from './notices.ts';
import type { FeeTerms } from './success-fee.ts';

export type SellerBadgeName = 'negotiable' | 'price_dropped' | 'urgent_sales';

/** None of the three follows from another. */
export type SellerBadge = {
  /** Midnight of its last day; missing while it is off. */
  lastDay?: number;
  wasActive: boolean;
  isEligible: boolean;
};

export type TestDriveSlot = '9am-12pm' | '12pm-4pm' | '4pm-7pm';

export type Availability = {
  weekdays: TestDriveSlot[];
  weekend: TestDriveSlot[];
  homeArea?: Wording;
  officeArea?: Wording;
};

/** An upload that was linked to the ad. An approved one cannot be taken off. */
export type LinkedPhoto = { id: string; isApproved: boolean };

export type ProofName = 'history' | 'contract' | 'warranty';

export type Proof = { photos: LinkedPhoto[]; isVerified: boolean };

export type Loan = {
  isOutstanding: boolean;
  amount: string;
  settledBy: '' | 'canSettle' | 'needsToTransfer';
};

export type InspectionBooking = {
  /** "2026-03-07". */
  date: string;
  slotId: number;
  /** "9 am - 12 pm". */
  time: string;
  address: string;
  parkingType: string;
  streetNo: string;
  villaNo: string;
  instructions: string;
};

/** How far the seller has come with an ad under creation. */
export type Creation = {
  /** What the seller has yet to say; each is said once. */
  unanswered: ('specs' | 'bodyType')[];
  /** The contact details and the password. */
  isSetUp: boolean;
  booking?: InspectionBooking;
  isPaid: boolean;
  isInspected: boolean;
};

/** The seller's side of a car's record. */
export type Ad = {
  /** The least that the seller would take; never above the price. */
  lastPrice?: number;
  highestPrice: number;
  /** Only where it was agreed apart from the table. */
  successFee?: FeeTerms;
  sellerBadges: Record<SellerBadgeName, SellerBadge>;
  availability: Availability;
  /** After the photos that we took. */
  ownPhotos: LinkedPhoto[];
  proofs: Record<ProofName, Proof>;
  warrantyTransfer?: 'yes' | 'no';
  loan?: Loan;
  notices?: Notices;
  /** Only of an ad that was begun here. */
  creation?: Creation;
  /** Only of an ad that its seller took off the market. */
  removal?: { eventId: number; reason?: DelistReason };
};

export const INSPECTION_FEE = 399;

export const badgeDays = { negotiable: 10, price_dropped: 7, urgent_sales: 5 };

export const unusedBadge: SellerBadge = { wasActive: false, isEligible: false };

export const activeBadge = (days: number, now: number): SellerBadge => ({
  lastDay: startOfDay(now) + days * DAY,
  wasActive: true,
  isEligible: true,
});

/** The change to an ad that changes one of its badges. */
export const changedBadge = ({ sellerBadges }: Ad, name: SellerBadgeName, change: Partial<SellerBadge>) => ({
  sellerBadges: { ...sellerBadges, [name]: { ...sellerBadges[name], ...change } },
});

/** 0 on its last day; missing when it is off or over. */
export function daysLeftOf({ lastDay }: SellerBadge) {
  const today = startOfDay(Date.now());
  return lastDay !== undefined && lastDay >= today ? (lastDay - today) / DAY : undefined;
}

export const hasBadge = (ad: Ad, name: SellerBadgeName) => daysLeftOf(ad.sellerBadges[name]) !== undefined;

export const justBegun: Creation = { unanswered: [], isSetUp: false, isPaid: false, isInspected: false };

const noProof: Proof = { photos: [], isVerified: false };

/** An ad of which the seller has said nothing but the price. */
export const blankAd = (price: number): Ad => ({
  highestPrice: price,
  sellerBadges: { negotiable: unusedBadge, price_dropped: unusedBadge, urgent_sales: unusedBadge },
  availability: { weekdays: [], weekend: [] },
  ownPhotos: [],
  proofs: { history: noProof, contract: noProof, warranty: noProof },
});
