/*
 * Draws whichever step of the rating flow is current and hands the opening methods to the parent
 * through a ref. All decisions sit in useRating: a press here calls one of its handlers, the
 * handler changes the step, and the next render swaps the card inside the same modal. With no step
 * nothing is rendered, but the ref stays usable.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { RatingButton, RatingCard } from './rating-card';
import { useRating } from './use-rating';
import { UserFeedbackConfirmationDialog } from './user-feedback-confirmation-dialog';
import { UserFeedbackDialog } from './user-feedback-dialog';

/**
 * Derived from the hook, so an opener added there appears on the ref without a second list to
 * maintain.
 */
export type RateAppDialogHandle = ReturnType<typeof useRating>['openers'];

const STARS = [1, 2, 3, 4, 5];

/** The three dialogs take turns in one modal: iOS cannot open a second while the first is closing. */
export function RateAppDialog({ ref }: { ref: Ref<RateAppDialogHandle> }) {
  const rating = useRating();
  // This must stand above the early return. Hooks have to run in the same order on each render,
  // and the parent needs the handle precisely while nothing is shown, since that is how the dialog
  // gets opened.
  useImperativeHandle(ref, () => rating.openers);
  if (!rating.step) return null;

  // The modal is mounted as shown and goes away by unmounting, so modalShown never turns false.
  // onNeverAgain is undefined after an opening by hand, which makes the feedback card drop that
  // button.
  return (
    <GeneralConfirmationModel modalShown hideText hideButtons>
      {rating.step === 'stars' && (
        <RatingCard title="rate_dialog_text_1" subtitle="rate_dialog_text_2">
          <Stars onRate={rating.handleRating} />
          <RatingButton type="outline" title="no_thanks_label" onPress={rating.decline} />
        </RatingCard>
      )}
      {rating.step === 'feedback' && (
        <UserFeedbackDialog
          onFeedback={rating.giveFeedback}
          onNotNow={rating.skipFeedback}
          onNeverAgain={rating.autoTriggered ? rating.neverAskAgain : undefined}
        />
      )}
      {rating.step === 'thanks' && <UserFeedbackConfirmationDialog onClose={rating.close} />}
    </GeneralConfirmationModel>
  );
}

/** The first star is at the left in both languages. */
function Stars({ onRate }: { onRate: (stars: number) => void }) {
  // In a right-to-left layout a plain row starts at the right edge, so reversing it puts star 1
  // back at the left. The number passed to onRate comes from the array and not from the position
  // on screen.
  return (
    <View style={[styles.stars, { flexDirection: isRTL() ? 'row-reverse' : 'row' }]}>
      {STARS.map((stars) => (
        <Pressable
          key={stars}
          role="button"
          aria-label={`${stars} / 5`}
          hitSlop={9}
          onPress={() => onRate(stars)}
        >
          <Icon source={AppIcons.EMPTY_STAR_ICON} size={30} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ stars: { justifyContent: 'center', gap: 18, marginBottom: 16 } });
