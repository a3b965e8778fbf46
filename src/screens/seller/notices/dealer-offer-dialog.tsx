/*
 * Shows the instant offer on the published ad and sends the seller's acceptance of it. The ad and
 * token come from the store, the frame and buttons from notice-dialog, and the sending state from
 * useAnswer.
 */
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { StaticTexts } from '@/constants/static-texts';
import { translateWithAmounts } from '@/helpers/amounts';
import { ApiService } from '@/network/api-service';
import { usePublishedAd } from '@/store/use-published-ad';
import { NoticeDialog, type NoticeDialogProps, noticeStyles, SendOrCancel } from './notice-dialog';
import { dialogEndings, useAnswer } from './use-answer';

/** The dealers' instant offer, to be accepted. */
export function DealerOfferDialog({ visible, onClose, onAnswered }: NoticeDialogProps) {
  const translate = useTranslate();
  const { ad, authToken } = usePublishedAd();
  // The defaults cover fields missing from the record, not null ones. The one amount is both shown
  // in the text and sent, so the seller accepts the figure on the screen.
  const { carId = 0, dealerOffer: amount = 0 } = ad;
  const { isSending, send } = useAnswer('instant offer', dialogEndings(visible, onClose));

  // The request is wrapped in a function so that send decides when to start it; onAnswered goes
  // along as the follow-up.
  const onAcceptDealerOfferPressed = () =>
    send(() => ApiService.sharedInstance.acceptDealerOffer(authToken, carId, amount), onAnswered);

  return (
    <NoticeDialog visible={visible} title={translate('instant_offer')} onClose={onClose}>
      <Text style={noticeStyles.text}>
        {translate(StaticTexts.NOTIFICATIONS_DEALER_OFFER_UPPER_TEXT)}
        {translateWithAmounts('car_removed_on_ammount', { amount })}
      </Text>
      <SendOrCancel
        title="proceed"
        isSending={isSending}
        onPress={onAcceptDealerOfferPressed}
        onCancel={onClose}
      />
    </NoticeDialog>
  );
}
