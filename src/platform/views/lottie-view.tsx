import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import type { LottieViewProps } from './animation';

const FILL = { position: 'absolute', inset: 0 } as const;
const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export function LottieView({ document, autoPlay, loop, resizeMode }: LottieViewProps) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: frame.current as HTMLDivElement,
      animationData: document,
      autoplay: autoPlay,
      loop,
      rendererSettings: { preserveAspectRatio: FITS[resizeMode] },
    });
    return () => animation.destroy();
  }, [document, autoPlay, loop, resizeMode]);

  return <div ref={frame} style={FILL} />;
}
