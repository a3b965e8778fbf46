/*
 * Shows the success fee line as small centred text, and takes up no space when there is no line to
 * show.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/texts/text';
import { useLateTexts } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { type FeeLine, successFeeLine } from './rules';

type SuccessFeeViewProps = FeeLine & {
  style?: StyleProp<ViewStyle>;
  /** Not for the last-price wording. */
  textStyle?: StyleProp<TextStyle>;
};

/** What a sale at this price costs in success fee, and what the seller keeps. */
export function SuccessFeeView({ style, textStyle, ...fee }: SuccessFeeViewProps) {
  // Called for its effect alone. It must stay above the early return, because hooks have to run in
  // the same order on each render.
  useLateTexts();
  const line = successFeeLine(fee);
  if (!line) return null;

  // With `forLastPrice` the second entry is false, which a style list ignores; otherwise
  // `textStyle` overrides the shared look.
  return (
    <View style={[styles.container, style]}>
      <Text style={[successFeeText, !fee.forLastPrice && textStyle]}>{line}</Text>
    </View>
  );
}

export const successFeeText: TextStyle = {
  color: AppTheme.colors.gray_700,
  fontSize: AppTheme.typography.sm,
  lineHeight: 18,
  textAlign: 'center',
};

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch', marginTop: 12 },
});
