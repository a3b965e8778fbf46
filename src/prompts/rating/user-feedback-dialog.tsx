/*
 * Offers the choices that follow a low rating, each passed straight to the caller; leaving out
 * onNeverAgain removes the third button, so the caller decides whether that choice exists.
 */
import { RatingButton, RatingCard } from './rating-card';

type Props = { onFeedback: () => void; onNotNow: () => void; onNeverAgain?: () => void };

export function UserFeedbackDialog({ onFeedback, onNotNow, onNeverAgain }: Props) {
  return (
    <RatingCard title="feedback_dialog_text_1" subtitle="feedback_dialog_text_2">
      <RatingButton title="give_feedback_label" onPress={onFeedback} />
      <RatingButton type="outline" title="intro_button_label_1" onPress={onNotNow} />
      {onNeverAgain && <RatingButton type="clear" title="dont_show_again" onPress={onNeverAgain} />}
    </RatingCard>
  );
}
