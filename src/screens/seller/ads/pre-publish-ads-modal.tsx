/*
 * Shows a dialog with three steps side by side, a track of dots and lines under them, and a text
 * of explanation. Nothing in it depends on a particular ad: the steps and their states are fixed.
 * It keeps no state either, so the caller opens it with `modalShown` and has to close it in
 * `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';

const { colors, typography } = AppTheme;

/**
 * Each state also serves as the React key of its step, so it may occur only once. The track is
 * written out by hand in the same order, and a change here needs the same change there.
 */
const STEPS: { lines: TranslationKey[]; state: 'done' | 'current' | 'pending' }[] = [
  { lines: ['step_text_1', 'step_text_2'], state: 'done' },
  { lines: ['step_text_3', 'step_text_4'], state: 'current' },
  { lines: ['step_text_5', 'step_text_6'], state: 'pending' },
];

/** Tells where an ad stands that waits for its inspection. */
export function PrePublishAdsModal({ modalShown, onPress }: { modalShown: boolean; onPress: () => void }) {
  const translate = useTranslate();

  // The two lines of a step are translated one by one and joined with a line break, so the break
  // falls at the same place at any width.
  return (
    <GeneralConfirmationModel
      hideText
      hideSecondaryButton
      modalShown={modalShown}
      primaryButtonText={translate('finance_eligibility_14')}
      onPrimaryBtnPress={onPress}
      containerStyles={styles.card}
    >
      <View style={styles.row}>
        {STEPS.map(({ lines, state }) => (
          <Text key={state} style={[styles.step, faces.bold, state === 'pending' && styles.pendingStep]}>
            {lines.map((line) => translate(line)).join('\n')}
          </Text>
        ))}
      </View>
      <View style={[styles.row, styles.track]}>
        <View style={styles.margin} />
        <View style={[styles.dot, styles.doneDot]} />
        <View style={styles.line} />
        <View style={styles.currentDot} />
        <View style={[styles.line, styles.pendingLine]} />
        <View style={[styles.dot, styles.pendingDot]} />
        <View style={styles.margin} />
      </View>
      <Text isDynamic style={styles.info}>
        pre_portal_info
      </Text>
    </GeneralConfirmationModel>
  );
}

/**
 * On a row 300 wide the dots take 12 + 20 + 12 = 44, which leaves 256 for six shares of about
 * 42.7. The middle dot is then centred at 150, exactly under its step, and the first at about
 * 48.7, where its step is centred at 50.
 */
const styles = StyleSheet.create({
  card: { width: '86%', borderRadius: 20 },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  step: { flex: 1, fontSize: typography.sm, lineHeight: 17, textAlign: 'center' },
  pendingStep: { color: colors.gray_600 },
  track: { marginTop: 12 },
  // Half a line at each end puts every dot under its step.
  margin: { flex: 1 },
  line: { flex: 2, height: 2, backgroundColor: colors.primary_400 },
  pendingLine: { backgroundColor: colors.primary_200 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  doneDot: { backgroundColor: colors.primary_400 },
  currentDot: { width: 20, height: 20, borderRadius: 10, backgroundColor: colors.green },
  pendingDot: { borderWidth: 2, borderColor: colors.primary_200 },
  info: { marginTop: 24, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
});
