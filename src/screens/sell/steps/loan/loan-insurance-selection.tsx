/*
 * Draws the loan step of the sell flow: a yes or no question and, after a Yes, the remaining
 * amount, who settles the loan and, where the buyer has to, a note on the seller agreement. It
 * holds no state of its own; the answers and their setters come from useLoan, which also decides
 * whether the step can be submitted. StepScreen supplies the frame and calls handleSubmit. An
 * amount that is not a plain number shows its error only after a submit, and the error goes when
 * the field gets the focus or the first question is answered.
 */
import { StyleSheet, View } from 'react-native';
import { Choice } from '@/components/buttons/choice';
import { RadioMark } from '@/components/buttons/radio-mark';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import { englishCurrency } from '@/helpers/units';
import { chosenText } from '../../parts/chosen-text';
import { Question, YesOrNo } from '../question';
import { StepScreen } from '../step-screen';
import { useLoan } from './use-loan';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

/**
 * The first of each pair is stored and sent as the settlement, the second is only shown, so a
 * label can be reworded without touching saved ads.
 */
const SETTLEMENTS = [
  ['canSettle', 'I can arrange cash to settle the loan myself'],
  ['needsToTransfer', 'I cannot settle the loan myself, the buyer will need to'],
] as const;

/**
 * hasLoan is undefined until the question is answered, so at first neither choice is marked and
 * the loan's own questions stay hidden. Going from Yes to No hides them again and empties them, so
 * a later Yes starts with a blank amount and no settlement.
 */
export function LoanInsuranceSelection() {
  const { step, answers, ...loan } = useLoan();

  return (
    <StepScreen
      title="Loan & insurance details"
      step={step}
      number={5}
      canSubmit={loan.canSubmit}
      onSubmit={loan.handleSubmit}
    >
      <YesOrNo
        question="Do you have an outstanding loan on your car?"
        answer={answers.hasLoan}
        onAnswer={loan.answer}
      />
      {answers.hasLoan && (
        <>
          <Question>What is the approximate loan amount remaining?</Question>
          <InputFieldWithLabel
            placeholder="Enter loan amount"
            keyboardType="number-pad"
            autoCapitalize="none"
            maxLength={12}
            value={answers.loanAmount}
            editable={!step.isUpdating}
            onChangeText={loan.setAmount}
            onFocus={loan.clearError}
            errorMessage={loan.isLoanAmountError ? 'Loan amount value must only contain numbers.' : undefined}
            containerStyle={styles.amount}
            leftIcon={
              <View style={styles.currency}>
                <Icon avoidTransform source={AppIcons.INPUT_PRICE_ICON} size={20} />
                <Text style={[styles.label, faces.medium]}>{englishCurrency()}</Text>
              </View>
            }
          />
          <Question>Will you settle the loan before transferring ownership of the car?</Question>
          <View role="radiogroup" style={styles.settlements}>
            {SETTLEMENTS.map(([value, label]) => (
              <Settlement
                key={value}
                label={label}
                isChosen={answers.settledBy === value}
                onPress={() => loan.toggleLoanSettlement(value)}
              />
            ))}
          </View>
          {answers.settledBy === 'needsToTransfer' && (
            <Text style={styles.note}>
              {`A legal seller agreement will be required upon sale which Rovendix can arrange (${formatPrice(525, 'en')})`}
            </Text>
          )}
        </>
      )}
    </StepScreen>
  );
}

/**
 * A row does not know of the others: the parent compares answers.settledBy with each value, so at
 * most one is marked, and none while it is ''. Pressing the marked row sets the same value again
 * and does not clear it.
 */
function Settlement({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress(): void }) {
  return (
    <Choice isChosen={isChosen} onPress={onPress} style={styles.row}>
      <RadioMark isChosen={isChosen} />
      <Text style={[styles.label, styles.rowLabel, chosenText(isChosen)]}>{label}</Text>
    </Choice>
  );
}

/**
 * The rows have a least height and not a fixed one, so a long label that wraps can make its row
 * taller.
 */
const styles = StyleSheet.create({
  amount: { marginHorizontal: MARGIN, marginBottom: 0 },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: typography.md },
  settlements: { gap: 10, marginHorizontal: MARGIN },
  row: { minHeight: 56, flexDirection: 'row', gap: 12 },
  rowLabel: { flex: 1, lineHeight: 20 },
  note: { margin: MARGIN, color: colors.gray_700, fontSize: typography.sm, lineHeight: 18 },
});
