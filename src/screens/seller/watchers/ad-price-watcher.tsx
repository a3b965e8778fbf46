/*
 * Shows which buyers wait for a lower price and lets the seller try a cut before making it. The
 * page object from usePriceWatchers holds both the price being tried, adPrice, and the one in
 * force, currentPrice. The watcher cards and the slider change the first through changeAdPrice,
 * and the marks on the cards, the line above the slider and the success fee follow it. The button
 * hands over to submit, and the confirmation, the badge dialogs and the closing message are driven
 * by the same object.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FullScreenMessageView } from '@/components/layout/full-screen-message-view';
import { GlobalStyles } from '@/components/layout/global-styles';
import { SellerSlider } from '@/components/slider/seller-slider';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { DropDownAlert } from '@/components/toasts/drop-down-alert';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { formatShortDay, readShortDate } from '@/helpers/dates';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { ScreenProps } from '@/navigation/route-params';
import { usePublishedAd } from '@/store/use-published-ad';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { SuccessFeeView } from '@/widgets/success-fee/success-fee-view';
import { NegotiableSheet } from '../badges/negotiable-sheet';
import { AutoBadgeModal } from '../badges/offer/auto-badge-modal';
import { EmptyTank } from '../parts/empty-tank';
import { FormColumn, PublishedAdScreen } from '../price-forms/published-ad-screen';
import { ArchivedSection } from './archived-section';
import {
  buyersText,
  checkForPriceLowerTextScenario,
  PRICE_STEP,
  sliderBoundsOf,
  targetOf,
  titleOf,
} from './rules';
import { SinglePriceWatcherComponent, WatcherStrip } from './single-price-watcher-component';
import { usePriceWatchers } from './use-price-watchers';

/**
 * Taken from the hook itself, so the parts below follow any change in what it returns.
 */
type Page = ReturnType<typeof usePriceWatchers>;

const { colors, typography } = AppTheme;

/** The buyers who wait for a lower price, and the cut that reaches them. */
export function AdPriceWatcher({ route }: ScreenProps<'price_watchers_component_screen'>) {
  const { ad } = usePublishedAd();
  // Read once when the screen mounts, so later changes of the params do not alter whether the fee
  // is shown. The default covers both missing params and a missing flag.
  const [isAutarko = false] = useState(route.params?.isAutarko);
  return (
    <PublishedAdScreen title={titleOf(ad)}>
      <PriceWatchers hasFee={!isAutarko} />
    </PublishedAdScreen>
  );
}

/**
 * Calls the hook once and hands its result down, so that the cards and the slider work on the same
 * price.
 */
function PriceWatchers({ hasFee }: { hasFee: boolean }) {
  const translate = useTranslate();
  const page = usePriceWatchers();
  const { watchers, badges } = page;
  // Archived offers do not count here. An ad that has nothing else shows the empty message with
  // the archive below it, and isAlone tells the message whether it has the column to itself.
  const isWatched = watchers.withPrice.length + watchers.withoutPrice.length > 0;

  // The dialogs and the toast stand outside the condition, so they stay mounted and their refs
  // stay usable whether or not anyone is waiting.
  return (
    <>
      <FormColumn>
        {isWatched ? (
          <>
            <Text style={styles.sentence}>{translate('price_watcher_1')}</Text>
            <ActiveWatchers page={page} />
            <SliderCard page={page} hasFee={hasFee} />
          </>
        ) : (
          <EmptyTank message="low_price_watcher_label" isAlone={watchers.archived.length === 0} />
        )}
        <ArchivedSection archived={watchers.archived} />
      </FormColumn>
      <FullScreenMessageView isVisible={page.isFullScreenMsgShown} message={page.cut.message} />
      <PriceChangeConfirmationModal {...page.confirmation} />
      <NegotiableSheet
        ref={badges.negotiableSheetRef}
        onKeep={badges.onKeepBadgePressed}
        onRemove={badges.onRemoveBadgePressed}
      />
      <DropDownAlert ref={badges.alertRef} />
      <AutoBadgeModal
        isPricingScreen
        ref={badges.badgeOfferRef}
        badgeType={BadgeType.priceDropped}
        selectedBadge={page.selectedBadge}
        adverPrice={page.adPrice}
        priceDropPercent={page.cut.priceDropPercent}
        showToast={(message, color) => badges.alertRef.current?.showAlert({ message, color })}
        goBack={badges.goBack}
      />
    </>
  );
}

