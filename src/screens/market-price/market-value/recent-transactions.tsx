/*
 * Lists the recent sales under two headings that come with the data, reports to analytics that
 * they were seen or opened, and places a hint below the first row while it is due. The cars arrive
 * as props, and useSellingPriceTooltip decides on the hint. Opening a car, pressing the hint or
 * pressing its cross closes it.
 */
import { Fragment, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { VerticalDivider } from '@/components/layout/dividers';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { RecentTransactionsData, SoldCar } from '@/network/operations/recent-transactions-data';
import { RecentTransactionCar } from './recent-transaction-car';
import { Tooltip } from './tooltip';
import { useSellingPriceTooltip } from './use-selling-price-tooltip';

type RecentTransactionsProps = {
  sales: Partial<RecentTransactionsData>;
  /** False in the seller's portal. */
  detailScreen: boolean;
  firebaseEventParams: object | undefined;
};

const { colors } = AppTheme;

/**
 * Both tables have the same keys, so the logging code picks a table once and needs no further
 * branch.
 */
const BUYER_EVENTS = { viewed: Events.TRANSACTIONS_VIEWED, clicked: Events.TRANSACTIONS_CLICKED };
const SELLER_EVENTS = {
  viewed: Events.PORTAL_TRANSACTIONS_VIEWED,
  clicked: Events.PORTAL_TRANSACTIONS_CLICKED,
};

export function RecentTransactions({ sales, detailScreen, firebaseEventParams }: RecentTransactionsProps) {
  const cars = sales.cars ?? [];
  const events = detailScreen ? BUYER_EVENTS : SELLER_EVENTS;
  const { tooltipVisible, closeTooltip } = useSellingPriceTooltip();
  const hint = useTranslation('click_here_for_more_info');

  const log = (eventName: string) =>
    AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, firebaseEventParams);

  // Being an effect event, it reads the current props although the effect below lists no
  // dependencies. It runs once per mount, and the market price page unmounts a folded list, so
  // each unfolding logs another view. An empty list logs nothing.
  const onShown = useEffectEvent(() => {
    if (cars.length > 0) log(events.viewed);
  });
  useEffect(() => onShown(), []);

  // The whole car travels as the route parameter, because the details screen takes its photo, year
  // and mileage from it and fetches the rest by its id.
  function open(carItem: SoldCar) {
    NavigationService.navigate(appScreens.recent_transaction_details, { carItem });
    closeTooltip();
    log(events.clicked);
  }

  // This return must stay below the hooks, or their number would change between an empty and a
  // filled list.
  if (cars.length === 0) {
    return (
      <Text isDynamic style={styles.none}>
        no_data_available
      </Text>
    );
  }

  return (
    <View>
      <View style={styles.header}>
        <Text style={faces.bold}>{sales.car_title}</Text>
        <Text style={faces.bold}>{sales.car_price_title}</Text>
      </View>
      {cars.map((car, place) => {
        // Of three cars, the first two get a line and the last none. The first row uses it twice
        // while the hint is shown, above and below the bubble; a single car gets neither.
        const separator = place < cars.length - 1 && <VerticalDivider containerStyle={styles.separator} />;
        return (
          <Fragment key={place}>
            <RecentTransactionCar item={car} onPress={() => open(car)} />
            {separator}
            {place === 0 && tooltipVisible && (
              <>
                <Tooltip
                  text={hint}
                  onPress={closeTooltip}
                  onCrossPress={closeTooltip}
                  containerStyle={styles.tooltip}
                />
                {separator}
              </>
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { color: colors.gray_700 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  separator: { backgroundColor: colors.gray_300 },
  tooltip: { marginTop: -3, marginBottom: 10 },
});
