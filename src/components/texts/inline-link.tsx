import type { GestureResponderEvent } from 'react-native';
import { useIsMeant } from '../buttons/double-tap';
import { Text, type TextProps } from './text';

/** Words within a text that lead somewhere. */
export function InlineLink({ onPress, ...rest }: Omit<TextProps, 'onPress'> & { onPress: () => void }) {
  const isMeant = useIsMeant();
  return (
    <Text role="link" onPress={(event: GestureResponderEvent) => isMeant(event) && onPress()} {...rest} />
  );
}
