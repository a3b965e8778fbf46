import type { Ref } from 'react';
import { Pressable as AnyPressable, type PressableProps as AnyProps, type ViewInstance } from 'react-native';
import { useIsMeant } from './double-tap';

export type PressableProps = AnyProps & { ref?: Ref<ViewInstance> };

/** React Native's own, which does not answer the second half of a double tap on what stood there before. */
export function Pressable({ onPress, ...rest }: PressableProps) {
  const isMeant = useIsMeant();
  return (
    <AnyPressable onPress={onPress ? (event) => isMeant(event) && onPress(event) : undefined} {...rest} />
  );
}
