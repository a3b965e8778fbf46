/*
 * Plays through the finance questionnaire and opens the loan calculator and finance services. The
 * answers are chained into longer and longer routes, so each stop can leave at a chosen question
 * or go on to a result. A change to an early answer therefore affects every route built on it. The
 * questionnaire stops get their edition when they are merged into the exported list.
 */
import { questionnaireGave } from '../../support/buyer.ts';
import {
  holdTimer,
  lower,
  open,
  openDemoCar,
  type Step,
  type Stop,
  scrollTo,
  see,
  tap,
  type Words,
} from '../stop.ts';

const question = (number: number) => `eligibility_question_${number}`;
/**
 * The yes and no labels are the same for every question, so the wait for the question's own text
 * keeps a tap from landing on the previous one.
 */
const answer = (number: number, option: 'yes' | 'no'): Step[] => [
  see(question(number)),
  tap(`label_${option}`),
];
/**
 * lower counts downwards, so the sign is flipped: raise(4, 14) calls it with -14.
 */
const raise = (number: number, steps: number): Step[] => [
  see(question(number)),
  lower(question(number), -steps),
];
const ok = tap('ok_button');

const start = (from: string) => open('EligibilityCriteria', { from });
/**
 * No, yes, yes to the first three questions leads to question 4, the salary.
 */
const toSalary = [...answer(1, 'no'), ...answer(2, 'yes'), ...answer(3, 'yes')];
// A salary of 10,000.
const toLoans = [...toSalary, ...raise(4, 14), ok, ...answer(5, 'no')];
/**
 * toLoans stops short of question 6. Answering no there and at question 7 gives an outcome, while
 * yes leads to question 8 instead.
 */
const toOutcome = [...toLoans, ...answer(6, 'no'), ...answer(7, 'no')];

/**
 * Placed before the answers, so the timer is already held when the last one brings up the loader.
 */
const keepLoader = holdTimer(5500);

const MONTHLY_ROW = { en: /^Monthly: /, ar: /\(.+\)$/ };

/** At the screen's foot, the bar that slides in could take the tap. */
const tapRow = (row: Words) => [scrollTo(row), tap(row)];

// The questionnaire is about the UAE's banks, and only that edition leads to it.
const questionnaireStops: Stop[] = [
  { name: 'questionnaire', steps: [start('Detail')], shows: question(1) },
  {
    name: 'questionnaire-self-employed',
    steps: [start('Detail'), ...answer(1, 'yes')],
    shows: 'finance_self_employee_warning',
  },
  {
    name: 'questionnaire-new-in-the-job',
    steps: [start('Detail'), ...answer(1, 'no'), ...answer(2, 'yes'), ...answer(3, 'no')],
    shows: 'finance_three_month_requirement',
  },
  { name: 'questionnaire-salary', steps: [start('Detail'), ...toSalary], shows: question(4) },
  {
    name: 'questionnaire-loans',
    steps: [start('Detail'), ...toLoans, ...answer(6, 'yes')],
    shows: question(8),
  },
  {
    name: 'questionnaire-too-much-debt',
    steps: [start('Detail'), ...toLoans, ...answer(6, 'yes'), ...raise(8, 30), ok],
    shows: 'finance_eligibility_19',
  },
  {
    name: 'questionnaire-loader',
    steps: [start('Detail'), keepLoader, ...toOutcome],
    shows: 'finance_eligibility_5',
  },
  {
    name: 'questionnaire-result-for-search',
    steps: [start('Listing'), ...toOutcome],
    shows: 'finance_eligibility_11',
  },
  {
    name: 'questionnaire-documents',
    steps: [start('LOAN_CALCULATOR_SCREEN'), ...toOutcome, tap('finance_eligibility_9')],
    shows: /^• /,
  },
];

/**
 * The edition is written after the spread and so wins over the stop's own. The older car is dated
 * seven years back from today, which keeps its age constant: in 2030 it would be from 2023.
 */
export const financeStops: Stop[] = [
  ...questionnaireStops.map((stop): Stop => ({ ...stop, edition: 'uae' })),
  {
    name: 'loan-calculator',
    steps: [openDemoCar('inspected'), ...tapRow(MONTHLY_ROW)],
    shows: 'filter_label_17',
  },
  {
    name: 'loan-calculator-older-car',
    stored: questionnaireGave(2000),
    steps: [
      open('LoanAndEMICalculatorScreen', {
        data: {
          displayMake: 'Kia',
          displayModel: 'Rio',
          salePrice: 31_000,
          year: new Date().getFullYear() - 7,
        },
      }),
    ],
    shows: 'max_loan_period_Years',
  },
  {
    name: 'loan-calculator-too-old',
    steps: [
      open('LoanAndEMICalculatorScreen', {
        data: {
          displayMake: 'Kia',
          displayModel: 'Rio',
          salePrice: 9000,
          year: 2010,
          isSingleBtnShown: true,
        },
      }),
    ],
    shows: 'no_finance_available',
  },
  {
    name: 'finance-services',
    steps: [openDemoCar('inspected'), ...tapRow('need_finance')],
    shows: 'finance_details_text_1',
  },
];
