import { type ComponentType, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Animation, LottieViewProps, Playback } from './animation';

type Props = Partial<Playback> & {
  source: Animation;
  /** A width or a height is enough: the other follows the document. */
  style?: StyleProp<ViewStyle>;
};

type Loaded = {
  source: Animation;
  document: LottieViewProps['document'];
  LottieView: ComponentType<LottieViewProps>;
};

export function AnimationPlayer({
  source,
  style,
  autoPlay = true,
  loop = true,
  resizeMode = 'contain',
}: Props) {
  const loaded = useLoaded(source);
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const hasBothSides = width !== undefined && height !== undefined;

  return (
    <View aria-hidden style={[!hasBothSides && { aspectRatio: source.aspectRatio }, style]}>
      {loaded && (
        // The players read `autoPlay` only when they mount.
        <loaded.LottieView
          key={String(autoPlay)}
          document={loaded.document}
          autoPlay={autoPlay}
          loop={loop}
          resizeMode={resizeMode}
        />
      )}
    </View>
  );
}

/** The player is too heavy for the start bundle, so it is fetched together with the first document. */
function useLoaded(source: Animation) {
  const [loaded, setLoaded] = useState<Loaded>();

  useEffect(() => {
    let isWanted = true;
    Promise.all([source.load(), import('./lottie-view')]).then(
      ([{ default: document }, { LottieView }]) => isWanted && setLoaded({ source, document, LottieView }),
      // An animation only decorates: without it, its box stays empty.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  return loaded?.source === source ? loaded : undefined;
}
