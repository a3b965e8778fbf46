/*
 * Plays an animation in the browser with lottie's light player. An observer builds it on first
 * sight, pauses it out of sight and resumes it on return; a changed document or option destroys it
 * and starts over.
 */
import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { LottieViewProps } from './animation';

const FILL = { position: 'absolute', inset: 0 } as const;
const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export function LottieView({ document, autoPlay, loop, resizeMode }: LottieViewProps) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const container = frame.current as HTMLDivElement;
    let animation: AnimationItem | undefined;
    // Built when it is first seen, after the screen around it has been drawn. Out of sight it rests.
    const sight = new IntersectionObserver((changes) => {
      // Several changes can come in one batch, and the last is the current state. Before the first
      // sight there is no animation to pause.
      if (!changes.at(-1)?.isIntersecting) return animation?.pause();
      animation ??= lottie.loadAnimation({
        container,
        animationData: document,
        autoplay: false,
        loop,
        rendererSettings: { preserveAspectRatio: FITS[resizeMode] },
      });
      // The loader's own autoplay is off, so this one call both starts and resumes.
      if (autoPlay) animation.play();
    });
    sight.observe(container);
    return () => {
      sight.disconnect();
      animation?.destroy();
    };
  }, [document, autoPlay, loop, resizeMode]);

  return <div ref={frame} style={FILL} />;
}
