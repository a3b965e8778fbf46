/*
 * Lists the ways to sort the results, one row of two buttons for each attribute. The rows read the
 * current order from the search themselves; a press goes through the hook, which sets the order
 * and leaves the screen. The header's right button clears the order and leaves in the same way.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { SortItem, type SortRow } from './sort-item';
import { useSortAd } from './use-sort-ad';

/**
 * The position is the order: 0 is ascending, so low to high comes first.
 */
const BY_AMOUNT = ['filter_low_to_high', 'filter_high_to_low'] as const;

/**
 * Each sortType is both the React key and the value compared with the search's own, so it must be
 * unique. The buttons of every row follow the same positions, 0 for ascending and 1 for
 * descending, whatever their labels say: for the discount, most recent sends 0 and high to low
 * sends 1.
 */
const sortingAttributes: SortRow[] = [
  { sortType: AppConstants.TRENDING_LATEST_SORT_TYPE, buttons: ['filter_trending', 'filter_latest'] },
  {
    sortType: AppConstants.DISCOUNT,
    label: 'discount',
    buttons: ['filter_most_recent', 'filter_high_to_low'],
  },
  { sortType: 'Price', label: 'filter_label_8', buttons: BY_AMOUNT },
  { sortType: 'Year', label: 'filter_label_21', buttons: BY_AMOUNT },
  { sortType: 'Mileage', label: 'filter_label_22', buttons: BY_AMOUNT },
];

/** The order of the list. A choice takes effect at once. */
export function SortAd(props: ScreenProps<'sort'>) {
  const { updateIndex, clearSorting } = useSortAd(props);

  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={useTranslation('sort_label')}
        onBackPress={props.navigation.goBack}
        rightButtonText="clear_sorting"
        onRightButton={clearSorting}
      />
      <ScrollView contentContainerStyle={styles.rows}>
        {sortingAttributes.map((row) => (
          <SortItem key={row.sortType} {...row} onSelected={updateIndex} />
        ))}
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
  rows: { paddingBottom: 30 },
});
