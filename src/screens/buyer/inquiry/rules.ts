/*
 * Holds the decisions of the inquiry page as pure functions, apart from its drawing and its
 * requests. A reply is first filtered down to usable questions; asking one then moves it from the
 * open list to the asked one, and the key that comes with an answer is turned into an action, a
 * label and perhaps an icon and a number.
 */
import { AppIcons } from '@/constants/app-icons';
import type { ImageAsset } from '@/constants/image-asset';
import type { BuyerQuestion } from '@/network/operations/buyer-actions';

export type AnswerAction = 'call' | 'offer' | 'insurance' | 'back' | 'eligibility' | 'inspection' | 'sell';

export type AnswerButton = { action: AnswerAction; label: string; icon?: ImageAsset; number?: string };

export type ButtonContext = {
  isDealerListing: boolean;
  /**
   * A 0 stands for no number and leaves the button without one.
   */
  callNumber: string | 0;
  helpline: string | undefined;
  takesOffers: boolean;
};

/** The button under an answer. A key that the app does not know gets none. */
export function getAnswerButton(cta: string | undefined, context: ButtonContext): AnswerButton | undefined {
  // Both call buttons share this choice. A dealer's listing asks for a callback and carries no
  // number, even when one is known; other listings get the number, with 0 and an empty text turned
  // into undefined.
  const call = (dealerIcon: ImageAsset, number: string | 0 | undefined): AnswerButton =>
    context.isDealerListing
      ? { action: 'call', label: 'request_callback', icon: dealerIcon }
      : { action: 'call', label: 'call_label', icon: AppIcons.PD_CALL_ICON, number: number || undefined };

  switch (cta) {
    case 'call_phone_number':
      return call(AppIcons.AAQ_CALL_INCOMMING_ICON, context.callNumber);
    case 'call_last_price':
      // Where offers are not taken, the offer button gives way to the call button, with callNumber
      // and not the helpline.
      if (!context.takesOffers) return getAnswerButton('call_phone_number', context);
      return { action: 'offer', label: 'cta_2', icon: AppIcons.AAQ_MAKE_OFFER_ICON };
    case 'call_for_chasis_number':
      return call(AppIcons.IC_REQUEST_CALLBACK_WHITE, context.helpline);
    case 'buy_insurance':
      return {
        action: 'insurance',
        label: 'buyer_enquiry_answer_cta_13',
        icon: AppIcons.AAQ_SHIELD_TICK_ICON,
      };
    case 'show_other_costs':
      return { action: 'back', label: 'learn_more_cta' };
    case 'check_eligibilty':
      return { action: 'eligibility', label: 'finance_eligibility_heading_1', icon: AppIcons.AAQ_BACK_ICON };
    case 'show_inspection':
      return {
        action: 'inspection',
        label: 'buyer_enquiry_answer_cta_9',
        icon: AppIcons.AAQ_CLIPBOARD_TEXT_ICON,
      };
    case 'Sell_Tradein_question':
      return { action: 'sell', label: 'sell_car' };
    default:
      return undefined;
  }
}

/** The questions of a reply that can be shown. */
export function readQuestions(questions: unknown): BuyerQuestion[] {
  // A missing list counts as an empty one, which the loader reports as having no questions.
  if (!Array.isArray(questions)) return [];
  // The optional chaining lets a null entry fail the first test instead of throwing, and the
  // second test runs only once the first has passed. The translated texts are not checked.
  return questions.filter((entry) => typeof entry?.question === 'string' && typeof entry.answer === 'string');
}

/** A question leaves the list with all that read the same in Arabic. */
export function moveToAsked(
  { asked, questions }: Record<'asked' | 'questions', BuyerQuestion[]>,
  question: BuyerQuestion,
) {
  // Both lists are new arrays, so the stored record is not changed in place. If a and b share
  // their t_question and b is asked, b alone joins the asked list while a and b both leave the
  // other.
  return {
    asked: [...asked, question],
    questions: questions.filter(({ t_question }) => t_question !== question.t_question),
  };
}
