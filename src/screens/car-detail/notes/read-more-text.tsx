/*
 * Draws a text whole when it is short enough, and otherwise its first words followed by a link for
 * the rest.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { faces } from '@/components/texts/faces';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { firstWords } from './rules';

type ReadMoreTextProps = {
  text?: string;
  numberOfWords: number;
  /** Without it, a tap on "More" goes to whatever holds the text. */
  onReadMorePress?: () => void;
  style?: StyleProp<TextStyle>;
};

export function ReadMoreText({ text = '', numberOfWords, onReadMorePress, style }: ReadMoreTextProps) {
  // Undefined means that nothing had to be cut. With a limit of 16, a text of 16 words is drawn
  // whole and one of 17 ends in "... more".
  const shortened = firstWords(text, numberOfWords);
  if (shortened === undefined) return <Text style={[styles.text, style]}>{text.trimEnd()}</Text>;

  // The caller's `style` overrides the base style, but the link's own colour and weight come after
  // it, so the link still stands out.
  return (
    <Text style={[styles.text, style]}>
      {`${shortened}... `}
      <InlineLink isDynamic onPress={onReadMorePress} style={[styles.text, style, styles.more, faces.bold]}>
        more
      </InlineLink>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, lineHeight: 20 },
  more: { color: AppTheme.colors.primary_500 },
});
