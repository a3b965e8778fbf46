/*
 * Draws the portal of a published ad. usePublishedPortal supplies the ad, the loading flags and
 * the actions, and PostPublishingPortal picks between a spinner, a notice and the ad's body from
 * them. Body lays out the cards and, beside them, the sheets and modals they open. A card does not
 * open a sheet itself: it calls a callback, which reaches the sheet through a ref held by Body,
 * useBadges or the portal.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner, Spinner } from '@/components/progress/spinners';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { DropDownAlert } from '@/components/toasts/drop-down-alert';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { cities } from '@/constants/cities';
import { lookup } from '@/constants/lookup';
import { formatShortDate } from '@/helpers/dates';
import { onCallBtnTapped } from '@/helpers/device-actions';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { ScreenProps } from '@/navigation/route-params';
import { CovidAlertBox } from '@/widgets/city-alert/covid-alert-box';
import { CarInfo } from '@/widgets/seller-ad-card/car-info';
import { NegotiableSheet } from '../badges/negotiable-sheet';
import { AutoBadgeModal } from '../badges/offer/auto-badge-modal';
import { RemoveAdSheet } from '../removal/remove-ad-sheet';
import { BadgesCard } from './badges-card/badges-card';
import { useBadges } from './badges-card/use-badges';
import { FeaturedAdCreationSheet } from './featured-ad-creation-sheet';
import { Promotion } from './promotion';
import { warnsOfExpiry } from './rules';
import { SectionRows } from './section-rows';
import { type Portal, usePublishedPortal } from './use-published-portal';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function PostPublishingPortal(props: ScreenProps<'base_seller'>) {
  const portal = usePublishedPortal(props);
  const translate = useTranslate();

  // The same call as the renewal link in Expiry. The icon has no text, so the label is what a
  // screen reader speaks.
  const callButton = (
    <PressArea aria-label={translate('call_us_label')} onPress={onCallBtnTapped} style={styles.call}>
      <Icon avoidTransform source={AppIcons.PD_CALL_ICON} size={22} tintColor={colors.white} />
    </PressArea>
  );

  // The notice waits until loading has ended, or it would flash up before the first ad arrives.
  // The body depends on hasAd alone, so it stays mounted, with its open sheets, if loading starts
  // again while there is an ad. The spinner for isPreparing is separate from these and can lie
  // over the body.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={translate('add_detail')}
        onBackPress={props.navigation.goBack}
        customRightButtonComponent={() => callButton}
      />
      <View style={styles.screen}>
        {portal.isLoading && <Spinner />}
        {!portal.isLoading && !portal.hasAd && <NoAd isError={portal.isError} />}
        {portal.hasAd && <Body portal={portal} removeAd={props.route.params?.fromDeleteAccountScreen} />}
        <AbsoluteSpinner isVisible={portal.isPreparing} />
      </View>
      <DropDownAlert ref={portal.toast} alertMessage="Specification updated successfully!" />
    </View>
  );
}

/**
 * A component of its own, so that the badge hook and the refs start once there is an ad. The
 * removeAd flag comes from the route and is handed to the removal sheet, which can then open
 * without a tap on the card.
 */
