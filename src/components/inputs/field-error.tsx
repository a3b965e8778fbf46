import type { StyleProp, TextStyle } from 'react-native';
import { useAnnouncement } from '../texts/announce';
import { Text } from '../texts/text';

type Props = { children?: string | false; style?: StyleProp<TextStyle> };

/** What is wrong with the field above it. Shown as given; nothing without a text. */
export function FieldError({ children, style }: Props) {
  useAnnouncement(children);
  if (!children) return null;
  return (
    <Text role="alert" style={style}>
      {children}
    </Text>
  );
}
