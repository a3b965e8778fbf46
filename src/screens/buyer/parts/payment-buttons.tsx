/*
 * Offers cash and finance as two pills, one of them chosen. The choice belongs to the parent:
 * `paymentMode` comes in, a press goes out through `onChange`, and the pills change only when the
 * parent passes the new mode back. `disabled` blocks both, while `isFinanceUnavailable` blocks
 * finance alone and gives it another label and a grey look.
 */
import { StyleSheet, View } from 'react-native';
import { Choice, choiceColor } from '@/components/buttons/choice';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppTheme } from '@/constants/app-theme';

export type PaymentMode = 'cash' | 'finance';

type Props = {
  /**
   * Keyed by every mode, so a mode added to `PaymentMode` does not compile until it has a label.
   */
  labels: Record<PaymentMode, TranslationKey>;
  paymentMode: PaymentMode;
  /**
   * Does not move the choice to cash by itself. With `paymentMode` at "finance" that pill stays
   * the chosen one though it cannot be pressed, so the parent has to keep the two in agreement.
   */
  isFinanceUnavailable: boolean;
  /** A second line for the finance button, while it is chosen. */
  financeNote?: string;
  disabled?: boolean;
  onChange: (mode: PaymentMode) => void;
};

const { colors, styleConstants, typography } = AppTheme;

export function PaymentButtons({
  labels,
  paymentMode,
  isFinanceUnavailable,
  financeNote,
  disabled,
  onChange,
}: Props) {
  // One flag drives both pills, so they can never be both chosen or both empty.
  const isFinance = paymentMode === 'finance';

  // `!!financeNote` turns an empty note into `false`, which renders nothing, where the empty
  // string itself would be passed on as a child.
  return (
    <View role="radiogroup" aria-label={useTranslation('filter_label_5')} style={styles.row}>
      <Choice isChosen={!isFinance} disabled={disabled} onPress={() => onChange('cash')} style={styles.pill}>
        <Text isDynamic style={[styles.label, faces.medium, choiceColor(!isFinance)]}>
          {labels.cash}
        </Text>
      </Choice>
      <Choice
        isChosen={isFinance}
        disabled={disabled || isFinanceUnavailable}
        onPress={() => onChange('finance')}
        style={[styles.pill, isFinanceUnavailable && styles.unavailable]}
      >
        <Text
          isDynamic
          style={[styles.label, faces.medium, isFinanceUnavailable ? styles.greyed : choiceColor(isFinance)]}
        >
          {isFinanceUnavailable ? 'callback_text_3' : labels.finance}
        </Text>
        {isFinance && !!financeNote && <Text style={styles.note}>{financeNote}</Text>}
      </Choice>
    </View>
  );
}

/**
 * `flex: 1` gives both pills the same width, whatever the length of their labels. `greyed` follows
 * `label` in the style list, so its smaller font size wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  pill: { flex: 1, height: styleConstants.button_height, justifyContent: 'center', borderRadius: 24 },
  unavailable: { backgroundColor: colors.gray_100 },
  label: { fontSize: typography.md, lineHeight: 18, textAlign: 'center' },
  greyed: { color: colors.gray_600, fontSize: typography.sm },
  note: { color: colors.gray_700, fontSize: typography.xs, lineHeight: 13, textAlign: 'center' },
});
