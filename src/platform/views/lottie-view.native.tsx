/*
 * Hands the document to the native player, stretched over its parent, with the playback options
 * passed on unchanged.
 */
import NativeLottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { LottieViewProps } from './animation';

export function LottieView({ document, ...playback }: LottieViewProps) {
  return <NativeLottieView source={document} style={StyleSheet.absoluteFill} {...playback} />;
}
