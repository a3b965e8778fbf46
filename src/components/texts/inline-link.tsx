import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useIsMeant } from '../buttons/double-tap';
import { Text, type TextProps } from './text';

// A text hands on all that it does not know, and a press only here.
const PressedText: ComponentType<TextProps & { onPress: (event: GestureResponderEvent) => void }> = Text;

/** Words within a text that lead somewhere. With nothing to do they are plain text. */
export function InlineLink({ onPress, ...rest }: TextProps & { onPress?: () => void }) {
  const isMeant = useIsMeant();
  if (!onPress) return <Text {...rest} />;
  return <PressedText role="link" onPress={(event) => isMeant(event) && onPress()} {...rest} />;
}
