/*
 * Shows a sold car's card, its attributes and, in a bottom sheet, the explanation of one of them.
 * Two sources are joined: the car from the route gives photo, year, mileage and specs at once,
 * while the fetched detail gives the title and the attributes. Pressing an attribute sends its
 * index to the presenter, which keeps the selection and opens the sheet.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { BottomSheetV2 } from '@/components/sheets/bottom-sheet-v2';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { MarketPage, MarketPageBody } from '../market-page';
import { TransactionDetailCarInfo } from '../transaction-detail-car-info';
import { TransactionDetailInfoBox } from './transaction-detail-info-box';
import { TransasctionDetailInfoItem } from './transaction-detail-info-item';
import { useRecentTransactionDetailsPresenter } from './use-recent-transaction-details-presenter';

type Props = ScreenProps<'recent_transaction_details'>;

const { colors, typography } = AppTheme;

/** What is known of one car that was sold lately. */
export function RecentTransactionDetails(props: Props) {
  return (
    <MarketPage title={useTranslation('recent_transaction_data')}>
      <SoldCarFacts {...props} />
    </MarketPage>
  );
}

/**
 * Stands apart from the page around it, so the titled frame stays in place while the query moves
 * between spinner, failure and facts.
 */
function SoldCarFacts(props: Props) {
  const page = useRecentTransactionDetailsPresenter(props);
  const { carItem, carDetailData } = page;

  // Loading has to be tested before failure, since the next line also treats missing data as a
  // failure; the other way round, a first load would open with the failure notice.
  if (page.isLoading) return <Spinner />;
  // An error hides the facts even if an earlier reply is still held.
  if (page.isError || !carDetailData) return <LoadFailure onRetry={page.onRetry} />;

  const attributes = carDetailData.attributes ?? [];
  // The index starts at 0, so the first attribute is selected before any press, with its sheet
  // hidden. An empty list gives undefined, and no sheet is rendered.
  const selected = attributes[page.selectedItemIndex];

  // An attribute's index is both its key and the id its row reports back, so it must match the
  // array that `selected` is read from. Those without an infoText get no icon and can't open the
  // sheet.
  return (
    <MarketPageBody>
      <TransactionDetailCarInfo
        car={{
          imageUrl: carItem.image_url,
          title: carDetailData.car_title,
          year: carItem.year,
          mileage: carItem.mileage,
          mileageUnit: carItem.mileage_unit,
          specs: carItem.specs,
        }}
      />
      <View style={styles.attributes}>
        {attributes.map(({ title, value, infoText }, index) => (
          <Fragment key={index}>
            {index > 0 && <VerticalDivider containerStyle={styles.separator} />}
            <TransasctionDetailInfoItem
              id={index}
              title={title}
              value={value}
              infoIcon={Boolean(infoText)}
              onInfoPressed={page.onInfoPress}
            />
          </Fragment>
        ))}
      </View>
      <TransactionDetailInfoBox />
      {selected && (
        <BottomSheetV2
          visible={page.showBottomSheet}
          headerText={selected.title}
          onPressClose={page.onBottomSheetClosePress}
        >
          <ScrollView>
            <Text style={styles.explanation}>{selected.infoText}</Text>
          </ScrollView>
        </BottomSheetV2>
      )}
    </MarketPageBody>
  );
}

const styles = StyleSheet.create({
  attributes: { marginTop: 24, marginBottom: 15 },
  separator: { backgroundColor: colors.gray_300 },
  explanation: { paddingVertical: 16, fontSize: typography.md, lineHeight: 21 },
});
