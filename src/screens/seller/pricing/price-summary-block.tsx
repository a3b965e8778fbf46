/*
 * Shows the price being chosen against the market's bands, and opens the market price details when
 * the ad has an explanation to show. The bands come from the pricing rules, which may withhold
 * them, and then the block draws nothing. The price changes during a drag, so the bar is redrawn
 * with it while the title row is kept apart and memoised.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import { BetaTag } from '@/widgets/price-bar/beta-tag';
import { findRangeKey } from '@/widgets/price-bar/price-bands';
import { PriceBar } from '@/widgets/price-bar/price-bar';
import { getCarPropsForMarketPrice, getPriceBands } from './rules';

type Ad = Partial<SellerPortalData>;

/**
 * Shared by the navigation parameters and the analytics event, so that both name the same origin.
 */
const source = 'seller portal';

function handlePriceSummaryNavigation(ad: Ad) {
  NavigationService.navigate(appScreens.market_price_details, {
    carDetail: getCarPropsForMarketPrice(ad),
    firebaseEventParams: { inspectionId: ad.inspectionId, source },
    prices: ad.priceSummary?.range,
  });
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.PRICE_SUMMARY_CLICKED, { source });
}

/** Where the price being chosen falls among the market's bands. */
export function PriceSummaryBlock({ ad, price }: { ad: Ad; price: Numeric }) {
  // The bands are undefined when the configuration hides them or the ad has none.
  const bands = getPriceBands(ad);
  if (!bands) return null;
  // This one flag decides both whether a press does anything and whether the arrow is drawn, so
  // the arrow can't promise a page that won't open.
  const isOpenable = Boolean(ad.priceSummary?.explanation?.isExplanation);

  return (
    <PressArea onPress={isOpenable ? () => handlePriceSummaryNavigation(ad) : undefined} style={styles.block}>
      <TitleRow isOpenable={isOpenable} />
      <PriceBar prices={bands} value={price} highlightPrice={findRangeKey(bands, price)} showPrice="all" />
    </PressArea>
  );
}

// Its pictures would be drawn again at every step of a drag.
const TitleRow = memo(function TitleRow({ isOpenable }: { isOpenable: boolean }) {
  // The memo compares props shallowly, and a boolean stays equal from one drag step to the next.
  // Passing the price in here would undo that.
  return (
    <View style={styles.titleRow}>
      <Icon avoidTransform source={AppImages.AI_IMAGE} size={28} />
      <Text isDynamic style={[styles.title, faces.medium]}>
        expert_opinion_on_price_value
      </Text>
      <BetaTag />
      {isOpenable && <Icon source={AppIcons.RIGHT_CIRCULAR_ARROW} size={24} style={styles.arrow} />}
    </View>
  );
});

/**
 * The title may shrink to leave room for the tag, and the arrow's automatic start margin takes up
 * the free space and pushes it to the far end of the row.
 */
const styles = StyleSheet.create({
  block: { marginTop: 24, gap: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginStart: 8, fontSize: AppTheme.typography.md },
  arrow: { marginStart: 'auto' },
});
