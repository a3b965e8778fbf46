/*
 * Shows the recent searches as a horizontal row of cards under a heading, with a spinner over the
 * section while work is under way. The list and the handlers come from useRecentSearches, and each
 * card gets them bound to its own search.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScreenChangeOnLoss } from '@/components/buttons/double-tap';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { SectionTitle } from '../sections/section-title';
import { SearchCard } from './search-card';
import { useRecentSearches } from './use-recent-searches';

/** The buyer's last search, and the saved ones with their alerts. */
export const PersonalizedSearchCard = memo(function PersonalizedSearchCard() {
  const { searches, isLoading, handleLastSearchClick, onBellAlertPress, onDelete } = useRecentSearches();
  const name = useTranslation('your_searches');
  // Hooks must run in the same order at each render, so this stands before the early return and
  // also hears of the last card going.
  useScreenChangeOnLoss(searches.map(({ criteriaId }) => criteriaId));

  // Without searches the heading and the spinner go too. A search that has no criteriaId yet takes
  // its key from its place, such as unsent-0.
  if (searches.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle>your_searches</SectionTitle>
      <ScrollView
        horizontal
        role="list"
        aria-label={name}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {searches.map((search, place) => (
          <SearchCard
            key={search.criteriaId || `unsent-${place}`}
            search={search}
            onPress={() => handleLastSearchClick(search)}
            onBellPress={() => onBellAlertPress(search)}
            onDelete={() => onDelete(search)}
          />
        ))}
      </ScrollView>
      <AbsoluteSpinner isVisible={isLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  row: { gap: 10, paddingHorizontal: AppTheme.styleConstants.universal_padding },
});
