/*
 * Centres a card over a dimmed backdrop inside an Overlay. A layer that fills the backdrop takes
 * the presses beside the card. It is drawn before the card and so lies beneath it.
 */
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { useIsMeant } from '../buttons/double-tap';
import { Overlay, type OverlayProps } from './overlay';

type DialogProps = Pick<OverlayProps, 'visible' | 'label' | 'onRequestClose' | 'children'> & {
  /**
   * Without it a press outside is still taken, but nothing follows.
   */
  onBackdropPress?: () => void;
  backdropColor?: string;
  cardStyle?: StyleProp<ViewStyle>;
};

const { colors, tempConstant } = AppTheme;

/** A white card in the middle of the dimmed screen. */
export function Dialog({
  onBackdropPress,
  backdropColor = tempConstant.blackWithFiftyOpacity,
  cardStyle,
  children,
  ...overlay
}: DialogProps) {
  return (
    <Overlay animationType="fade" {...overlay}>
      <View style={[styles.backdrop, { backgroundColor: backdropColor }]}>
        <Outside onPress={onBackdropPress} />
        <View style={[styles.card, cardStyle]}>{children}</View>
      </View>
    </Overlay>
  );
}

function Outside({ onPress }: { onPress?: () => void }) {
  // The layer takes touches by itself rather than through Pressable, so it has to ask here, or the
  // second half of a double tap could count as a press outside.
  const isMeant = useIsMeant();
  const onRelease = (event: GestureResponderEvent) => isMeant(event) && onPress?.();
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={onRelease}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: '80%', borderRadius: 24, overflow: 'hidden', backgroundColor: colors.white },
});
