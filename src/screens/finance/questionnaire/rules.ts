/*
 * Holds the decisions of the questionnaire as pure functions. `judge` takes the question just
 * answered with all answers so far, that one included, and returns the next question, a notice or
 * the largest instalment. `listAnswers` turns the same answers into the nested form that is stored
 * and sent.
 */
import type { EligibilityAnswer } from '@/network/operations/buyer-actions';
import { type Answers, NO, type QuestionId, questions, stepOf, YES } from './questions';

/** The texts are keys. Only a light warning lets the buyer go on. */
export type Notice = { variant: 'warning' | 'lightWarning' | 'error'; message: string; messageDes?: string };

export type Verdict =
  | { kind: 'next'; question: QuestionId }
  | { kind: 'warned' | 'ineligible'; notice: Notice }
  | { kind: 'eligible'; maxEMI: number };

const SELF_EMPLOYED: Verdict = {
  kind: 'warned',
  notice: { variant: 'warning', message: 'finance_self_employee_warning' },
};
const NEW_IN_THE_JOB: Verdict = {
  kind: 'warned',
  notice: { variant: 'lightWarning', message: 'finance_three_month_requirement' },
};
const INELIGIBLE: Verdict = {
  kind: 'ineligible',
  notice: { variant: 'error', message: 'finance_eligibility_16' },
};
const IN_TOO_MUCH_DEBT: Verdict = {
  kind: 'ineligible',
  notice: { variant: 'error', message: 'finance_eligibility_18', messageDes: 'finance_eligibility_19' },
};

const onTo = (question: QuestionId): Verdict => ({ kind: 'next', question });

/** Loans and a twentieth of the cards' limit may together take half the salary. */
function roomForInstalment({ 4: salary = 0, 61: loans = 0, 71: cardLimit = 0 }: Answers) {
  // Salary 10,000, loans 2,000 and a card limit of 20,000 give 5,000 - 2,000 - 1,000 = 2,000.
  // Amounts not asked for count as 0, and the result can be negative.
  return salary / 2 - loans - cardLimit / 20;
}

/** What follows from the answer to this question. */
export function judge(id: QuestionId, answers: Answers, minimumSalary = 5000): Verdict {
  // A missing answer counts as 0, the same as "No".
  const answer = answers[id] ?? 0;
  const maxEMI = roomForInstalment(answers);
  switch (id) {
    case '1':
      return answer === YES ? SELF_EMPLOYED : onTo('2');
    case '2':
      return answer === YES ? onTo('3') : INELIGIBLE;
    case '3':
      return answer === YES ? onTo('4') : NEW_IN_THE_JOB;
    case '4':
      return answer >= minimumSalary ? onTo('5') : INELIGIBLE;
    case '5':
      return answer === YES ? INELIGIBLE : onTo('6');
    case '6':
      return onTo(answer === YES ? '61' : '7');
    case '61':
      // Exactly 0 is refused too: with a salary of 10,000, loans of 4,900 leave 100 and go on,
      // 5,000 end the run.
      return maxEMI > 0 ? onTo('7') : IN_TOO_MUCH_DEBT;
    case '7':
      // Needs no check of its own: loans were checked at '61', and without loans half the salary
      // is left.
      return answer === YES ? onTo('71') : { kind: 'eligible', maxEMI };
    case '71':
      return maxEMI > 0 ? { kind: 'eligible', maxEMI } : IN_TOO_MUCH_DEBT;
  }
}

/** The answers up to this question, as they are stored and sent. */
export function listAnswers(last: QuestionId, answers: Answers): EligibilityAnswer[] {
  // '61' belongs to step 6, so it gives six entries; amounts that follow a "Yes" get none of their
  // own.
  return Array.from({ length: stepOf(last) }, (_, index) => {
    const id = String(index + 1) as QuestionId;
    const { scale, dependantQuestion } = questions[id];
    const answer = answers[id] ?? NO;
    const amount = dependantQuestion && answers[dependantQuestion];
    // `SubQ` is there even after a "No", but then without `A`, as in `{ id: 71 }`.
    return {
      id: Number(id),
      A: scale ? answer : answer === NO ? 'No' : 'Yes',
      ...(dependantQuestion && { SubQ: { id: Number(dependantQuestion), ...(!!amount && { A: amount }) } }),
    };
  });
}
