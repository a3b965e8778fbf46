/*
 * Presents a badge to the owner of a published ad in an overlay, with a preview of how the ad
 * looks. The parent reaches it through the ref's `toggleModal`; `useBadgeOffer` tells whether it
 * is shown and whether an update runs, and supplies the handlers for the buttons and the way back.
 * The badge type decides the rest: the negotiable badge comes with buttons to activate or decline
 * it, while the price-dropped one is only announced.
 */
import { type Ref, useImperativeHandle } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { CustomHeader } from '@/components/headers/custom-header';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType, getPriceDropPercent, NEGOTIABLE_DAYS } from '@/helpers/market/seller-badges';
import type { Numeric } from '@/network/wire';
import { usePublishedAd } from '@/store/use-published-ad';
import { ChoiceButtons } from '../../parts/choice-buttons';
import { formStyles } from '../../price-forms/styles';
import { AdPreview } from '../ad-preview';
import { InfoPoint } from '../info-point';
import { badgeStyles } from '../styles';
import { getEarnBadgeTitle } from '../titles';
import { type BadgeOfferOptions, useBadgeOffer } from './use-badge-offer';

export type AutoBadgeModalHandle = { toggleModal(isModalShown?: boolean): void };

/** The preview's three values are the published ad's own unless given. */
export type AutoBadgeModalProps = BadgeOfferOptions & {
  ref?: Ref<AutoBadgeModalHandle>;
  selectedBadge?: string;
  adverPrice?: Numeric;
  /**
   * A given 0 is kept, as only null or undefined falls back to the drop worked out from the ad's
   * old and current price.
   */
  priceDropPercent?: number;
};

/** Offers the negotiable badge, or shows the price-dropped one. It belongs last in its screen's root view. */
export function AutoBadgeModal({
  ref,
  selectedBadge,
  adverPrice,
  priceDropPercent,
  ...options
}: AutoBadgeModalProps) {
  const translate = useTranslate();
  const { ad } = usePublishedAd();
  // `options` is what remains once the ref and the preview's values are taken out, with
  // `badgeType` among it.
  const offer = useBadgeOffer(options);
  const { bottom } = useInsets();
  // There is no dependency list, so the handle is renewed after each render and calls the current
  // `toggleModal`, not one from an earlier render.
  useImperativeHandle(ref, () => ({ toggleModal: offer.toggleModal }));

  // Any type but negotiable is treated as the price-dropped badge, in the title, the heading, the
  // points and the missing buttons.
  const isNegotiable = options.badgeType === BadgeType.negotiable;
  const title = isNegotiable
    ? getEarnBadgeTitle(StaticTexts.NEGOTIABLE_LABEL)
    : translate('price_dropped_badge');

  // Two spinners follow one flag: the outer one shows an update that runs while the overlay is
  // hidden, and the inner one lies within the overlay, under its header, for an update that runs
  // while the offer is open.
  return (
    <>
      <AbsoluteSpinner isVisible={offer.isUpdating && !offer.isModalShown} />
      <Overlay visible={offer.isModalShown} label={title} animationType="slide">
        <View style={formStyles.screen}>
          <CustomHeader whiteback title={title} onBackPress={offer.leave} />
          {/* A spinner over the offer leaves the way back free. */}
          <View style={formStyles.screen}>
            <ScrollView contentContainerStyle={[formStyles.column, { paddingBottom: bottom + 12 }]}>
              <View style={styles.cheer}>
                <Icon avoidTransform source={AppIcons.PUBLISH_SUCCESS_CLAP} size={72} />
                <Text role="heading" style={[styles.heading, faces.bold]}>
                  {translate(isNegotiable ? 'qualified_badge' : 'badge_active')}
                </Text>
              </View>
              {isNegotiable ? <NegotiablePoints /> : <PriceDroppedPoints />}
              {isNegotiable && (
                <View style={badgeStyles.card}>
                  <ChoiceButtons
                    first={{ title: translate('activate_badge'), onPress: offer.activate }}
                    second={{ title: translate('don_not_active_badge'), onPress: offer.decline }}
                  />
                </View>
              )}
              <AdPreview
                hasCaption={isNegotiable}
                badgeType={options.badgeType}
                selectedBadge={selectedBadge}
                adverPrice={adverPrice}
                priceDropped={priceDropPercent ?? getPriceDropPercent(ad.oldPrice, ad.price)}
              />
            </ScrollView>
            <AbsoluteSpinner isVisible={offer.isUpdating} />
          </View>
        </View>
      </Overlay>
    </>
  );
}

/**
 * The number of days comes from `NEGOTIABLE_DAYS`, so the sentence follows the constant. The space
 * after `applied_once` sits inside the template string because JSX drops whitespace at a line
 * break, which would join the two words.
 */
function NegotiablePoints() {
  const translate = useTranslate();
  return (
    <View style={badgeStyles.points}>
      <InfoPoint>{translate(StaticTexts.NEGOTIABLE_AUTO_BADGE_INF0_POINTS[0])}</InfoPoint>
      <InfoPoint>
        {`${translate('applied_once')} `}
        <Text style={[badgeStyles.sentence, faces.bold]}>{`${NEGOTIABLE_DAYS} ${translate('days')}`}</Text>
      </InfoPoint>
    </View>
  );
}

/**
 * The translation keys serve as React keys too, so each may stand in the list only once.
 */
function PriceDroppedPoints() {
  const translate = useTranslate();
  return (
    <View style={badgeStyles.points}>
      {StaticTexts.PRICE_DROPPED_AUTO_BADGE_INF0_POINTS.map((key) => (
        <InfoPoint key={key}>{translate(key)}</InfoPoint>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cheer: { alignItems: 'center', gap: 12 },
  heading: { fontSize: AppTheme.typography.xlg, textAlign: 'center' },
});
