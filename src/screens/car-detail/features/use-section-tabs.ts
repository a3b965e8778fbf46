/*
 * Holds the active tab and the page's ref, and translates between the two. Sections must report
 * their heights first; after that a tap scrolls the page, and scroll events set the tab.
 */
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { offsetOfSection, type ShownCategory, sectionInView } from './rules';

export const SCROLL_EVENT_MS = 500;

/** Keeps the highlighted tab and the page's scrolling in step. */
export function useSectionTabs(categories: readonly ShownCategory[]) {
  const page = useRef<ScrollViewInstance>(null);
  const [activeTab, setActiveTab] = useState(0);
  const [measured] = useState(() => new Map<number, number>());
  const isTapped = useRef(false);
  // Heights in the order now shown. The map is keyed by id, so it outlives a search that shifts
  // positions.
  const heights = () => categories.map(({ id }) => measured.get(id) ?? 0);

  return {
    page,
    activeTab,
    onSectionLayout: (id: number, height: number) => measured.set(id, height),

    reset() {
      isTapped.current = false;
      setActiveTab(0);
      page.current?.scrollTo({ y: 0, animated: false });
    },

    tabHandler(position: number) {
      isTapped.current = true;
      setActiveTab(position);
      page.current?.scrollTo({ y: offsetOfSection(heights(), position), animated: true });
    },

    toggleHeader({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // A section without a height would count as 0 and pull the later offsets up, giving the
      // wrong tab.
      const isMeasured = categories.length > 0 && categories.every(({ id }) => measured.has(id));
      // The first event after a tap comes from the page's way to that section.
      if (isMeasured && !isTapped.current) setActiveTab(sectionInView(heights(), nativeEvent, activeTab));
      isTapped.current = false;
    },
  };
}