/**
 * Buyers who wait for any drop share one card with their number, while each buyer with a target
 * has a card of their own. Pressing the card for '47,000' tries the price 47000.
 */
function ActiveWatchers({ page }: { page: Page }) {
  const { watchers, adPrice, currentPrice, isUpdating, changeAdPrice } = page;
  const anyDrop = watchers.withoutPrice.length;
  // The shared card is marked as soon as the tried price is under the current one, the others once
  // it is at or below their target. With 46,000 tried, a target of 47,000 is marked and one of
  // 44,000 is not. A target that is not a number is not marked, and neither it nor 0 can be
  // pressed.
  return (
    <WatcherStrip>
      {anyDrop > 0 && (
        <SinglePriceWatcherComponent caption={buyersText(anyDrop)} isReached={adPrice < currentPrice} />
      )}
      {watchers.withPrice.map((watcher) => (
        <SinglePriceWatcherComponent
          key={watcher.id}
          target={watcher.offeredPrice ?? ''}
          caption={formatShortDay(readShortDate(watcher.createdAt), 'D')}
          isReached={targetOf(watcher) >= adPrice}
          disabled={isUpdating}
          onPress={targetOf(watcher) ? () => changeAdPrice(targetOf(watcher)) : undefined}
        />
      ))}
    </WatcherStrip>
  );
}

/**
 * Works on the same adPrice as the cards: pressing a target moves the slider, and dragging the
 * slider changes which cards are marked.
 */
function SliderCard({ page, hasFee }: { page: Page; hasFee: boolean }) {
  const label = useTranslation('advertising_price');
  // The slider needs its length in points. It takes 83% of the window, about 324 of 390, and
  // follows when the window changes size.
  const { width } = useWindowDimensions();
  const { ad, adPrice, currentPrice } = page;

  // The bounds come from currentPrice and not from adPrice, so the scale stands still during a
  // drag. Its upper end is rounded up and can lie above the current price, as 45,500 does for
  // 45,250, and the button stays disabled there because only a lower price may be submitted. The
  // slider reports its value as digits, which are made a number before changeAdPrice gets them.
  return (
    <View style={[GlobalStyles.outlinedCard, styles.card]}>
      <Text aria-live="polite" style={styles.prompt}>
        {checkForPriceLowerTextScenario(adPrice, currentPrice, page.watchers)}
      </Text>
      <SellerSlider
        isCenterLabel
        isToolTipVisible
        disabled={page.isUpdating}
        label={label}
        sliderType="lastprice"
        {...sliderBoundsOf(currentPrice)}
        stepsValue={PRICE_STEP}
        range={[adPrice]}
        sliderLength={width * 0.83}
        marginTop={26}
        marginBotttom={12}
        topPriceTextStyle={styles.price}
        sliderContainerStyle={styles.track}
        onPriceValueChange={(digits) => page.changeAdPrice(Number(digits))}
      />
      <QZButton
        isDynamic
        title="update_price_label"
        disabled={adPrice >= currentPrice}
        loading={page.isUpdating}
        onPress={page.submit}
        btnContainerStyles={styles.button}
      />
      {hasFee && <SuccessFeeView {...ad} price={adPrice} />}
    </View>
  );
}

/**
 * The slider has a fixed length, so the track centres it in the width that the card has left.
 */
const styles = StyleSheet.create({
  sentence: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21 },
  card: { paddingHorizontal: 12, paddingVertical: 20 },
  prompt: { marginBottom: 8, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  price: { fontSize: typography.xlg24 },
  track: { alignItems: 'center' },
  button: { flex: 0 },
});
