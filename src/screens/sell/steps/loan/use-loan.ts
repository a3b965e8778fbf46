/*
 * Holds the answers of the loan step and saves them with the ad. They start from the ad's saved
 * details and go through useUnsent under the step's own entry name. handleSubmit checks the amount
 * first and then either saves through useStep or raises the error flag.
 */
import { useState } from 'react';
import { typedAmount } from '@/helpers/numbers';
import { ApiService } from '@/network/api-service';
import type { LoanSettlement } from '@/network/operations/seller-portal-data';
import { useUnsent } from '@/store/unsent';
import { afterLoan } from '../rules';
import { useStep } from '../use-step';
import { answersOf, isAmountValid, isAnswered, lacksSettlement, toggleInsuranceSection } from './rules';

export function useLoan() {
  const step = useStep({
    next: afterLoan,
    editedMessage: 'Loan & insurance details updated succesfully!',
    failureMessage: 'generic_error_message1',
  });
  const saved = answersOf(step.details);
  // No amount may come back as "0".
  const meaning = { ...saved, loanAmount: Number(saved.loanAmount) };
  const [answers, setAnswers] = useUnsent(step.entryName('loan'), saved, meaning);
  const [isLoanAmountError, setAmountError] = useState(false);

  function save() {
    const { authToken, carId } = step;
    // Without a Yes the amount and the settlement go out empty, whatever the answers still hold,
    // so a No stored with '9000' is sent with ''.
    const { hasLoan = false } = answers;
    const loanAmount = hasLoan ? answers.loanAmount : '';
    const settledBy = hasLoan ? answers.settledBy : '';
    const send = () =>
      ApiService.sharedInstance.updateLoanAndInsurance(authToken, carId, hasLoan, loanAmount, settledBy);
    // The same values in the shape of the ad's details, with 1 or 0 for isFinanced, which is what
    // answersOf reads back.
    step.save([send], {
      isFinanced: Number(hasLoan),
      outstandingLoan: loanAmount,
      loanSettlement: settledBy,
    });
  }

  return {
    step,
    answers,
    isLoanAmountError,
    canSubmit: isAnswered(answers) && !lacksSettlement(answers),
    clearError: () => setAmountError(false),
    answer(hasLoan: boolean) {
      setAnswers(toggleInsuranceSection(answers, hasLoan));
      setAmountError(false);
    },
    // Text that typedAmount gives no result for is kept as typed, so the seller still sees it and
    // handleSubmit can report it.
    setAmount: (text: string) => setAnswers({ ...answers, loanAmount: typedAmount(text) ?? text }),
    toggleLoanSettlement: (settledBy: LoanSettlement) => setAnswers({ ...answers, settledBy }),
    handleSubmit() {
      if (isAmountValid(answers)) save();
      else setAmountError(true);
    },
  };
}
