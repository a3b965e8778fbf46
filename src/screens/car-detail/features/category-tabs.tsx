/*
 * Draws the horizontal strip of category tabs and keeps the active one in view. The parent owns
 * the active position: a press only reports upwards, and the new position comes back as a prop.
 * When it changes, an effect scrolls the strip by the tab widths gathered during layout, unless
 * the change came from a press on that very tab.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { offsetFromStart } from '@/platform/views/paging';
import { type ShownCategory, sum } from './rules';

type CategoryTabsProps = {
  categories: readonly ShownCategory[];
  /**
   * A position in `categories`, not a category's id.
   */
  activeTab: number;
  onTabPress: (position: number) => void;
};

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;
const GAP = 8;

export function CategoryTabs({ categories, activeTab, onTabPress }: CategoryTabsProps) {
  const strip = useRef<ScrollViewInstance>(null);
  // The position last pressed, until the next change of tab uses it up.
  const tapped = useRef<number>(undefined);
  // Keyed by category id. Writing to the map causes no render, which is fine because widths are
  // read only when the strip is about to scroll.
  const [widths] = useState(() => new Map<number, number>());
  const { width: windowWidth } = useWindowDimensions();

  // As an effect event this reads the latest categories, widths and window width without being run
  // by their changes; only a new active tab moves the strip.
  const bringIntoView = useEffectEvent((position: number) => {
    const wasTapped = tapped.current === position;
    tapped.current = undefined;
    if (wasTapped) return;
    const steps = categories.map(({ id }) => (widths.get(id) ?? 0) + GAP);
    // The furthest the strip can scroll. The last tab has no gap after it, hence the subtraction.
    // With widths of 100, 120 and 90, a margin of 16 and a window of 300, the steps add up to 334,
    // the content is 334 - 8 + 32 = 358 wide and the overflow 58. The second tab would need 108,
    // so it is held to 58.
    const overflow = Math.max(sum(steps) - GAP + 2 * MARGIN - windowWidth, 0);
    const distance = Math.min(sum(steps.slice(0, position)), overflow);
    strip.current?.scrollTo({ x: offsetFromStart(distance, overflow), animated: true });
  });
  useEffect(() => bringIntoView(activeTab), [activeTab]);

  // Stands below the hooks, which must run in the same order on each render.
  if (categories.length === 0) return null;

  return (
    <ScrollView
      horizontal
      ref={strip}
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {categories.map(({ id, title, selected = '', total = '' }, position) => {
        const isActive = position === activeTab;
        return (
          <PressArea
            key={id}
            role="tab"
            aria-selected={isActive}
            onLayout={({ nativeEvent }) => widths.set(id, nativeEvent.layout.width)}
            onPress={() => {
              // Lets the effect know that this tab was under the finger, so the strip stays still.
              tapped.current = position;
              onTabPress(position);
            }}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            <Text style={[faces.medium, isActive && styles.activeTitle]}>{title}</Text>
            <View style={styles.badge}>
              <Text style={[styles.count, faces.medium]}>{`${selected}/${total}`}</Text>
            </View>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default; both zeros hold the strip to the height of its tabs.
 * The gap and side padding are also part of the overflow sum above.
 */
const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  tabs: { gap: GAP, paddingHorizontal: MARGIN, paddingVertical: 12 },
  tab: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 14,
    paddingEnd: 8,
    borderRadius: 18,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  activeTab: { borderColor: colors.primary_500, backgroundColor: colors.primary_500 },
  activeTitle: { color: colors.white },
  badge: {
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 10,
    backgroundColor: colors.primary_100,
  },
  count: { color: colors.primary_500, fontSize: typography.xs },
});
