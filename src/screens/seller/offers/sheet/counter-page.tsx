/*
 * Lets the seller pick a counter price on a slider and send it. The range and the starting price
 * are worked out anew from the offer and the ad on each render. The page stores only the price the
 * seller has moved to, with the amounts it was chosen against. A large cut goes to a confirmation
 * first, and any other price is sent at once.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SellerSlider } from '@/components/slider/seller-slider';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { clamp } from '@/helpers/numbers';
import type { SellerOffer } from '@/network/operations/seller-portal-data';
import { usePublishedAd } from '@/store/use-published-ad';
import { isLargeCut, logLargeCutPrompt } from '@/widgets/price-change-confirmation/large-cut';
import { COUNTER_STEP, counterScaleOf, lowersLastPrice } from '../rules';
import { AnswerButton, FeeLine, PageMessage } from './page-parts';

type Props = {
  offer: SellerOffer;
  loading: boolean;
  onShowConfirmation(price: number): void;
  onSendCounterOffer(price: number): void;
};

export function BottomSheetSendCounterOffer({
  offer,
  loading,
  onShowConfirmation,
  onSendCounterOffer,
}: Props) {
  const translate = useTranslate();
  const { ad } = usePublishedAd();
  const { width } = useWindowDimensions();
  const [moved, setMoved] = useState<{ against: string; price: number }>();
  const scale = counterScaleOf(offer, ad);

  // This return has to stay below the hooks, since the scale can come and go between renders.
  if (!scale) {
    return (
      <>
        <PageMessage>{translate('no_room_for_counter')}</PageMessage>
        <AnswerButton disabled title="counter_label" />
      </>
    );
  }

  // The seller's choice stands until either side has named another amount.
  const against = [offer.price, offer.counterPrice ?? 0].map(Number).join();
  // Against an offer of 50,000 without a counter the key is '50000,0'. If the seller picks 58,000
  // and the ad's price then falls to 58,000, the choice holds but is clamped to 57,500. If the
  // buyer moves to 52,000, the key no longer matches and the suggestion takes over.
  const price = moved?.against === against ? clamp(moved.price, scale.min, scale.max) : scale.suggestion;

  // The early return keeps the prompt from being logged when none is shown. A missing ad price
  // counts as 0 in the check.
  function send() {
    if (!isLargeCut(price, ad.price ?? 0)) return onSendCounterOffer(price);
    onShowConfirmation(price);
    logLargeCutPrompt(AppConstants.BADGES_EVENTS.counter_offer);
  }

  // The slider reports its price as text, hence the parsing. The button's title follows the price:
  // with a last price of 53,000, a counter of 52,500 also announces the lower last price, while
  // 53,000 does not.
  return (
    <>
      <SellerSlider
        isCenterLabel
        disabled={loading}
        label={translate('counter_offer_label')}
        sliderType="lastprice"
        min={scale.min}
        max={scale.max}
        stepsValue={COUNTER_STEP}
        range={[price]}
        sliderLength={width * 0.73}
        marginTop={8}
        marginBotttom={0}
        topPriceTextStyle={styles.price}
        sliderContainerStyle={styles.track}
        onPriceValueChange={(digits) => setMoved({ against, price: Number.parseInt(digits, 10) })}
      />
      <AnswerButton
        title={lowersLastPrice(ad, price) ? 'counter_update_last_price' : 'counter_label'}
        loading={loading}
        onPress={send}
      />
      <FeeLine price={price} />
    </>
  );
}

const styles = StyleSheet.create({
  price: { fontSize: AppTheme.typography.xlg24 },
  track: { alignItems: 'center' },
});
