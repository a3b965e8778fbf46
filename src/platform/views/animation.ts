import type { AnimationObject } from 'lottie-react-native';

export type Animation = {
  /** Width over height, known before the document arrives so that nothing jumps. */
  aspectRatio: number;
  /** Whether it repeats where the screen does not say: loaders do, a tick plays once. */
  repeats: boolean;
  load: () => Promise<{ default: AnimationObject }>;
};

export type Playback = {
  autoPlay: boolean;
  loop: boolean;
  resizeMode: 'contain' | 'cover';
};

export type LottieViewProps = Playback & { document: AnimationObject };
