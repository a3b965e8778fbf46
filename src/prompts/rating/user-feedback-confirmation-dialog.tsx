/*
 * Thanks the user with a shared rating card whose single button hands control back through
 * onClose.
 */
import { RatingButton, RatingCard } from './rating-card';

export function UserFeedbackConfirmationDialog({ onClose }: { onClose: () => void }) {
  return (
    <RatingCard
      title="user_feedback_confirmation_dialog_title"
      subtitle="user_feedback_confirmation_dialog_subtitle"
    >
      <RatingButton type="outline" title="close_label" onPress={onClose} />
    </RatingCard>
  );
}
