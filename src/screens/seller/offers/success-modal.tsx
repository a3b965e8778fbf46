/*
 * Shows a full-screen confirmation with an animation, a bold message and a line below it. Both
 * texts arrive as translation keys. The component has no timer and no close button: it slides in
 * and out as `isVisible` changes, so the owner must end it.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppAnimations } from '@/constants/app-animations';
import { AppTheme } from '@/constants/app-theme';
import { AnimationPlayer } from '@/platform/views/animation-player';

type Props = { isVisible: boolean; text: TranslationKey; subText: TranslationKey; playAnimation?: boolean };

const { colors, typography } = AppTheme;

/** Covers the screen for as long as its owner says. */
export function SuccessModal({ isVisible, text, subText, playAnimation = true }: Props) {
  // The message is translated here because it is needed twice, as the visible text and as the
  // overlay's label. The line below stays a key and is handed to a `Text` marked `isDynamic`.
  const message = useTranslation(text);
  return (
    <Overlay visible={isVisible} animationType="slide" label={message}>
      <View style={styles.screen}>
        <AnimationPlayer
          autoPlay={playAnimation}
          source={AppAnimations.OFFER_SENT_JSON}
          style={styles.animation}
        />
        <Text style={[styles.text, faces.bold]}>{message}</Text>
        <Text isDynamic style={styles.subText}>
          {subText}
        </Text>
      </View>
    </Overlay>
  );
}

/**
 * `flex: 1` with a white background makes the content fill the overlay, so nothing behind it shows
 * through.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
    backgroundColor: colors.white,
  },
  animation: { width: 105, height: 105 },
  text: { marginTop: 24, fontSize: typography.xlg, lineHeight: 27, textAlign: 'center' },
  subText: { marginTop: 8, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
});
