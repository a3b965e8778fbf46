/*
 * Shows the pricing card of the review page, where a seller can lower the advertising price and
 * change the last price. Both forms work on the same draft and pass through the same large-cut
 * guard, so a single confirmation modal serves them. The advertising price being edited feeds the
 * fee lines, while the slider for the last price takes its bounds from the saved one and so moves
 * only when that changes.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { SellerSlider } from '@/components/slider/seller-slider';
import { Text } from '@/components/texts/text';
import { useLateTexts } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice, translateWithAmounts } from '@/helpers/amounts';
import { englishCurrency } from '@/helpers/units';
import type { Numeric } from '@/network/wire';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { PriceError } from '@/widgets/price-input/price-input';
import { sliderTitle } from '@/widgets/price-slider/price-slider';
import { PRICE_STEP } from '@/widgets/price-slider/rules';
import { SuccessFeeView } from '@/widgets/success-fee/success-fee-view';
import { FeeLine, PriceEditor } from '../../price/price-editor';
import { feeLinesOf, pricingOf } from '../../price/rules';
import type { Draft } from '../../use-draft';
import { cardContentWidth, ReviewCard } from '../review-card';
import { isAboveRecommended, lastPriceBounds } from './rules';
import { useAdvertisingPriceForm, useLastPriceForm } from './use-pricing-review';

const { colors, typography } = AppTheme;

export function PricingReview({ draft }: { draft: Draft }) {
  // Goes by the price in the draft and not by the one being typed: with a band of 35,000 to
  // 45,000, a draft at 50,000 gets the icon. It sits in the card's header, so the warning shows
  // even while the card is shut.
  const isDear = isAboveRecommended(draft.ad.reviewAndPublishSection?.pricing);
  return (
    <ReviewCard title="Pricing" icon={isDear ? AppIcons.IC_TRIANGULAR_WARNING_OUTLINE : undefined}>
      <PriceForms draft={draft} />
    </ReviewCard>
  );
}

/**
 * The card mounts its children only while it is open, so the hooks here start when it is opened. A
 * last price that was chosen but not saved is gone once the card is shut.
 */
function PriceForms({ draft }: { draft: Draft }) {
  const { ad } = draft;
  const { trimYearMismatch } = ad.reviewAndPublishSection?.pricing ?? {};
  // One instance for both forms. The modal at the end of the markup takes its props from it, so a
  // form given a different guard would have no modal to ask in.
  const largeCut = useLargeCutConfirmation();
  const advertising = useAdvertisingPriceForm(draft, largeCut.guard);
  const last = useLastPriceForm(draft, largeCut.guard);
  // Worked out from the price in the field, so the fee lines follow an edit before it is saved.
  // The lowest price the form accepts is worked out separately, from the saved price.
  const pricing = pricingOf(ad, advertising.edited.price);
  // `net` stands under the advertising price. `applies` stands under the last price, but only if
  // the fee percentage is a number other than zero; otherwise the success fee view takes its
  // place.
  const feeLines = feeLinesOf(pricing);

  // The two buttons hold back differently. The upper one is disabled until the price has been
  // lowered, while the lower one only looks idle: it can still be pressed, and its `update` then
  // does nothing. The slider is locked during a save because a finished save drops the chosen
  // price, which would also lose a choice made in the meantime.
  return (
    <>
      {!!trimYearMismatch && (
        <View style={styles.note}>
          <Icon avoidTransform source={AppIcons.IC_INFO_TEXT} size={16} />
          <Text style={styles.noteText}>{trimYearMismatch}</Text>
        </View>
      )}
      <View>
        <PriceEditor
          edited={advertising.edited}
          title="Advertising Price"
          width={cardContentWidth()}
          endLabels={[formatPrice('1k', 'en'), formatPrice('+200k', 'en')]}
          placeholder="Enter advertising price"
          fieldIcon={
            <View style={styles.currency}>
              <Icon avoidTransform source={AppIcons.IC_PRICING_GREY} size={20} />
              <Text style={styles.currencyText}>{englishCurrency()}</Text>
            </View>
          }
          isRefusedRise={advertising.isRefusedRise}
          isSaving={advertising.isSaving}
        />
        <QZButton
          title="Update Advertising Price"
          disabled={!advertising.canUpdate}
          loading={advertising.isSaving}
          onPress={advertising.update}
          btnContainerStyles={{ flex: 0 }}
        />
        <FeeLine line={feeLines?.net} />
      </View>
      <VerticalDivider />
      <View>
        <SellerSlider
          {...lastPriceBounds(advertising.savedPrice)}
          showAsterisk
          sliderType="lastprice"
          filterText="Your last price"
          filterTextStyle={sliderTitle()}
          stepsValue={PRICE_STEP}
          range={[Number(last.price)]}
          disabled={last.isSaving}
          sliderLength={cardContentWidth()}
          marginTop={4}
          marginBotttom={0}
          onPriceValueChange={last.slide}
        />
        <PriceError>{last.error}</PriceError>
        <QZButton
          title="Update Last Price"
          loading={last.isSaving}
          onPress={last.update}
          containerStyle={styles.lastButton}
          buttonStyles={!last.isChanged && styles.idle}
          titleStyles={!last.isChanged && styles.idleTitle}
        />
        {Number(pricing.feePercentage) ? (
          <FeeLine line={feeLines?.applies} />
        ) : (
          <SuccessFeeView forLastPrice {...pricing} />
        )}
      </View>
      <LastPriceDisclaimer lastPrice={last.price} />
      <PriceChangeConfirmationModal {...largeCut.modal} />
    </>
  );
}

/**
 * Takes the price the slider stands at, saved or not, so the sentence changes with each choice.
 * Fractions are cut off and not rounded: 1500.9 goes in as 1500.
 */
function LastPriceDisclaimer({ lastPrice }: { lastPrice: Numeric }) {
  useLateTexts();
  return (
    <View style={[styles.note, styles.disclaimer]}>
      <Icon avoidTransform source={AppIcons.IC_CAR_DETAIL_INFO_CIRCLE} size={18} tintColor={colors.accent} />
      <Text style={styles.noteText}>
        {translateWithAmounts('last_price_disclaimer', { amount: Math.trunc(Number(lastPrice)) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noteText: { flex: 1, lineHeight: 18 },
  disclaimer: { padding: 12, borderRadius: 8, backgroundColor: colors.accent_100 },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  currencyText: { color: colors.gray_700, fontSize: typography.md },
  lastButton: { marginTop: 12 },
  idle: { backgroundColor: colors.gray_300 },
  idleTitle: { color: colors.gray_600 },
});
