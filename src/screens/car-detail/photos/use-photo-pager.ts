import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { offsetFromStart } from '@/platform/views/paging';

/** On either side of the page in view. */
const PAGES_KEPT_READY = 3;

export type PhotoPager = ReturnType<typeof usePhotoPager>;

export function usePhotoPager(names: readonly string[]) {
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

  return {
    names,
    width,
    scrollView,
    pageInView,
    setPageInView,
    isLoading,
    isWithinReach: (page: number) => Math.abs(page - pageInView) <= reach,
    onLoadEnd: (name: string) => setSettled((known) => (known.has(name) ? known : new Set(known).add(name))),

    /** Goes by the name, because a list without repeated photos counts differently. Nobody sees it move. */
    scrollSwiperTo(_position: number, name: string | undefined) {
      const { names, width } = current.current;
      const page = Math.max(names.indexOf(name ?? ''), 0);
      scrollView.current?.scrollTo({
        x: offsetFromStart(page * width, (names.length - 1) * width),
        animated: false,
      });
      setPageInView(page);
    },
  };
}
