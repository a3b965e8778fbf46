import { isKSA } from '@/constants/edition';
import { lookup } from '@/constants/lookup';

export type QuestionId = '1' | '2' | '3' | '4' | '5' | '6' | '61' | '7' | '71';

/** 1 for yes and 0 for no, or an amount. */
export type Answers = Partial<Record<QuestionId, number>>;

export type AmountScale = { initial: number; step: number; min: number; max: number };

type Question = {
  questionText: string;
  /** Only a question that asks for an amount has this. */
  scale?: (salary: number) => AmountScale;
  /** The amount that a "Yes" is followed by. */
  dependantQuestion?: QuestionId;
  /** The one that waits under it. */
  next?: QuestionId;
};

/** Where a text speaks of the country, KSA has its own. */
const KSA_TEXTS = lookup({
  eligibility_question_2: 'eligibility_question_2_ksa',
  eligibility_question_5: 'eligibility_question_5_ksa',
  finance_eligibility_10: 'finance_eligibility_10_ksa',
});

export const textOfEdition = (key: string) => (isKSA() && KSA_TEXTS[key]) || key;

export const STEPS = 7;
export const FIRST_SALARY = 3000;
export const [NO, YES] = [0, 1];

export const questions: Record<QuestionId, Question> = {
  1: { questionText: 'eligibility_question_1', next: '2' },
  2: { questionText: 'eligibility_question_2', next: '3' },
  3: { questionText: 'eligibility_question_3', next: '4' },
  4: {
    questionText: 'eligibility_question_4',
    scale: () => ({ initial: FIRST_SALARY, step: 500, min: 1000, max: 100_000 }),
    next: '5',
  },
  5: { questionText: 'eligibility_question_5', next: '6' },
  6: { questionText: 'eligibility_question_6', dependantQuestion: '61', next: '7' },
  61: {
    questionText: 'eligibility_question_8',
    scale: (salary) => ({ initial: salary / 5, step: 100, min: 100, max: salary }),
    next: '7',
  },
  7: { questionText: 'eligibility_question_7', dependantQuestion: '71' },
  71: {
    questionText: 'eligibility_question_9',
    scale: () => ({ initial: 5000, step: 500, min: 5000, max: 200_000 }),
  },
};

/** An amount belongs to the step of the question that opened it. */
export const stepOf = (id: QuestionId) => Number(id[0]);

export const scaleOf = (id: QuestionId, answers: Answers) =>
  questions[id].scale?.(answers[4] ?? FIRST_SALARY);
