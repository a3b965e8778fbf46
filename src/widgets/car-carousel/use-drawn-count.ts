import { useEffect, useState } from 'react';

const PER_FRAME = 3;

/** Most strips are never moved. So the cards in view are drawn at once, the rest a few a frame after `drawRest`. */
export function useDrawnCount(total: number, inView: number) {
  const [count, setCount] = useState(inView + 1);
  const [isRestWanted, setRestWanted] = useState(false);

  useEffect(() => {
    if (!isRestWanted || count >= total) return;
    const frame = requestAnimationFrame(() => setCount(count + PER_FRAME));
    return () => cancelAnimationFrame(frame);
  }, [isRestWanted, count, total]);

  return { count, drawRest: () => setRestWanted(true) };
}
