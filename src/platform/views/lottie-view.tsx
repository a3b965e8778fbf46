import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useMemo } from 'react';
import type { LottieViewProps } from './animation';

// Unless told otherwise the player fetches its engine from a public host.
setWasmUrl(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'));

const FILL = { position: 'absolute', inset: 0 } as const;

export function LottieView({ document, autoPlay, loop, resizeMode }: LottieViewProps) {
  const data = useMemo(() => JSON.stringify(document), [document]);
  return (
    <DotLottieReact
      data={data}
      autoplay={autoPlay}
      loop={loop}
      layout={{ fit: resizeMode, align: [0.5, 0.5] }}
      style={FILL}
    />
  );
}
