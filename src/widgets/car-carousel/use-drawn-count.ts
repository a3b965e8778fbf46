import { useEffect, useState } from 'react';

const PER_FRAME = 3;

/** Most strips are never moved. So the cards in view are drawn at once, the rest a few a frame after `drawRest`. */
export function useDrawnCount(total: number, inView: number) {
  const [drawn, setDrawn] = useState(0);
  // More come into view when the phone is turned.
  const count = Math.max(drawn, inView + 1);
  const [isRestWanted, setRestWanted] = useState(false);

  useEffect(() => {
    if (!isRestWanted || count >= total) return;
    const frame = requestAnimationFrame(() => setDrawn(count + PER_FRAME));
    return () => cancelAnimationFrame(frame);
  }, [isRestWanted, count, total]);

  return { count, drawRest: () => setRestWanted(true) };
}
