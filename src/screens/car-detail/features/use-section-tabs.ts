import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { isCloseToBottom, offsetOfSection, type ShownCategory, sectionAtOffset } from './rules';

export const SCROLL_EVENT_MS = 500;

/** Keeps the highlighted tab and the page's scrolling in step. */
export function useSectionTabs(categories: readonly ShownCategory[], isSearching: boolean) {
  const page = useRef<ScrollViewInstance>(null);
  const [activeTab, setActiveTab] = useState(0);
  const [measured] = useState(() => new Map<number, number>());
  const tap = useRef<{ position: number; firstScrollAt?: number }>(undefined);
  const heights = () => categories.map(({ id }) => measured.get(id) ?? 0);

  // A tap outlasts the first scroll event that it causes. The last tab's lasts longer: its section may stop short of the top.
  function isHeldByTap() {
    if (!tap.current) return false;
    const { position, firstScrollAt } = tap.current;
    tap.current.firstScrollAt ??= Date.now();
    if (firstScrollAt === undefined) return true;
    return position === categories.length - 1 && Date.now() - firstScrollAt < SCROLL_EVENT_MS;
  }

  return {
    page,
    activeTab,
    onSectionLayout: (id: number, height: number) => measured.set(id, height),

    reset() {
      tap.current = undefined;
      setActiveTab(0);
      page.current?.scrollTo({ y: 0, animated: false });
    },

    tabHandler(position: number) {
      tap.current = { position };
      setActiveTab(position);
      page.current?.scrollTo({ y: offsetOfSection(heights(), position, isSearching), animated: true });
    },

    toggleHeader({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const isMeasured = categories.length > 0 && categories.every(({ id }) => measured.has(id));
      if (!isMeasured || isHeldByTap() || isCloseToBottom(nativeEvent)) return;
      setActiveTab(sectionAtOffset(heights(), nativeEvent.contentOffset.y));
    },
  };
}
