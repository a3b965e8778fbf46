import { DotLottieWorkerReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useMemo } from 'react';
import type { LottieViewProps } from './animation';

// Unless told otherwise the player fetches its engine from a public host. Its worker needs the whole address.
setWasmUrl(new URL(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'), location.href).href);

const FILL = { position: 'absolute', inset: 0 } as const;

/** Plays in a worker: starting the engine would hold up the list that shows the first animation. */
export function LottieView({ document, autoPlay, loop, resizeMode }: LottieViewProps) {
  const data = useMemo(() => JSON.stringify(document), [document]);
  return (
    <DotLottieWorkerReact
      data={data}
      autoplay={autoPlay}
      loop={loop}
      layout={{ fit: resizeMode, align: [0.5, 0.5] }}
      style={FILL}
    />
  );
}
