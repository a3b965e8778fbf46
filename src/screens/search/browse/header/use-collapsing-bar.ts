import { useCallback, useState } from 'react';
import { useTimer } from '@/helpers/use-timeout';
import { isCollapsingBarShown } from './rules';

/** As long as the toast that takes the bar's place. */
const WITHHELD_MS = 4000;

/** What comes in when the list is scrolled down: the second search bar, and the floating save button. */
export function useCollapsingBar(hasCars: boolean) {
  const [isScrolledDown, setScrolledDown] = useState(false);
  const [isWithheld, setWithheld] = useState(false);
  // A reload empties the list, which then stands at its top again.
  if (isScrolledDown && !hasCars) setScrolledDown(false);

  const timer = useTimer();

  const handleScroll = useCallback(
    (offset: number) => setScrolledDown((was) => isCollapsingBarShown(was, offset)),
    [],
  );

  const hideSearchBar = useCallback(() => {
    setWithheld(true);
    timer.start(() => setWithheld(false), WITHHELD_MS);
  }, [timer]);

  return { isShown: isScrolledDown && !isWithheld, handleScroll, hideSearchBar };
}
