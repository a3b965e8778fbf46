/*
 * Draws one ad in the seller's list as a card with up to two parts: the car with its tier above
 * the title, and a status row below. `tierOf` and `statusOf` decide from the ad's fields what is
 * shown, and either may return nothing, which leaves its part out. A tap on the car goes to the
 * caller's `onPress`, while a status with a flow goes straight to the web site.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { VerticalDivider } from '@/components/layout/dividers';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { TagItem } from '@/components/tags/tag-item';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { getSafeORAutarkoLogo } from '@/helpers/market/listings';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { postAnotherAd } from './ad-actions';
import { AdListCard } from './ad-list-card';
import { statusOf, tierOf } from './rules';

const { colors, styleConstants, typography } = AppTheme;
/**
 * Shared by the button and the plain text, so that cards with either kind of status are equally
 * tall.
 */
const STATUS_HEIGHT = 44;

/** One of the seller's ads: the car, its tier, and for an unfinished ad what comes next. */
export function AdItem({ ad, onPress }: { ad: SellerAdItem; onPress?: () => void }) {
  // One flag of any grade is enough; it only adds a little space above the card.
  const isDeal = Boolean(ad.great_deal || ad.good_deal || ad.fair_deal);

  // `Status` stands beside `AdListCard` and not inside it, so a tap on its button does not count
  // as a tap on the car as well.
  return (
    <View style={[GlobalStyles.newCardShadow, styles.card, isDeal && styles.deal]}>
      <AdListCard fromSeller item={ad} displayTrim={ad.adType !== 'pre'} onItemClick={onPress}>
        <TierRow ad={ad} />
      </AdListCard>
      <Status ad={ad} />
    </View>
  );
}

function TierRow({ ad }: { ad: SellerAdItem }) {
  const tier = tierOf(ad);
  const autarko = tier === 'sellerManaged';
  // The hook has to run before the early return, because React needs the same hooks in the same
  // order at each render. Without a tier its result is simply not used.
  const name = useTranslation(autarko ? 'autarko_cars' : 'vettora_cars');
  if (!tier) return null;

  // The featured tag is kept to the inspected tier; a seller-managed ad shows its logo alone, even
  // when `featured_ad` is set.
  return (
    <View style={styles.tier}>
      <Icon avoidTransform source={getSafeORAutarkoLogo({ autarko })} size={76} height={17} alt={name} />
      {!autarko && !!ad.featured_ad && (
        <TagItem
          isDynamic
          shortVariant
          label="featured"
          textColor={colors.white}
          innerContainerStyle={styles.featured}
        />
      )}
    </View>
  );
}

function Status({ ad }: { ad: SellerAdItem }) {
  const status = statusOf(ad);
  if (!status) return null;

  // Only a status with a flow can be pressed. A paid `Vettora` ad that awaits its inspection gets
  // plain text, while a paid ad of another tier gets the button to continue posting.
  return (
    <>
      <VerticalDivider />
      {status.flow ? (
        <QZButton
          isDynamic
          type="clear"
          title={status.label}
          onPress={() => postAnotherAd(ad.inspectionId, status.flow)}
          containerStyle={styles.status}
          buttonStyles={{ height: STATUS_HEIGHT }}
        />
      ) : (
        <View style={styles.status}>
          <Text isDynamic style={[styles.statusText, faces.bold]}>
            {status.label}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, borderWidth: styleConstants.border_width, borderColor: colors.gray_200 },
  deal: { marginTop: 5 },
  // The logo brings a margin of its own.
  tier: { flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: -6, marginBottom: 2 },
  featured: { backgroundColor: colors.black },
  status: { height: STATUS_HEIGHT, justifyContent: 'center' },
  statusText: { fontSize: typography.sm, textAlign: 'center' },
});
