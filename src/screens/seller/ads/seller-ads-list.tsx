/*
 * Shows the seller's ads in two sections, live and under creation, below a card that invites to
 * sell another car. `useAds` supplies the ads and the state of their loading, and `useHandOver`
 * may replace the list with the portal of a car from a push message. The rules sort each ad into a
 * section and decide what a tap on it does: open its portal, show the dialog with the steps, or
 * nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { NavCard } from '@/components/cards/nav-card';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { LoadFailure } from '@/components/layout/load-failure';
import { NoResultsMark } from '@/components/pictures/no-results-mark';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import type { SellerOrigin } from '@/navigation/seller-params';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { onItemClick, postAnotherAd } from './ad-actions';
import { AdItem } from './ad-item';
import { PrePublishAdsModal } from './pre-publish-ads-modal';
import { adsUnderCreation, liveAds, targetOf } from './rules';
import { useAds } from './use-ads';
import { useHandOver } from './use-hand-over';

const { colors, styleConstants, typography } = AppTheme;

export function SellerAdsList(props: ScreenProps<'seller_ads_list'>) {
  const { ads, isLoading, fetchData } = useAds();
  useHandOver(props);

  // `ads` has three meanings here: undefined is not loaded yet, an empty array is a seller without
  // ads, and anything longer is the list. During a reload the old list stays visible under the
  // spinner. The failure with its retry appears only when there is no list to fall back on.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {!!ads?.length && <Ads ads={ads} origin={props.route.params} />}
      {ads?.length === 0 && !isLoading && <NoAds />}
      {!ads && !isLoading && <LoadFailure onRetry={fetchData} />}
      <AbsoluteSpinner isVisible={isLoading} />
    </View>
  );
}

function Ads({ ads, origin }: { ads: SellerAdItem[]; origin?: SellerOrigin }) {
  const translate = useTranslate();
  // One dialog serves all the ads, since its content is the same for each of them.
  const [prePublishModalShown, setPrePublishModalShown] = useState(false);

  // Returns the handler and does not run it. For an ad without a target the result is undefined,
  // so its card gets no `onPress`; an `Autarko` ad of type `pre` is such a case.
  function pressOf(ad: SellerAdItem) {
    const target = targetOf(ad);
    if (target === 'portal') return () => onItemClick(ad, origin);
    return target && (() => setPrePublishModalShown(true));
  }

  // A section without ads is left out together with its heading, so a seller with live ads only
  // never sees an empty second part.
  const section = (heading: TranslationKey, items: SellerAdItem[]) =>
    items.length > 0 && (
      <View style={styles.section}>
        <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
          {heading}
        </Text>
        {items.map((ad) => (
          <AdItem key={ad.carId} ad={ad} onPress={pressOf(ad)} />
        ))}
      </View>
    );

  // The space between card and sections comes from the `gap` of the content, which is why the
  // card's own bottom margin is 0. The dialog stands outside the scroll view and is not part of
  // the scrolled content.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <NavCard
          source="SellerAdList"
          icon={AppIcons.TEST_DRIVE}
          heading={translate('have_another_car_to_sell_text_label') + translate('question_mark')}
          subText={translate('create_add')}
          bottomMargin={0}
          subTextStyle={[styles.createAd, faces.bold]}
          onPress={postAnotherAd}
        />
        {section('live_ads', liveAds(ads))}
        {section('under_ads', adsUnderCreation(ads))}
      </ScrollView>
      <PrePublishAdsModal modalShown={prePublishModalShown} onPress={() => setPrePublishModalShown(false)} />
    </>
  );
}

/**
 * Offers the same way to the web site as the card in the list, which is not rendered when there
 * are no ads.
 */
function NoAds() {
  return (
    <View style={styles.empty}>
      <NoResultsMark />
      <Text isDynamic style={[styles.message, faces.medium]}>
        no_ad_found
      </Text>
      <QZButton
        isDynamic
        title="car_valuator_footer_3"
        onPress={postAnotherAd}
        containerStyle={styles.action}
      />
    </View>
  );
}

/**
 * `empty` centres its children, which would shrink the button to its title; `alignSelf` in
 * `action` stretches it to the full width again.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 24, paddingHorizontal: styleConstants.universal_padding, paddingVertical: 20 },
  createAd: { color: colors.primary_500 },
  section: { gap: 12 },
  heading: { fontSize: typography.lg },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  message: { marginTop: 13, fontSize: typography.lg, lineHeight: 24, textAlign: 'center' },
  action: { alignSelf: 'stretch', marginTop: 24 },
});
