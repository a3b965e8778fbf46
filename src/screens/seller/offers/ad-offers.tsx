/*
 * Draws the screen of received offers: a sectioned list of cards, with the answer sheet, the price
 * confirmation, the success dialog and the badge dialog beside it. One presenter hook holds the
 * state for all of them. A press on a card opens the sheet through it, and the sheet's answers go
 * back the same way, so the pieces here keep no state of their own.
 */
import { SectionList, StyleSheet } from 'react-native';
import { LoadFailure } from '@/components/layout/load-failure';
import { useInsets } from '@/components/layout/use-insets';
import { Spinner } from '@/components/progress/spinners';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { BadgeType } from '@/helpers/market/seller-badges';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { AutoBadgeModal } from '../badges/offer/auto-badge-modal';
import { PublishedAdScreen } from '../price-forms/published-ad-screen';
import { sectionHeaders } from './section-headers';
import { SellerOfferItem } from './seller-offer-item';
import { ActionSheet } from './sheet/action-sheet';
import { AdOffersBottomSheetType } from './sheet/pages';
import { SuccessModal } from './success-modal';
import { type AdOffersPresenter, useAdOffersPresenter } from './use-ad-offers-presenter';

const { styleConstants } = AppTheme;

/** The buyers' offers on the car that the portal has loaded. */
export function AdOffersV2() {
  const translate = useTranslate();
  // The presenter is called one level down, in OffersAndAnswers, so it starts only once the
  // surrounding screen renders its children.
  return (
    <PublishedAdScreen title={translate('offers_received')}>
      <OffersAndAnswers />
    </PublishedAdScreen>
  );
}

/**
 * The presenter is made once here and handed down, so the list, the sheet and the dialogs agree on
 * the selected offer. The spinner stands beside the list, whereas a failure takes the list's place
 * and offers a retry. The sheet and the dialogs stay mounted in either case.
 */
function OffersAndAnswers() {
  const presenter = useAdOffersPresenter();
  // Only a dismissal is sent from the sheet's first page.
  const isDismissal = presenter.selectedBottomSheetType === AdOffersBottomSheetType.ShowMainList;

  // One confirmation dialog serves two kinds of price: isLastPriceConfirmed sets exactly one of
  // isCounterOffer and isLastPrice. The success dialog's animation is held back for as long as the
  // update is under way.
  return (
    <>
      {presenter.initialLoading && <Spinner />}
      {presenter.hasFailed ? (
        <LoadFailure onRetry={presenter.reloadOffers} />
      ) : (
        <Offers presenter={presenter} />
      )}
      <ActionSheet presenter={presenter} />
      <PriceChangeConfirmationModal
        isCounterOffer={!presenter.isLastPriceConfirmed}
        isLastPrice={presenter.isLastPriceConfirmed}
        visible={presenter.showPriceConfirmationModal}
        updatedPrice={presenter.confirmPrice}
        source={AppConstants.BADGES_EVENTS.counter_offer}
        loading={presenter.updating}
        onUpdatePress={presenter.onPriceConfirmed}
        onCancelPress={presenter.onCancelPriceConfirmation}
      />
      <SuccessModal
        isVisible={presenter.showSuccessModal}
        playAnimation={!presenter.updating}
        text={isDismissal ? 'your_offer_dismissed' : 'offer_success_title'}
        subText="offer_success_subtitle"
      />
      <AutoBadgeModal isPricingScreen ref={presenter.negotiableModalRef} badgeType={BadgeType.negotiable} />
    </>
  );
}

/**
 * A section's type picks its header and decides whether its cards can be answered, which holds for
 * all but otherOffers. While an answer is under way, the selected offer's card is busy and the
 * rest are disabled. The match is by object identity, so selectedOffer has to be the same object
 * as the one in the list.
 */
function Offers({ presenter }: { presenter: AdOffersPresenter }) {
  const { bottom } = useInsets();
  return (
    <SectionList
      sections={presenter.sectionListData}
      stickySectionHeadersEnabled={false}
      keyExtractor={({ offerId }) => String(offerId)}
      renderSectionHeader={({ section }) => sectionHeaders[section.type](presenter)}
      renderItem={({ item, section }) => (
        <SellerOfferItem
          item={item}
          isActive={section.type !== 'otherOffers'}
          isBusy={presenter.isAnswering && item === presenter.selectedOffer}
          disabled={presenter.isAnswering && item !== presenter.selectedOffer}
          onActionPress={presenter.openBottomSheet}
        />
      )}
      // Hidden, not removed: the cards keep their histories open through a reload.
      style={presenter.initialLoading && styles.hidden}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 12 }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: styleConstants.universal_margin, paddingTop: 20 },
  hidden: { display: 'none' },
});
