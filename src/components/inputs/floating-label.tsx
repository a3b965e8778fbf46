/*
 * Draws the label of a text field and glides it between the middle of the field and its top border
 * whenever `isRaised` changes. The font size switches at once; only the position is animated.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { glide } from '../motion';
import { Text } from '../texts/text';

type FloatingLabelProps = {
  text: string;
  /** On the field's top border instead of inside it. */
  isRaised: boolean;
  fieldHeight: number;
  style: StyleProp<TextStyle>;
};

const { colors, typography } = AppTheme;
const LINE_HEIGHT = 18;

export function FloatingLabel({ text, isRaised, fieldHeight, style }: FloatingLabelProps) {
  // The label's line of 18 starts 9 above the field, so 0 centres it on the border. In a field 48
  // high, 24 centres it inside.
  const toValue = isRaised ? 0 : fieldHeight / 2;
  // Created once at the first position, so a field that opens with a value shows its label already
  // raised.
  const [translateY] = useState(() => new Animated.Value(toValue));
  useEffect(() => glide(translateY, toValue, 150).start(), [translateY, toValue]);

  // The input carries the same words as its name.
  return (
    <Animated.View aria-hidden style={[styles.place, { transform: [{ translateY }] }]}>
      <Text
        numberOfLines={1}
        style={[styles.text, { fontSize: isRaised ? typography.sm : typography.md }, style]}
      >
        {text}
      </Text>
    </Animated.View>
  );
}

/**
 * The white background hides the border behind the raised text. The row keeps it as narrow as the
 * words. Without `pointerEvents: 'none'` the label would catch taps meant for the input.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: -LINE_HEIGHT / 2,
    start: 17,
    end: 17,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  text: { flexShrink: 1, paddingHorizontal: 6, lineHeight: LINE_HEIGHT, backgroundColor: colors.white },
});
