/*
 * Builds the answers a seller can give to a buyer's offer, and the heading for each page of the
 * sheet. The same numeric ids name a row and the page that opens when the row is pressed. The rows
 * are made anew on each call, so their texts and the last-price icon are looked up at that moment
 * and not when the module loads.
 */
import type { ImageSource } from '@/components/pictures/custom-image';
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { formatPrice } from '@/helpers/amounts';
import { lastPriceIcon } from '../status-icons';

/** The sheet's pages, and the rows of its first. A dismissal has a row and no page. */
export const AdOffersBottomSheetType = {
  SendCounterOffer: 0,
  InviteBuyer: 1,
  TellBuyerMyLastPrice: 2,
  AcceptOffer: 3,
  SellerOfferBottomListItem: 4,
  ShowMainList: 5,
  DismissOffer: 6,
} as const;
export type AdOffersBottomSheetType = (typeof AdOffersBottomSheetType)[keyof typeof AdOffersBottomSheetType];

export type AnswerRow = {
  id: AdOffersBottomSheetType;
  title: string;
  subTitle: string;
  imageUrl: ImageSource;
};

const Page = AdOffersBottomSheetType;

const row = (
  id: AnswerRow['id'],
  title: TranslationKey,
  subTitle: TranslationKey,
  imageUrl: ImageSource,
): AnswerRow => ({
  id,
  title: translate(title),
  subTitle: translate(subTitle),
  imageUrl,
});

export const answerRows = () => [
  row(Page.AcceptOffer, 'accept_offer', 'accept_offer_desc', AppIcons.TICK_ICON),
  row(Page.SendCounterOffer, 'send_counter_offer', 'send_counter_offer_desc', AppIcons.SEND_COUNTER_OFFER),
  row(Page.TellBuyerMyLastPrice, 'tell_buyer_last_price', 'tell_buyer_last_desc', lastPriceIcon()),
  row(Page.InviteBuyer, 'invite_buyer_visit_title', 'invite_buyer_visit_desc', AppIcons.SEND_BUYER_INVITE),
  row(Page.DismissOffer, 'dismiss_offer', 'dismiss_des', AppIcons.IC_ACHRIVE),
];

/**
 * Accepting is put as a question, with the Arabic question mark when the layout runs right to
 * left. Other pages borrow the title of the row with the same id. ShowMainList and
 * SellerOfferBottomListItem have no row, so they fall through to the offered price.
 */
export function headingOf(page: AdOffersBottomSheetType, offeredPrice: number | undefined) {
  if (page === Page.AcceptOffer) return translate('accept_offer') + (isRTL() ? '؟' : '?');
  return answerRows().find(({ id }) => id === page)?.title ?? formatPrice(offeredPrice);
}
