/*
 * Lays out the page that sets one car's price against the market: the car's card, its estimated
 * range, the price bar, an optional adviser's explanation and the recent sales. The components
 * here hold no state; useMarketPricePresenter supplies it, along with the handlers. Its
 * salesStatus chooses between a failure notice, a spinner and the list, and showRecentTransactions
 * decides whether a loaded list is unfolded. A press on the sales heading goes back to the
 * presenter, which flips that flag and scrolls the page.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { LoadFailure } from '@/components/layout/load-failure';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { findRangeKey } from '@/widgets/price-bar/price-bands';
import { PriceBar } from '@/widgets/price-bar/price-bar';
import { EstimateSources } from '../estimate-sources';
import { MarketPage, MarketPageBody } from '../market-page';
import { TransactionDetailCarInfo } from '../transaction-detail-car-info';
import { EstimatedRange } from './estimated-range';
import { RecentTransactions } from './recent-transactions';
import { Tooltip } from './tooltip';
import { useMarketPricePresenter } from './use-market-price-presenter';

const { colors, typography } = AppTheme;

/** What a car is worth and why, for its buyer or its seller. */
export function MarketPriceDetails(props: ScreenProps<'market_price_details'>) {
  const page = useMarketPricePresenter(props);
  const { prices, showRecentTransactions } = page;
  const { title, imageUrl, year, price, mileage, value, hideImage, explanation } = page.carDetail;
  // The count stays 0 while the store holds another car's sales, so the heading can't be pressed
  // before this car's own arrive. Once loaded, three sales wait for a press, while none at all
  // draws the list at once, because its empty state tells the reader so.
  const hasSales = page.recentTransactionsLength > 0;

  // The ref and onScroll belong together: the presenter scrolls relative to the last offset
  // reported here. Without onScroll that offset would stay 0, and a press far down the page would
  // jump back near the top.
  return (
    <MarketPage title={useTranslation('market_price_details')}>
      <MarketPageBody ref={page.body} scrollEventThrottle={16} onScroll={page.onScroll}>
        <TransactionDetailCarInfo car={{ title, imageUrl, year, price, mileage }} />
        <EstimatedRange prices={prices} />
        <PriceBar
          prices={prices}
          value={value}
          highlightPrice={findRangeKey(prices, value)}
          showPrice="fair"
          imageUrl={hideImage ? '' : imageUrl}
          style={styles.bar}
        />
        {!!explanation && <AdviserOpinion explanation={explanation} />}
        <EstimateSources style={styles.section} />
        <SalesHeading
          isOpen={showRecentTransactions}
          onPress={hasSales ? page.onRecentTransactionsPress : undefined}
        />
        {page.salesStatus === 'failed' && <LoadFailure onRetry={page.loadSales} />}
        {page.salesStatus === 'loading' && <Spinner style={styles.wait} />}
        {page.salesStatus === 'loaded' && (showRecentTransactions || !hasSales) && (
          <RecentTransactions
            sales={page.sales}
            detailScreen={page.isDetailScreen}
            firebaseEventParams={page.firebaseEventParams}
          />
        )}
      </MarketPageBody>
    </MarketPage>
  );
}

/**
 * Needs a non-empty explanation, which the page checks with `!!` so that an empty string is never
 * rendered outside a Text. The bubble's caret starts 8 in and is 18 wide, so its middle at 17
 * falls under the middle of the 32-wide picture, at 16.
 */
function AdviserOpinion({ explanation }: { explanation: string }) {
  return (
    <>
      <View style={[styles.row, styles.adviser]}>
        <Icon avoidTransform source={AppImages.AI_IMAGE} size={32} />
        <Text isDynamic style={[faces.medium, styles.heading]}>
          dorvanek
        </Text>
      </View>
      <Tooltip look="speech" text={explanation} />
    </>
  );
}

/** Without `onPress` there is nothing to unfold. */
function SalesHeading({ isOpen, onPress }: { isOpen: boolean; onPress: (() => void) | undefined }) {
  // Without a handler, aria-expanded is undefined rather than false, so the heading isn't
  // announced as something folded. The two chevron angles are half a turn apart.
  return (
    <PressArea aria-expanded={onPress && isOpen} onPress={onPress} style={[styles.row, styles.sales]}>
      <Text isDynamic style={[faces.medium, styles.heading]}>
        ps_recent_title
      </Text>
      {onPress && (
        <Icon
          avoidTransform
          source={AppIcons.CHEVRON_RIGHT}
          size={20}
          tintColor={colors.black}
          style={{ transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }}
        />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: 25, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  adviser: { marginTop: 10 },
  heading: { flex: 1, fontSize: typography.md },
  section: { marginTop: 24 },
  sales: { marginTop: 12, paddingVertical: 12 },
  wait: { height: 80 },
});
