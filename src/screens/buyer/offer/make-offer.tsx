/*
 * Draws the page on which a buyer makes an offer for a car or changes an earlier one. A newer
 * record of the car, if there is one, replaces the data from the route, and the result feeds the
 * hook that keeps the price, the payment choice and the outcome. Success and failure each take
 * over the whole page. Otherwise the card, the slider, the footer and the sheet all read the same
 * hook result, so they agree on the price; only the open state of the explanation is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { ActionScreen, fullWidth, MARGIN } from '@/components/layout/action-screen';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { BlueTooltip } from '@/components/toasts/blue-tooltip';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppAnimations } from '@/constants/app-animations';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { userFeedbackDataParse } from '@/helpers/market/buyer-records';
import type { ScreenProps } from '@/navigation/route-params';
import { createCarInfoObject } from '@/search/car/car-info-object';
import { ContactInfoCard } from '@/widgets/contact-info-card/contact-info-card';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { UserFeedbackItem } from '@/widgets/user-feedback/user-feedback-item';
import { DottedSliderLine } from '../parts/dotted-slider-line';
import { OutcomeView, SuccessView } from '../parts/outcome-view';
import { useNewerRecord } from '../parts/use-newer-record';
import { DepositInfo } from './deposit-info';
import { ImproveOfferSheet } from './improve-offer-sheet';
import { OfferFooter } from './offer-footer';
import { PaymentTypeSelector } from './payment-type-selector';
import { sliderLabel } from './rules';
import { useMakeOffer } from './use-make-offer';

const { colors } = AppTheme;

export function MakeOffer({ route }: ScreenProps<'make_an_offer'>) {
  // Looked up with the id from the route, because the merged data below depends on the result.
  const record = useNewerRecord(route.params.data.carId);
  // Only the car's data is replaced; the callbacks and the monthly price of the route are kept.
  // With a record this makes new objects on every render, so neither params nor data is fit to be
  // an effect dependency.
  const params = record ? { ...route.params, data: createCarInfoObject(record) } : route.params;
  const { data, algoliaData } = params;
  const translate = useTranslate();
  // Called before the early returns, as hooks must be. It also means that the chosen price and
  // payment outlive the success and error views, which replace only what is drawn.
  const offer = useMakeOffer(params);
  // The offer known from the store, or else the one that the opening page passed along. The page's
  // layout follows this one, while the card with the buyer's own offer needs offer.standing, which
  // comes from the store alone.
  const { earlier } = offer;
  // Toggled by the pill in the header, and closed by a tap on the tooltip as well.
  const [showHowItWorks, setShowHowItWorks] = useState(false);

  // Tested before the error, so a message left from an earlier try cannot hide a success.
  if (offer.showSuccess) return <SuccessView message="offer_sent_message" trigger="offer" />;
  // Clearing the message is all it takes to return to the form, with the price where the buyer
  // left it.
  if (offer.errorMessage) {
    return (
      <OutcomeView animation={AppAnimations.ERROR_SCREEN_JSON} message={offer.errorMessage}>
        <QZButton
          isDynamic
          type="outline"
          title="make_another_offer"
          onPress={offer.makeAnotherOffer}
          containerStyle={styles.again}
        />
      </OutcomeView>
    );
  }

  // An accepted offer leaves no price to choose, so the next steps take the slider's place. The
  // slider reports its value as digits in a text, hence the conversion before it is stored.
  // Contact details, payment type and the dealer note show only to a buyer without an earlier
  // offer; the note also needs a dealer id above 0, and a missing id becomes NaN, which fails that
  // test. The sheet and the update prompt stand beside the scrolling page, not inside it.
  return (
    <>
      <ActionScreen
        title="make_offer"
        headerRight={
          <HowItWorksPill isOpen={showHowItWorks} onPress={() => setShowHowItWorks(!showHowItWorks)} />
        }
        footer={<OfferFooter offer={offer} params={params} />}
      >
        {showHowItWorks && (
          <BlueTooltip
            description={translate('seller_notify_tooltip_text')}
            icon={isRTL() ? AppImages.FINANCE_TOOLTIP_IMAGE : AppImages.IC_TOOLTIP_BG_RIGHT}
            onPress={() => setShowHowItWorks(false)}
            style={styles.tooltip}
          />
        )}
        <SmallAdCard item={getTopBannerDetails(data)} />
        {offer.standing && (
          <View style={fullWidth}>
            <UserFeedbackItem
              data={userFeedbackDataParse({ price_offer: offer.standing })}
              itemStyle={styles.ownOffer}
            />
          </View>
        )}
        {earlier?.status === 'accepted' ? (
          <DepositInfo car={data} agreedPrice={earlier.price} />
        ) : (
          <DottedSliderLine
            label="make_offer"
            min={offer.minPrice}
            max={offer.maxPrice}
            range={[offer.price]}
            sliderCustomText={sliderLabel(offer, earlier)}
            handleValueChange={(digits) => offer.setPrice(Number(digits))}
          />
        )}
        {!earlier && (
          <>
            <ContactInfoCard />
            <PaymentTypeSelector
              cashOnly={data.cashOnly}
              salePrice={data.price}
              year={data.year}
              monthlyPrice={params.monthlyPrice}
              paymentMode={offer.paymentMode}
              disabled={offer.loading}
              onChange={offer.setPaymentMode}
            />
            {Number(algoliaData?.certified_dealer_id) > 0 && (
              <Text isDynamic style={styles.dealerNote}>
                dealer_gets_contact
              </Text>
            )}
          </>
        )}
      </ActionScreen>
      <ImproveOfferSheet
        ref={offer.improveSheet}
        car={data}
        price={offer.price}
        onImprove={() => offer.improveSheet.current?.closeBottomSheet()}
        onOfferAnyway={offer.offerAnyway}
        onClose={offer.onImproveSheetClosed}
      />
      {offer.updatePrompt}
    </>
  );
}

/**
 * The open state belongs to the page; the pill only shows and reports it. Assistive technology
 * learns it from aria-expanded, and the hitSlop of 8 on each side makes the pill, 30 high, 46 high
 * to the touch.
 */
function HowItWorksPill({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  return (
    <PressArea aria-expanded={isOpen} hitSlop={8} onPress={onPress} style={styles.pill}>
      <Text isDynamic style={[styles.pillText, faces.medium]}>
        how_works
      </Text>
      <Icon source={AppIcons.IC_HELP} size={16} tintColor={colors.white} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  again: { alignSelf: 'stretch' },
  tooltip: { marginTop: -14 },
  ownOffer: { marginTop: 0 },
  dealerNote: { color: colors.gray_700, lineHeight: 18 },
  pill: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginEnd: MARGIN,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: colors.white_100,
  },
  pillText: { color: colors.white },
});
