/*
 * Lays out the filter screen as a header, the scrolling form and a bar with the counting button.
 * State and handlers come from `useFilterAd`; this component takes the four it needs and hands the
 * rest to the form.
 */
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { Spinner } from '@/components/progress/spinners';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { CountButton } from './count-button';
import { FilterForm } from './filter-form';
import { useFilterAd } from './use-filter-ad';

/** The filter form, whose button counts the cars while it is filled in. */
export function FilterAd(props: ScreenProps<'filter'>) {
  // `form` has to supply the props of `FilterForm`: the draft with its `onChange`, the sort order
  // with its setter, and the buyer's lists.
  const { isLoading, onApplyBtnPressed, clearFilters, onBackPress, ...form } = useFilterAd(props);

  // The title calls a hook inside the JSX, so it has to stay outside the branch on `isLoading`, or
  // the order of hooks would differ between renders. The header therefore shows during loading
  // too, while the form and the count button are mounted only afterwards.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={useTranslation('filter_label_1')}
        onBackPress={onBackPress}
        rightButtonText="filter_label_20"
        onRightButton={clearFilters}
      />
      {isLoading ? (
        <Spinner />
      ) : (
        <>
          <FilterForm {...form} />
          <View style={styles.applyBar}>
            <CountButton onPress={onApplyBtnPressed} />
          </View>
        </>
      )}
    </ScreenWrapper>
  );
}

const { colors, styleConstants } = AppTheme;

/**
 * The bar is a sibling of the scrolling form, not part of its content, so it stays in view.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  applyBar: {
    flexDirection: 'row',
    paddingHorizontal: styleConstants.universal_padding,
    paddingVertical: 10,
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_100,
  },
});
