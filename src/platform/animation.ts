import type { AnimationObject } from 'lottie-react-native';

export type Animation = {
  /** Width over height, known before the document arrives so that nothing jumps. */
  aspectRatio: number;
  load(): Promise<{ default: AnimationObject }>;
};

export type Playback = {
  autoPlay: boolean;
  loop: boolean;
  resizeMode: 'contain' | 'cover';
};

export type LottieViewProps = Playback & { document: AnimationObject };
