import { type PressableProps, View, type ViewProps } from 'react-native';
import { Pressable } from './pressable';

export type PressAreaProps = Omit<ViewProps, 'hitSlop'> & {
  onPress?: () => void;
  hitSlop?: PressableProps['hitSlop'];
  disabled?: boolean;
};

/** A button without press feedback. With nothing to do it is a plain view, and no stop for the keyboard. */
export function PressArea({ onPress, hitSlop, disabled, ...rest }: PressAreaProps) {
  if (!onPress) return <View {...rest} />;
  return <Pressable role="button" hitSlop={hitSlop} disabled={disabled} onPress={onPress} {...rest} />;
}
