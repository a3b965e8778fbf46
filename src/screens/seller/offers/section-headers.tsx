import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { EmptyTank } from '../parts/empty-tank';
import { FoldRow } from '../parts/fold-row';
import type { AdOffersPresenter } from './use-ad-offers-presenter';

const { colors, typography } = AppTheme;

export function getActiveAdHeader({
  activeOffers,
  otherOffers,
  hasLastPrice,
  onLastPriceTextPress,
}: AdOffersPresenter) {
  if (activeOffers.length === 0) {
    return <EmptyTank message="no_offer_message" isAlone={otherOffers.length === 0} />;
  }
  return (
    <View style={styles.header}>
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        action_required
      </Text>
      {hasLastPrice && (
        <Text style={styles.description}>
          {`${translate('activeOffer_description1')} `}
          <Text
            role="link"
            onPress={onLastPriceTextPress}
            style={[styles.description, styles.link, faces.bold]}
          >
            {translate('last_price')}
          </Text>
          {`${isRTL() ? '،' : ','} ${translate('activeOffer_description2')}`}
        </Text>
      )}
    </View>
  );
}

export function getOtherOffersHeader({
  otherOffers,
  showOtherOffers,
  onToggleOtherOffers,
}: AdOffersPresenter) {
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

const styles = StyleSheet.create({
  header: { gap: 6, marginBottom: 16 },
  heading: { fontSize: typography.lg },
  description: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21 },
  link: { color: colors.primary_500 },
  divider: { marginVertical: 8 },
  underFold: { marginTop: -6, marginBottom: 16 },
});
