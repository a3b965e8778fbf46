import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useIsMeant } from '../buttons/double-tap';
import { Text, type TextProps } from './text';

// A text hands on all that it does not know, and a press only here.
const PressedText: ComponentType<TextProps & { onPress: (event: GestureResponderEvent) => void }> = Text;

/** Words within a text that lead somewhere. */
export function InlineLink({ onPress, ...rest }: TextProps & { onPress: () => void }) {
  const isMeant = useIsMeant();
  return <PressedText role="link" onPress={(event) => isMeant(event) && onPress()} {...rest} />;
}
