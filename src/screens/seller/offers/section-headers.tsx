/*
 * Builds what stands over each section of the offers list, or nothing where a section needs no
 * header. The functions take the whole presenter instead of their own rows, because a header can
 * depend on more than its section: the empty message also looks at the other offers. The list
 * finds the right function by section type in the table they are gathered in.
 */
import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { faces } from '@/components/texts/faces';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { EmptyTank } from '../parts/empty-tank';
import { FoldRow } from '../parts/fold-row';
import { wasRejected } from './rules';
import type { AdOffersPresenter } from './use-ad-offers-presenter';

const { colors, typography } = AppTheme;

/**
 * Without active offers the heading gives way to the empty message, which is told whether the
 * other offers are missing too.
 */
function getActiveAdHeader({ activeOffers, otherOffers }: AdOffersPresenter) {
  if (activeOffers.length === 0) {
    return <EmptyTank message="no_offer_message" isAlone={otherOffers.length === 0} />;
  }
  return (
    <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
      action_required
    </Text>
  );
}

/** It stands over the offers that were turned down, and over no others. */
function getRejectedOffersHeader({ activeOffers, onLastPriceTextPress }: AdOffersPresenter) {
  if (!activeOffers.some(wasRejected)) return null;
  // Rejected offers are counted among activeOffers. If one of two is rejected, the text gets a gap
  // above it; if both are, it gets none.
  const isBelowOthers = !activeOffers.every(wasRejected);
  // The sentence is pieced together around the link, so its spaces and its comma, which differs in
  // right-to-left text, have to be set here.
  return (
    <Text style={[styles.description, styles.rejected, isBelowOthers && styles.apart]}>
      {`${translate('activeOffer_description1')} `}
      <InlineLink onPress={onLastPriceTextPress} style={[styles.description, styles.link, faces.bold]}>
        {translate('last_price')}
      </InlineLink>
      {`${isRTL() ? '،' : ','} ${translate('activeOffer_description2')}`}
    </Text>
  );
}

/**
 * The count stays readable while the section is folded; the description comes only with the open
 * fold. Whether it is open is kept in the presenter, so the press just reports back.
 */
function getOtherOffersHeader({ otherOffers, showOtherOffers, onToggleOtherOffers }: AdOffersPresenter) {
  if (otherOffers.length === 0) return null;
  return (
    <View>
      <VerticalDivider containerStyle={styles.divider} />
      <FoldRow
        title={`${translate('other_offers')}  (${otherOffers.length})`}
        isOpen={showOtherOffers}
        onPress={onToggleOtherOffers}
      />
      {showOtherOffers && (
        <Text isDynamic style={[styles.description, styles.underFold]}>
          ad_other_offers_description
        </Text>
      )}
    </View>
  );
}

/**
 * The keys must match the section types. The list calls these as plain functions and does not
 * mount them as components, so hooks have no place in them.
 */
export const sectionHeaders = {
  activeOffers: getActiveAdHeader,
  rejectedOffers: getRejectedOffersHeader,
  otherOffers: getOtherOffersHeader,
};

const styles = StyleSheet.create({
  heading: { marginBottom: 12, fontSize: typography.lg },
  rejected: { marginBottom: 16 },
  apart: { marginTop: 12 },
  description: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21 },
  link: { color: colors.primary_500 },
  divider: { marginVertical: 8 },
  underFold: { marginTop: -6, marginBottom: 16 },
});
