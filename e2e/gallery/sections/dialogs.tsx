/*
 * Opens the confirmation dialogs, the full-screen spinner and the full-screen message from
 * buttons. One state value names the overlay to show, and every overlay compares itself with it.
 * The dialogs close when they are answered, while the spinner and the message close on a timer.
 */
import { useState } from 'react';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { FullScreenMessageView } from '@/components/layout/full-screen-message-view';
import { Icon } from '@/components/pictures/icon';
import { FullScreenSpinner } from '@/components/progress/spinners';
import { AppIcons } from '@/constants/app-icons';
import { Opener, Specimen, say } from '../specimen';

/**
 * How long the spinner or the message stays up. Neither is given a handler here that could close
 * it, so the timer does.
 */
const WAIT_MS = 3000;

export function Dialogs() {
  // A single value rather than four flags, so two overlays can't be asked for at once. Undefined
  // means none is shown.
  const [shown, setShown] = useState<'question' | 'notice' | 'spinner' | 'message'>();
  const [answer, setAnswer] = useState('');

  // Records the answer and closes the dialog in one go; React batches the two updates. The answer
  // outlives the dialog and stays in the report until another one replaces it.
  function answerWith(text: string) {
    setAnswer(text);
    setShown(undefined);
  }

  // `typeof shown` ties the parameter to the state's own union, so a new overlay name has to be
  // added in just one place.
  function showForAWhile(dialog: typeof shown) {
    setShown(dialog);
    setTimeout(() => setShown(undefined), WAIT_MS);
  }

  // The overlays are siblings of the specimens, not children, so they add nothing to the rows of
  // openers. The notice hides its second button and so needs no secondary handler; its bell is
  // passed as a child of the dialog.
  return (
    <>
      <Specimen name="GeneralConfirmationModel" report={answer} inRow>
        <Opener title="Question" onPress={() => setShown('question')} />
        <Opener title="Notice" onPress={() => setShown('notice')} />
      </Specimen>
      <GeneralConfirmationModel
        modalShown={shown === 'question'}
        title={say('Remove this alert?', 'هل تريد حذف هذا التنبيه؟')}
        description={say(
          'We will stop telling you about new cars that match this search.',
          'لن نخبرك بعد الآن بالسيارات الجديدة التي تطابق هذا البحث.',
        )}
        primaryButtonText={say('Remove', 'حذف')}
        secondaryButtonText={say('Keep it', 'الاحتفاظ به')}
        onPrimaryBtnPress={() => answerWith('removed')}
        onSecondaryBtnPress={() => answerWith('kept')}
      />
      <GeneralConfirmationModel
        hideSecondaryButton
        modalShown={shown === 'notice'}
        title={say('Alert created', 'تم إنشاء التنبيه')}
        description={say('You will be the first to know.', 'ستكون أول من يعلم.')}
        primaryButtonText={say('Good', 'حسناً')}
        onPrimaryBtnPress={() => answerWith('read')}
      >
        <Icon source={AppIcons.NOTIFICATION_BELL_ACTIVE_ICON} size={48} style={{ marginBottom: 16 }} />
      </GeneralConfirmationModel>

      <Specimen name="FullScreenSpinner, FullScreenMessageView" inRow>
        <Opener title="Spinner" onPress={() => showForAWhile('spinner')} />
        <Opener title="Message" onPress={() => showForAWhile('message')} />
      </Specimen>
      <FullScreenSpinner isVisible={shown === 'spinner'} />
      <FullScreenMessageView
        isVisible={shown === 'message'}
        message={say('We have told 12 buyers about your new price', 'أبلغنا 12 مشترياً بسعرك الجديد')}
      />
    </>
  );
}
