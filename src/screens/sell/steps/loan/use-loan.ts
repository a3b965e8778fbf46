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
  const [answers, setAnswers] = useUnsent(step.entryName('loan'), answersOf(step.details));
  const [isLoanAmountError, setAmountError] = useState(false);

  function send() {
    const { hasLoan = false, loanAmount, settledBy } = answers;
    return ApiService.sharedInstance.updateLoanAndInsurance(
      step.authToken,
      step.carId,
      hasLoan,
      hasLoan ? loanAmount : '',
      hasLoan ? settledBy : '',
    );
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
    setAmount: (text: string) => setAnswers({ ...answers, loanAmount: typedAmount(text) ?? text }),
    toggleLoanSettlement: (settledBy: LoanSettlement) => setAnswers({ ...answers, settledBy }),
    handleSubmit() {
      if (isAmountValid(answers)) void step.save([send]);
      else setAmountError(true);
    },
  };
}
