/*
 * Shows the bottom sheet in which the seller answers an offer. The presenter's page type decides
 * what it holds: the list of answers, or the page of the one picked from it. Presses go back to
 * the presenter's handlers, which move to another page or send the answer, so the sheet keeps no
 * state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomSheetV2 } from '@/components/sheets/bottom-sheet-v2';
import type { AdOffersPresenter } from '../use-ad-offers-presenter';
import {
  BottomSheetAcceptOffer,
  BottomSheetInviteBuyer,
  BottomSheetTellBuyerMyLastPrice,
} from './answer-pages';
import { BottomSheetSendCounterOffer } from './counter-page';
import { headingOf, AdOffersBottomSheetType as Page } from './pages';
import { SellerOfferBottomListItem } from './seller-offer-bottom-list-item';

type Props = { presenter: AdOffersPresenter };

/** The five answers to an offer, and the page of the chosen one. */
export function ActionSheet({ presenter }: Props) {
  // The heading and the body read the same page type, so they change together. The price is read
  // with care because no offer may be selected yet.
  return (
    <BottomSheetV2
      visible={presenter.showBottomSheet}
      headerText={headingOf(presenter.selectedBottomSheetType, presenter.selectedOffer?.price)}
      onPressClose={presenter.onAdDismissPress}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <SheetPage presenter={presenter} />
      </ScrollView>
    </BottomSheetV2>
  );
}

function SheetPage({ presenter }: Props) {
  const { selectedOffer: offer, updating } = presenter;
  // The sheet is rendered while it is hidden too, before any offer has been chosen, and its body
  // is then empty.
  if (!offer) return null;

  switch (presenter.selectedBottomSheetType) {
    case Page.AcceptOffer:
      return (
        <BottomSheetAcceptOffer
          item={offer}
          updating={updating}
          onAcceptButtonPress={presenter.onBottomSheetAcceptOfferPress}
        />
      );
    // This page has two ways out: one handler sends the price straight away, the other asks for a
    // confirmation first.
    case Page.SendCounterOffer:
      return (
        <BottomSheetSendCounterOffer
          offer={offer}
          loading={updating}
          onShowConfirmation={presenter.onShowCounterOfferConfirmation}
          onSendCounterOffer={presenter.onSendCounterOffer}
        />
      );
    // Neither this page nor the invitation is given the offer, and their handlers get no argument
    // that names it.
    case Page.TellBuyerMyLastPrice:
      return (
        <BottomSheetTellBuyerMyLastPrice
          updating={updating}
          onSendLastPriceConfirmed={presenter.onSendLastPriceConfirmed}
        />
      );
    case Page.InviteBuyer:
      return (
        <BottomSheetInviteBuyer
          updating={updating}
          onInviteBuyerPress={presenter.onBottomSheetInviteBuyerPress}
        />
      );
    // Any type without a case of its own ends here, ShowMainList among them. Only the dismissal
    // row can turn busy, as the other answers show their progress on their own pages.
    default:
      return (
        <View style={styles.rows}>
          {presenter.BottomSheetList.map((row) => (
            <SellerOfferBottomListItem
              key={row.id}
              {...row}
              isBusy={updating && row.id === Page.DismissOffer}
              onPress={presenter.handleBottomSheetItemPress}
            />
          ))}
        </View>
      );
  }
}

/**
 * The negative margin takes 5 off the page's padding of 10, leaving 5 above the first row.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 10 },
  rows: { gap: 10, marginTop: -5 },
});
