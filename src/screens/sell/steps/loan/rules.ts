/*
 * Turns the loan fields stored with the ad into the form's answers and judges whether those can be
 * submitted.
 */
import { StringHelper } from '@/helpers/string-helper';
import type { AdOtherDetails, LoanSettlement } from '@/network/operations/seller-portal-data';

export type LoanAnswers = {
  /** Missing until the question is answered. */
  hasLoan?: boolean;
  settledBy: LoanSettlement | '';
  loanAmount: string;
};

/**
 * A null or missing isFinanced leaves the question open, while 0, '0' and '' all become a No,
 * since Number('') is 0.
 */
export const answersOf = ({ isFinanced, loanSettlement, outstandingLoan }: AdOtherDetails): LoanAnswers => ({
  hasLoan: isFinanced == null ? undefined : Number(isFinanced) === 1,
  settledBy: loanSettlement ?? '',
  loanAmount: String(outstandingLoan ?? ''),
});

/** Another answer empties the amount and the settlement. */
export const toggleInsuranceSection = (answers: LoanAnswers, hasLoan: boolean): LoanAnswers =>
  answers.hasLoan === hasLoan ? answers : { hasLoan, settledBy: '', loanAmount: '' };

export const isAnswered = ({ hasLoan, settledBy, loanAmount }: LoanAnswers) =>
  hasLoan !== undefined || settledBy !== '' || loanAmount !== '';

/**
 * Only a Yes calls for a settlement; a No or an open question lacks nothing.
 */
export const lacksSettlement = ({ hasLoan, settledBy }: LoanAnswers) => !!hasLoan && settledBy === '';

/**
 * An empty amount passes even after a Yes, so unlike the settlement it is optional.
 */
export const isAmountValid = ({ hasLoan, loanAmount }: LoanAnswers) =>
  !hasLoan || loanAmount === '' || StringHelper.validateNumber(loanAmount);
