import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { getPageInView, offsetFromStart } from '@/platform/views/paging';

/** On either side of the page in view. */
const PAGES_KEPT_READY = 3;

export type PhotoPager = ReturnType<typeof usePhotoPager>;

export function usePhotoPager(names: readonly string[]) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollViewInstance>(null);
  const [pageInView, setPageInView] = useState(0);
  const [settled, setSettled] = useState<ReadonlySet<string>>(new Set());

  // The pages that were handed `scrollSwiperTo` keep it while photos and window change.
  const current = useRef({ names, width });
  useEffect(() => {
    current.current = { names, width };
  });

  const isLoading = (page: number) => !settled.has(names[page] ?? '');
  // The first photo has the connection to itself, unless the user swipes on without it.
  const reach = pageInView === 0 && isLoading(0) ? 0 : PAGES_KEPT_READY;

  function jumpTo(page: number) {
    const { names, width } = current.current;
    scrollView.current?.scrollTo({
      x: offsetFromStart(page * width, (names.length - 1) * width),
      animated: false,
    });
  }

  return {
    names,
    width,
    scrollView,
    pageInView,
    isLoading,
    isWithinReach: (page: number) => Math.abs(page - pageInView) <= reach,
    onLoadEnd: (name: string) => setSettled((known) => (known.has(name) ? known : new Set(known).add(name))),

    // Under the photo browser the device may turn, which shifts the pages without anybody swiping.
    onScroll: (event: NativeScrollEvent) => navigation.isFocused() && setPageInView(getPageInView(event)),
    onPagesResized: () => jumpTo(pageInView),

    /** Goes by the name, because a list without repeated photos counts differently. Nobody sees it move. */
    scrollSwiperTo(_position: number, name: string | undefined) {
      const page = Math.max(current.current.names.indexOf(name ?? ''), 0);
      jumpTo(page);
      setPageInView(page);
    },
  };
}
