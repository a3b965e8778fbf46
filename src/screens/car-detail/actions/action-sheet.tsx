/*
 * Shows the bottom sheet with the actions a buyer can take on a car, followed by a footer with
 * contact rows, an ad or both. Facts drawn from the car's record, the buyer's offers and the state
 * of the ad decide the options, the footer and the sheet's height. Tapping an option runs its
 * action and closes the sheet through the ref that the page passes in.
 */
import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { NavCard, type NavCardProps } from '@/components/cards/nav-card';
import { useInsets } from '@/components/layout/use-insets';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { BuyerAction } from '@/constants/static-texts';
import { formatPrice } from '@/helpers/amounts';
import { getIconsDetailScreenBottom } from '@/helpers/market/buyer-records';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { ads } from '@/platform/services/ads';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { PageAd } from '../layout/page-ad';
import type { PageProps } from '../use-car-detail';
import {
  getHeightOfBottomSheetWithChatButtonVisibility,
  getImInterestedOptions,
  getSheetFacts,
  getSheetFooter,
  type SheetFacts,
} from './rules';

type ActionSheetProps = PageProps & {
  ref: RefObject<BottomSheetHandle | null>;
  record: CarDetailResponse;
  /** After a call the rows show the number, for a buyer who wants to dial it elsewhere. */
  isCallPressed: boolean;
};

const { colors, styleConstants, typography } = AppTheme;

/** The rows share out the sheet's spare height, up to this much each. */
const MOST_AIR = 18;

/** Everything a buyer can do with the car. */
export function ActionSheet({ ref, page, actions, record, isCallPressed }: ActionSheetProps) {
  // Without the ad service this starts as failed, so no ad is tried. A later loading error sets it
  // too, and the facts are then worked out afresh without the ad.
  const [isLeadSheetAdFailed, setAdFailed] = useState(!ads);
  // The space below the top inset caps the sheet's height. On a small window the rows scroll
  // inside it.
  const room = useWindowDimensions().height - useInsets().top;
  const offers = FavoritesManager.sharedInstance.getOffers();
  // Options, footer and height all come from this one object, which keeps the height in step with
  // the rows that are drawn.
  const facts = getSheetFacts(page.algoliaData, record, offers, isLeadSheetAdFailed);
  const footer = getSheetFooter(facts);

  // Used by the options alone. The call and WhatsApp rows run their actions directly and leave the
  // sheet open, so the number can appear in the call row after a tap.
  function choose(slug: BuyerAction['slug']) {
    actions.onClickBottomSheetItems(slug);
    ref.current?.closeBottomSheet();
  }

  // A function because the two footers take the number from different fields: `phone` for the
  // seller, `callNumber` for the dealer. If there is no number, the row keeps its label even after
  // a call. `isDynamic` is turned off for the number because it is finished text, not a
  // translation key.
  const callRow = (number: string | undefined) => (
    <Row
      icon={AppIcons.IC_CALL_BLUE}
      {...(isCallPressed && number ? { heading: number, isDynamic: false } : { heading: 'call_label' })}
      onPress={actions.onCallMePressed}
    />
  );
  // A plain element, since both footers show it unchanged.
  const whatsAppRow = (
    <Row
      icon={AppIcons.IC_WHATSAPP}
      enableTintColor={false}
      heading="dealer_whatsapp"
      onPress={actions.onWhatsappPressed}
    />
  );

  return (
    <BottomSheet
      ref={ref}
      canGrow
      enableHeader
      headerText="bj_what_would_you_like_to_do"
      height={Math.min(getHeightOfBottomSheetWithChatButtonVisibility(facts), room)}
      openDuration={300}
    >
      <ScrollView bounces={false} style={styles.body} contentContainerStyle={styles.content}>
        {getImInterestedOptions(facts).map((option) => (
          <Option key={option.id} option={option} facts={facts} onPress={() => choose(option.slug)} />
        ))}
        {footer === 'seller-contact' && (
          <>
            {callRow(record.car?.phone)}
            {whatsAppRow}
            <Text isDynamic style={styles.note}>
              autarko_bottom_sheet_text
            </Text>
          </>
        )}
        {footer === 'dealer-contact' && (
          <>
            <Text isDynamic style={styles.note}>
              bj_mention_qz_when_you_talk
            </Text>
            {facts.isCallable && callRow(record.car?.callNumber)}
            {facts.isOnWhatsApp && whatsAppRow}
          </>
        )}
        {(footer === 'ad' || footer === 'dealer-contact') && !isLeadSheetAdFailed && (
          <PageAd
            unit={AppConstants.USED_CARS_DETAIL_LEAD_BOTTOM_SHEET}
            record={record}
            onError={() => setAdFailed(true)}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

function Option({ option, facts, onPress }: { option: BuyerAction; facts: SheetFacts; onPress: () => void }) {
  const translate = useTranslate();
  const { id, slug, heading } = option;
  // Compared with undefined, so that any recorded amount counts as an offer.
  const hasOffered = slug === 'MakeAnOffer' && facts.lastOffer !== undefined;

  // The extras depend on the slug, and a false condition spreads nothing. The offer line is passed
  // as `bottomText`, which also makes the row taller.
  return (
    <Row
      icon={getIconsDetailScreenBottom(id)}
      heading={heading}
      onPress={onPress}
      {...(slug === 'test_drive' && { subText: 'whyrovendix_badge_div1' })}
      {...(slug === 'ReserveCar' && { subText: formatPrice(facts.reserveAmount), reserveCar: true })}
      {...(hasOffered && { bottomText: `${translate('last_offered_text')} ${formatPrice(facts.lastOffer)}` })}
    />
  );
}

/**
 * The caller's props are spread last, so they can override the defaults, as the call row does with
 * `isDynamic`.
 */
function Row(props: NavCardProps) {
  // A bottom line needs the taller card. With the spare space, a cell can grow to 52 + 18 = 70, or
  // to 80 + 18 = 98 with that line.
  const height = props.bottomText ? 80 : 52;
  // Only the cell around the card grows; the card keeps its height and sits in the middle of the
  // cell.
  return (
    <View style={[styles.cell, { maxHeight: height + MOST_AIR }]}>
      <NavCard source="DetailScreen" isDynamic containerStyle={[styles.row, { height }]} {...props} />
    </View>
  );
}

/**
 * `flexGrow` on both the content and the cells is what shares out the spare height: the content
 * fills the sheet, and the cells then divide what is left up to their maximum. The border belongs
 * to the cell, so the line stays at its lower edge however far it grows.
 */
const styles = StyleSheet.create({
  // The header ends in a margin, which would make the first row look taller than the others.
  body: { alignSelf: 'stretch', marginTop: -10 },
  content: { flexGrow: 1, paddingBottom: 24, paddingHorizontal: styleConstants.universal_padding },
  row: { justifyContent: 'center', paddingVertical: 0 },
  cell: {
    flexGrow: 1,
    justifyContent: 'center',
    borderBottomWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  note: { marginTop: 16, marginBottom: 4, color: colors.gray_700, fontSize: typography.sm },
});