function Body({ portal, removeAd }: { portal: Portal; removeAd?: boolean }) {
  const { ad, showToast } = portal;
  // The three refs it returns have to be attached to the sheet and the two modals below.
  const badges = useBadges(showToast);
  // Held here because the card that asks for the removal and the sheet that confirms it are both
  // children of this component.
  const removeSheet = useRef<BottomSheetHandle>(null);
  // Added to the column's bottom padding, so that the last line can scroll clear of the system's
  // bar: an inset of 34 makes 58.
  const { bottom } = useInsets();

  // The sheets and modals stand next to the ScrollView and not in it, so they don't move with the
  // cards or take up a gap in the column. There are two AutoBadgeModals, each with its own ref and
  // badge type, since useBadges picks the ref by the row that was tapped.
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, { paddingBottom: 24 + bottom }]}
      >
        <CovidAlertBox
          city={lookup(cities.CITY_LABEL_TO_SLUG_HASH)[ad.adDetailsData?.city?.text ?? '']}
          description={FirebaseManager.sharedInstance.remoteConfig.post_publishing_alert_text}
          style={styles.cityAlert}
        />
        <CarInfo
          displayTrim
          adType="post"
          data={ad.adDetailsData}
          bannerImage={ad.bannerImage}
          navigateToDetailScreen={portal.navigateToDetailScreen}
          onEditAdPressed={portal.onEditCarPressed}
          onShareAdPressed={portal.onShareAdPressed}
          onRemoveAdPressed={() => removeSheet.current?.openBottomSheet()}
        />
        <Promotion
          ad={ad}
          onHassleFree={portal.onHassleFreePressed}
          onFeatureAd={portal.onFeatureAdPressed}
        />
        <SectionRows ad={ad} open={portal.sections} />
        <BadgesCard ad={ad} onBadgeTap={badges.onBadgeTap} />
        <Expiry portal={portal} />
      </ScrollView>
      <RemoveAdSheet ref={removeSheet} open={removeAd} onRemoved={portal.onRemoved} />
      <FeaturedAdCreationSheet ref={portal.inspectionSheet} ad={ad} />
      <NegotiableSheet
        ref={badges.removalSheet}
        isRemoving={badges.isUpdating}
        onRemove={badges.offNegotiableBadgeTapped}
      />
      <AutoBadgeModal ref={badges.negotiableOffer} badgeType={BadgeType.negotiable} showToast={showToast} />
      <AutoBadgeModal
        ref={badges.priceDroppedOffer}
        badgeType={BadgeType.priceDropped}
        showToast={showToast}
      />
    </>
  );
}

/**
 * The two parts are independent: an ad without an expiry date can still offer the call for
 * renewal, and a seller-managed ad shows its date without that call. The date takes the accent
 * colour when warnsOfExpiry says so, and grey otherwise.
 */
function Expiry({ portal: { ad, isAutarko } }: { portal: Portal }) {
  const translate = useTranslate();
  return (
    <View style={styles.expiry}>
      {!!ad.adExpiryDate && (
        <Text style={[styles.expiryText, { color: warnsOfExpiry(ad) ? colors.accent : colors.gray_700 }]}>
          {`${translate('ad_expire_label')} ${formatShortDate(ad.adExpiryDate)}`}
        </Text>
      )}
      {!isAutarko && (
        <PressArea onPress={onCallBtnTapped} style={styles.renewal}>
          <Icon avoidTransform source={AppIcons.PD_CALL_ICON} size={18} tintColor={colors.primary_500} />
          <Text isDynamic style={[styles.renewalText, faces.bold]}>
            call_for_renewal_text_label
          </Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * Tells a failed load from a seller who has no live ad. It is shown in place of the body, so
 * nothing in here may count on an ad.
 */
function NoAd({ isError }: { isError: boolean }) {
  return (
    <View style={styles.noAd}>
      <Icon avoidTransform source={AppIcons.INFO_ICON} size={20} />
      <Text numberOfLines={2} style={styles.noAdText}>
        {isError
          ? 'Your current session expired, Please logout and login again into the seller portal.'
          : "You don't have any active listings."}
      </Text>
    </View>
  );
}

/**
 * The column's gap of 24 parts its children. The city alert takes 4 off with its negative margin,
 * which leaves 20 before the car. The notice's text may shrink, so that it wraps beside its icon.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  call: { height: 48, justifyContent: 'center', paddingStart: MARGIN, paddingEnd: 20 },
  column: { gap: 24, paddingTop: 24, paddingHorizontal: MARGIN },
  cityAlert: { marginBottom: -4 },
  expiry: { alignItems: 'center' },
  expiryText: { fontSize: typography.md, textAlign: 'center' },
  renewal: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: MARGIN },
  renewalText: { color: colors.primary_500 },
  noAd: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: MARGIN,
  },
  noAdText: { flexShrink: 1, color: colors.gray_700 },
});
