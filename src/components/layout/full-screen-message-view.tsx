import { StyleSheet, View } from 'react-native';
import { AppAnimations } from '@/constants/app-animations';
import { AppTheme } from '@/constants/app-theme';
import { AnimationPlayer } from '@/platform/views/animation-player';
import { Overlay } from '../dialogs/overlay';
import { Text } from '../texts/text';

const { font_weights, typography } = AppTheme;

/** A success message over the whole screen, for as long as its owner says. */
export function FullScreenMessageView({ isVisible, message }: { isVisible: boolean; message: string }) {
  return (
    <Overlay visible={isVisible} transparent={false} animationType="fade" label={message}>
      <View style={styles.screen}>
        <AnimationPlayer autoPlay loop source={AppAnimations.ALERT_SUCCESS_JSON} style={styles.animation} />
        <Text style={styles.messageTextStyle}>{message}</Text>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 54 },
  animation: { width: 140, height: 140 },
  messageTextStyle: { fontSize: typography.md, fontWeight: font_weights.fw_400, textAlign: 'center' },
});
