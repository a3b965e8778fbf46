/*
 * Draws a centred text of at most two lines in a container that is there even without a text, so
 * that an empty label can still hold its place among its neighbours.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../texts/text';

export type DottedLineViewProps = {
  bottomText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  bottomTextStyles?: StyleProp<TextStyle>;
};

/** One of the labels that a screen lines up under a track. */
export function DottedLineView({ bottomText, containerStyle, bottomTextStyles }: DottedLineViewProps) {
  // The `!!` matters for an empty string, which React Native would otherwise find outside a
  // `Text`.
  return (
    <View style={[styles.dottedContainerStyle, containerStyle]}>
      {!!bottomText && (
        <Text numberOfLines={2} style={[styles.bottomTextStyle, bottomTextStyles]}>
          {bottomText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dottedContainerStyle: { alignItems: 'center' },
  bottomTextStyle: { marginTop: 20, marginHorizontal: 4, textAlign: 'center' },
});
