import type { Ref } from 'react';
import {
  Pressable as AnyPressable,
  type PressableProps as AnyProps,
  type KeyDownEvent,
  type ViewInstance,
} from 'react-native';
import { userActs } from '@/platform/device/user-acts';
import { useIsMeant } from './double-tap';

export type PressableProps = Omit<AnyProps, 'onPress'> & { ref?: Ref<ViewInstance>; onPress?: () => void };

/** React Native's own, which does not answer the second half of a double tap on what stood there before. */
export function Pressable({ onPress, ...rest }: PressableProps) {
  const isMeant = useIsMeant();

  function pressOnSpace(event: KeyDownEvent) {
    const { key, repeat } = event.nativeEvent;
    if (key !== ' ') return;
    event.preventDefault();
    if (repeat) return;
    userActs.note();
    onPress?.();
  }

  return (
    <AnyPressable
      onPress={onPress ? (event) => isMeant(event) && onPress() : undefined}
      // In the browser only a button answers the space bar by itself.
      onKeyDown={rest.role === 'button' || rest.disabled ? undefined : pressOnSpace}
      {...rest}
    />
  );
}
