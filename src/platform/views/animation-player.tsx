import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Animation, Playback } from './animation';
import { useLoaded } from './use-loaded';

type Props = Partial<Playback> & {
  source: Animation;
  /** A width or a height is enough: the other follows the document. */
  style?: StyleProp<ViewStyle>;
};

// Too heavy for the start bundle, so it is fetched beside the first document.
const loadPlayer = () => import('./lottie-view');

export function AnimationPlayer({
  source,
  style,
  autoPlay = true,
  loop = source.repeats,
  resizeMode = 'contain',
}: Props) {
  const LottieView = useLoaded(loadPlayer)?.LottieView;
  const document = useLoaded(source.load)?.default;
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const hasBothSides = width !== undefined && height !== undefined;

  return (
    <View aria-hidden style={[!hasBothSides && { aspectRatio: source.aspectRatio }, style]}>
      {LottieView && document && (
        <LottieView document={document} autoPlay={autoPlay} loop={loop} resizeMode={resizeMode} />
      )}
    </View>
  );
}
