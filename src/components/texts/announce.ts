import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

const waiting: string[] = [];

/** Reads a text out on phones. The browser does so by itself for the role "alert". */
export function announce(text: string) {
  // On an iPhone the next announcement cuts the last one short, so what comes at once is said as one.
  const isFirst = waiting.push(text) === 1;
  if (isFirst)
    void Promise.resolve().then(() =>
      AccessibilityInfo.announceForAccessibility(waiting.splice(0).join('\n')),
    );
}

/** Announces what a text turns into, not what stood there from the start. */
export function useAnnouncement(text: string | false | undefined, isInFront = () => true) {
  const isOpening = useRef(true);
  const tell = useEffectEvent((news: string) => {
    if (!isOpening.current && isInFront()) announce(news);
  });

  useEffect(() => {
    if (text) tell(text);
    isOpening.current = false;
  }, [text]);
}
