/*
 * Shows a car's features as one scrolling page, with a section for each category and a strip of
 * tabs above it. The categories come in with the route params, pass through the search, and the
 * filtered list then feeds both strip and page, so a tab's position is also that of its section.
 * Sections report their heights as they are laid out; the tab state needs these to turn a tapped
 * tab into a scroll offset and a scroll offset into the active tab. A new search text sends both
 * back to the start.
 */
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AboveKeyboard } from '@/components/layout/above-keyboard';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { toBoolien } from '@/helpers/numbers';
import { quoted } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';
import { TileGrid } from '../shared/tile-grid';
import { CategoryTabs } from './category-tabs';
import { FeaturesHeader } from './features-header';
import { countLine, SECTION_GAP, type ShownCategory } from './rules';
import { useFeatureSearch } from './use-feature-search';
import { SCROLL_EVENT_MS, useSectionTabs } from './use-section-tabs';

const { colors, styleConstants, typography } = AppTheme;

/** Every feature there is, by category; those that the car lacks are dimmed. */
export function CarHighlights({ navigation, route }: ScreenProps<'car_highlights'>) {
  // Params, highlights or the feature list may be missing. The page then works on an empty list
  // and ends at the message instead of failing.
  const { searchText, categories, hasFoundNothing, search } = useFeatureSearch(
    route.params?.data?.allFeatures?.data ?? [],
  );
  const tabs = useSectionTabs(categories);
  const insets = useInsets();

  // The header sends an empty text when its search is closed, even if nothing was typed. Without
  // this check, closing an unused search would throw the reader back to the top of an unchanged
  // page.
  function onSearch(text: string) {
    if (text === searchText) return;
    search(text);
    tabs.reset();
  }

  // With no categories, strip and page are both absent. The message waits for hasFoundNothing,
  // which stays false at first, so a page opened without features begins blank below its header.
  return (
    <AboveKeyboard>
      <FocusAwareStatusBar barStyle="light-content" />
      <FeaturesHeader searchText={searchText} onSearch={onSearch} onBack={navigation.goBack} />
      <CategoryTabs
        // Each search starts the strip at its first tab.
        key={searchText}
        categories={categories}
        activeTab={tabs.activeTab}
        onTabPress={tabs.tabHandler}
      />
      {hasFoundNothing && <NothingFound searchText={searchText} />}
      {categories.length > 0 && (
        <ScrollView
          ref={tabs.page}
          onScrollBeginDrag={Keyboard.dismiss}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={SCROLL_EVENT_MS}
          onScroll={tabs.toggleHeader}
          // The throttle may swallow where the page comes to rest.
          onScrollEndDrag={tabs.toggleHeader}
          onMomentumScrollEnd={tabs.toggleHeader}
          contentContainerStyle={[styles.sections, { paddingBottom: SECTION_GAP + insets.bottom }]}
        >
          {categories.map((category) => (
            <Section key={category.id} category={category} onMeasured={tabs.onSectionLayout} />
          ))}
        </ScrollView>
      )}
    </AboveKeyboard>
  );
}

/**
 * onMeasured takes the category's id, not its position on the page, because positions shift when a
 * search hides categories.
 */
type SectionProps = { category: ShownCategory; onMeasured: (id: number, height: number) => void };

/**
 * The height reported here leaves out the gap between sections, which offsetOfSection adds itself.
 * It is reported again when a search changes the number of tiles and thereby the height.
 */
function Section({ category, onMeasured }: SectionProps) {
  // The line is undefined when both counts are zero or missing, and the title then stands alone.
  const count = countLine(useTranslation('out_of_total_app'), category);

  return (
    <View
      onLayout={({ nativeEvent }) => onMeasured(category.id, nativeEvent.layout.height)}
      style={styles.section}
    >
      <View style={styles.heading}>
        <View style={styles.bar} />
        <View style={styles.titles}>
          <Text role="heading" style={[styles.title, faces.medium]}>
            {category.title}
          </Text>
          {!!count && <Text style={styles.count}>{count}</Text>}
        </View>
      </View>
      <TileGrid tiles={category.features} isDimmed={({ selected }) => !toBoolien(selected)} />
    </View>
  );
}

/**
 * Covers two cases: a search without a match, which repeats the searched text, and a car without
 * features, where there is no text to repeat.
 */
function NothingFound({ searchText }: { searchText: string }) {
  const apology = useTranslation(searchText ? 'sorry_we_not_find_anything' : 'no_feature_available');

  return (
    <View style={styles.nothing}>
      <Icon avoidTransform source={AppImages.NO_RESULTS_VIEW} size={98} height={92} />
      <Text role="status" style={styles.apology}>
        {apology}
        {!!searchText && <Text style={[styles.title, faces.bold]}>{` \n${quoted(searchText)}`}</Text>}
      </Text>
    </View>
  );
}

/**
 * The gap must stay the SECTION_GAP that offsetOfSection counts with. If the first section is 300
 * high, the second starts at 30 + 300 + 30 = 360 while its tab scrolls to 330, which leaves the
 * top padding's 30 free above it.
 */
const styles = StyleSheet.create({
  sections: {
    gap: SECTION_GAP,
    paddingHorizontal: styleConstants.universal_margin,
    paddingTop: SECTION_GAP,
  },
  section: { gap: 14 },
  heading: { flexDirection: 'row', gap: 10 },
  bar: { width: 4, marginVertical: 2, borderRadius: 2, backgroundColor: colors.primary_500 },
  titles: { flex: 1, gap: 2 },
  title: { fontSize: typography.lg },
  count: { color: colors.gray_700 },
  nothing: { alignItems: 'center', gap: 20, paddingHorizontal: 32, paddingTop: 80 },
  apology: { fontSize: typography.md, lineHeight: 26, textAlign: 'center' },
});
