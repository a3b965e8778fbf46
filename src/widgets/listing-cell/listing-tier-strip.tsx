/*
 * Draws the strip at the foot of a card, with the facts at the start, a logo at the end and a
 * background picture beneath. ListingTierStrip asks the rules for the tier, the facts and the logo
 * and picks what a press on the logo opens; TierStrip only draws, so the preview cell can use it
 * without a handler. The tier behind the background and the tier of the logo are separate answers
 * and may differ. A sold car loses the tier's background and the press, but not the logo.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { logAdTypeBottomSheetFirebaseEvents } from '@/helpers/event-log';
import { getSafeORAutarkoLogo, isCarSold } from '@/helpers/market/listings';
import type { ListingHit } from '@/search/listing-hit';
import type { Tier } from '@/search/tier';
import { setDealerInfo } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { getListingTier, getRatingOrLogo, getTierFacts } from './rules';
import { cellStyles, INNER_RADIUS, SOLD_COLOR } from './styles';

export type TierSheetOpeners = {
  openVettoraLogoBottomSheet?: () => void;
  openAutarkoLogoBottomSheet?: () => void;
};

type ListingTierStripProps = TierSheetOpeners & { car: ListingHit };

/**
 * Looked up both by the strip's tier, for the background, and by the logo's tier, for the name.
 * The name is a translation key and ends up as the logo's alt text.
 */
const TIERS = {
  dealer: { name: 'dealer_label', background: AppImages.LISTING_MERCANTA_BG },
  inspected: { name: 'vettora_cars', background: AppImages.LISTING_VETTORA_BG },
  sellerManaged: { name: 'autarko_cars', background: AppImages.LISTING_AUTARKO_BG },
};

const LOGO_HEIGHT = 20;
const LOGO_WIDTH = 90;

export function ListingTierStrip({
  car,
  openVettoraLogoBottomSheet,
  openAutarkoLogoBottomSheet,
}: ListingTierStripProps) {
  const dispatch = useAppDispatch();
  const isSold = isCarSold(car.is_sold);
  // Undefined for an inspected car without a rating, and then no logo is drawn. A dealer's car
  // without a dealer logo but with a rate of 4 has the dealer's background and the inspection's
  // logo.
  const logoTier = getRatingOrLogo(car);

  // The dealer's sheet is opened through the store, while the other two are opened by callbacks
  // from the parent.
  function openDealerSheet() {
    logAdTypeBottomSheetFirebaseEvents('Dealer');
    const imageUrl = car.dealership_info?.logo_small ?? '';
    // The logo and the visibility travel in one action, so the sheet is not shown before its
    // picture is set. A missing drevonDealerCar gives NaN, which becomes 0.
    dispatch(
      setDealerInfo({
        imageUrl,
        bottomSheetVisible: true,
        drevonDealerCar: Number(car.drevonDealerCar) || 0,
      }),
    );
  }
  // Keyed by the tier of the logo, not of the strip, so that a press opens the sheet for the logo
  // that was pressed. The last two stay undefined when the parent passes no opener.
  const openers = {
    dealer: openDealerSheet,
    inspected: openVettoraLogoBottomSheet,
    sellerManaged: openAutarkoLogoBottomSheet,
  };

  return (
    <TierStrip
      tier={getListingTier(car)}
      facts={getTierFacts(car)}
      logoTier={logoTier}
      isSold={isSold}
      onLogoPress={logoTier && !isSold ? openers[logoTier] : undefined}
    />
  );
}

type TierStripProps = {
  tier: Tier;
  facts: string[];
  logoTier: Tier | undefined;
  isSold?: boolean;
  onLogoPress?: () => void;
};

export function TierStrip({ tier, facts, logoTier, isSold = false, onLogoPress }: TierStripProps) {
  // The background comes first, so it lies beneath the rest. Each fact's text is also its key, so
  // the facts of one strip must differ. A dot goes before each fact but the first: two facts have
  // one dot between them, and a single fact has none.
  return (
    <View style={styles.strip}>
      <CustomImage
        source={isSold ? AppImages.LISTING_BG_IS_SOLD : TIERS[tier].background}
        resizeMode="stretch"
        style={styles.background}
      />
      <View style={styles.facts}>
        {facts.map((fact, position) => (
          <Fragment key={fact}>
            {position > 0 && <View style={[styles.dot, isSold && styles.soldDot]} />}
            <Text numberOfLines={1} style={[styles.fact, faces.medium, isSold && cellStyles.soldText]}>
              {fact}
            </Text>
          </Fragment>
        ))}
      </View>
      {logoTier && <TierLogo tier={logoTier} isSold={isSold} onPress={onLogoPress} />}
    </View>
  );
}

function TierLogo({ tier, isSold, onPress }: { tier: Tier; isSold: boolean; onPress?: () => void }) {
  const isDealer = tier === 'dealer';
  // Used for a dealer's logo only, whose proportions are not known until it has loaded. Its width
  // is then set to suit the height of 20: a picture of 300 by 100 becomes 60 wide. The other logos
  // keep a width of 90.
  const [dealerLogoWidth, setDealerLogoWidth] = useState(LOGO_WIDTH);

  // The logo is only 20 high; a hitSlop of 12 on each side makes 44 of it, which still fits in the
  // strip's 45.
  return (
    <PressArea hitSlop={12} onPress={onPress}>
      <Icon
        avoidTransform
        source={getSafeORAutarkoLogo({ autarko: tier === 'sellerManaged', isDealer, isSold })}
        recyclingKey={tier}
        size={isDealer ? dealerLogoWidth : LOGO_WIDTH}
        height={LOGO_HEIGHT}
        alt={useTranslation(TIERS[tier].name)}
        onLoad={({ source }) => isDealer && setDealerLogoWidth((LOGO_HEIGHT * source.width) / source.height)}
      />
    </PressArea>
  );
}

const { colors, styleConstants } = AppTheme;

const styles = StyleSheet.create({
  strip: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: styleConstants.universal_padding,
    overflow: 'hidden',
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_200,
    borderBottomEndRadius: INNER_RADIUS,
  },
  background: { position: 'absolute', top: 0, bottom: 0, end: 0, width: 73 },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 7 },
  fact: { flexShrink: 1, lineHeight: 19 },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: colors.black },
  soldDot: { backgroundColor: SOLD_COLOR },
});
