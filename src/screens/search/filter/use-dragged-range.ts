import { useRef, useState } from 'react';
import { restartResultLoading } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';

export type Range = readonly [lower: number, upper: number];

/** Keeps a drag to its slider: the count is void from the first move, and the owner hears of the last. */
export function useDraggedRange(settled: Range, onSettled: (range: Range) => void) {
  const dispatch = useAppDispatch();
  const [dragged, setDragged] = useState<Range>();
  // A tap on the track moves and ends before anything is drawn.
  const lastMove = useRef<Range>(undefined);

  function onMove(lower: number, upper: number) {
    if (!lastMove.current) dispatch(restartResultLoading());
    lastMove.current = [lower, upper];
    setDragged(lastMove.current);
  }

  function onPostChange() {
    if (lastMove.current) onSettled(lastMove.current);
    lastMove.current = undefined;
    setDragged(undefined);
  }

  return { range: dragged ?? settled, onMove, onPostChange };
}
