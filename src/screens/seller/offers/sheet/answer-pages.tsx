/*
 * Holds the three pages that need no more than one press: accepting the offer's price, telling the
 * buyer the last price and inviting the buyer. Each logs its action and then calls the handler it
 * was given, so the press is recorded whatever becomes of the request. While updating is set, the
 * button shows that the answer is on its way.
 */
import { StyleSheet } from 'react-native';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { translateWithAmounts } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import type { SellerOffer } from '@/network/operations/seller-portal-data';
import { usePublishedAd } from '@/store/use-published-ad';
import { logOfferAction } from '../log-offer-action';
import { lastPriceOf } from '../rules';
import { AnswerButton, FeeFootnote, FeeLine, PageMessage } from './page-parts';

type AcceptProps = { item: SellerOffer; updating: boolean; onAcceptButtonPress(price: number): void };

/**
 * The amount shown, the amount handed on and the amount behind the fee line are all the offer's
 * own price.
 */
export function BottomSheetAcceptOffer({ item, updating, onAcceptButtonPress }: AcceptProps) {
  function accept() {
    logOfferAction('accept');
    onAcceptButtonPress(item.price);
  }

  return (
    <>
      <CurrencyText
        amountToShow={formatNumber(item.price)}
        style={[styles.price, faces.bold]}
        containerStyle={styles.price}
      />
      <AnswerButton title="accept_update_price" loading={updating} onPress={accept} />
      <FeeLine price={item.price} />
    </>
  );
}

type LastPriceProps = { updating: boolean; onSendLastPriceConfirmed(): void };

export function BottomSheetTellBuyerMyLastPrice({ updating, onSendLastPriceConfirmed }: LastPriceProps) {
  // This comes from the ad, not from the offer. It is 0 when the seller has set no last price, and
  // the button is then disabled, so no message goes out without an amount.
  const amount = lastPriceOf(usePublishedAd().ad);

  function send() {
    logOfferAction('lastPrice');
    onSendLastPriceConfirmed();
  }

  return (
    <>
      <PageMessage>{translateWithAmounts('last_price_message', { amount })}</PageMessage>
      <AnswerButton title="send_message_label" loading={updating} disabled={!amount} onPress={send} />
      <FeeFootnote />
    </>
  );
}

type InviteProps = { updating: boolean; onInviteBuyerPress(): void };

export function BottomSheetInviteBuyer({ updating, onInviteBuyerPress }: InviteProps) {
  function invite() {
    logOfferAction('invited');
    onInviteBuyerPress();
  }

  // The hook is called inside the markup, so an early return must not be put above it: React needs
  // the same hooks on each render.
  return (
    <>
      <PageMessage>{useTranslation('notify_appointment')}</PageMessage>
      <AnswerButton title="confirm_label" loading={updating} onPress={invite} />
      <FeeFootnote />
    </>
  );
}

const styles = StyleSheet.create({ price: { fontSize: AppTheme.typography.xlg24, textAlign: 'center' } });
