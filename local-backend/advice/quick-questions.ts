/*
 * Builds the ready-made questions that go with a car, already answered. A fixed table holds the
 * wording, a function that makes the answer, and for some entries a condition on the car.
 * `quickQuestionsOf` drops the entries whose condition fails and flattens the rest into the paired
 * fields of the reply, in the order of the table.
 */
import type { BuyerQuestion } from '../../src/network/operations/buyer-actions.ts';
import type { Car } from '../market/car.ts';
import { isFinanced } from '../market/pricing.ts';
import { type Wording, wording } from '../wording.ts';
import { answers } from './answers.ts';

type QuickQuestion = {
  key: string;
  question: Wording;
  /**
   * Called only for a car that has passed `appliesTo`, so an answer may count on that condition.
   */
  answer: (car: Car) => Wording;
  /** The button under the answer, in the app's spelling. */
  cta?: string;
  /**
   * Without it the question goes with every car.
   */
  appliesTo?: (car: Car) => boolean;
};

/**
 * A car outside `uae` whose tier is not `inspected` loses `condition` and `finance`, and so gets
 * seven of the nine questions.
 */
const quickQuestions: QuickQuestion[] = [
  {
    key: 'available',
    question: wording('Is the car still available?', 'هل السيارة ما زالت متوفرة؟'),
    answer: answers.availability,
    cta: 'call_phone_number',
  },
  {
    key: 'last-price',
    question: wording('What is the last price?', 'ما آخر سعر؟'),
    answer: answers.bargaining,
    cta: 'call_last_price',
  },
  {
    key: 'condition',
    question: wording('What condition is it in?', 'ما حالة السيارة؟'),
    answer: answers.inspection,
    cta: 'show_inspection',
    appliesTo: (car) => car.tier === 'inspected',
  },
  {
    key: 'accidents',
    question: wording('Has it had any accidents?', 'هل تعرّضت لأي حادث؟'),
    answer: answers.accident,
  },
  {
    key: 'finance',
    question: wording('Can I pay in instalments?', 'هل يمكنني الدفع بالتقسيط؟'),
    answer: answers.finance,
    cta: 'check_eligibilty',
    // The questionnaire behind the button is about banks in the UAE.
    appliesTo: (car) => car.region === 'uae' && isFinanced(car),
  },
  {
    key: 'other-costs',
    question: wording('Are there any other costs?', 'هل هناك تكاليف أخرى؟'),
    answer: () =>
      wording(
        "Besides the price you pay for registration and insurance. The car's page has the details of the ad.",
        'إلى جانب السعر تدفع رسوم نقل الملكية والتأمين. وتجد تفاصيل الإعلان في صفحة السيارة.',
      ),
    cta: 'show_other_costs',
  },
  {
    key: 'insurance',
    question: wording('Can you help with insurance?', 'هل تساعدونني في التأمين؟'),
    answer: () =>
      wording(
        'Yes. You can compare quotes online in a few minutes.',
        'نعم، يمكنك مقارنة العروض أونلاين خلال دقائق.',
      ),
    cta: 'buy_insurance',
  },
  {
    key: 'chassis-number',
    question: wording('Can I have the chassis number?', 'هل يمكنني الحصول على رقم الهيكل؟'),
    answer: () => wording('We give it out by phone only.', 'نزوّدك به عبر الهاتف فقط.'),
    cta: 'call_for_chasis_number',
  },
  {
    key: 'trade-in',
    question: wording('Can I trade in my car?', 'هل يمكنني استبدال سيارتي بها؟'),
    answer: () =>
      wording(
        'There are no trade-ins, but we can help you sell yours.',
        'الاستبدال غير متاح، لكن يمكننا مساعدتك في بيع سيارتك.',
      ),
    cta: 'Sell_Tradein_question',
  },
];

/** Each comes in both languages. */
export function quickQuestionsOf(car: Car): BuyerQuestion[] {
  // `filter` and `map` build new values, so the shared table stays unchanged from one car to the
  // next.
  return quickQuestions
    .filter(({ appliesTo }) => appliesTo?.(car) ?? true)
    .map(({ key, question, answer, cta = '' }) => {
      // One call gives both languages: the plain names carry the English, the `t_` names the
      // Arabic. A question without a button, such as `accidents`, gets an empty `cta` rather than
      // none.
      const { en, ar } = answer(car);
      return {
        question_key: key,
        question: question.en,
        t_question: question.ar,
        answer: en,
        t_answer: ar,
        cta,
      };
    });
}
