import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import { Question, YesOrNo } from '../question';
import { StepScreen } from '../step-screen';
import { useLoan } from './use-loan';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

const SETTLEMENTS = [
  ['canSettle', 'I can arrange cash to settle the loan myself'],
  ['needsToTransfer', 'I cannot settle the loan myself, the buyer will need to'],
] as const;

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
            onChangeText={loan.setAmount}
            onFocus={loan.clearError}
            errorMessage={loan.isLoanAmountError ? 'Loan amount value must only contain numbers.' : undefined}
            containerStyle={styles.amount}
            leftIcon={
              <View style={styles.currency}>
                <Icon avoidTransform source={AppIcons.INPUT_PRICE_ICON} size={20} />
                <Text style={[styles.label, faces.medium]}>AED</Text>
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
              A legal seller agreement will be required upon sale which Rovendix can arrange (AED 525)
            </Text>
          )}
        </>
      )}
    </StepScreen>
  );
}

function Settlement({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress(): void }) {
  return (
    <PressArea
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosenRow]}
    >
      {isChosen ? (
        <Icon avoidTransform source={AppIcons.OK_BLUE_ICON} size={22} />
      ) : (
        <View style={styles.hollow} />
      )}
      <Text style={[styles.label, styles.rowLabel, isChosen && styles.chosenLabel]}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  amount: { marginHorizontal: MARGIN, marginBottom: 0 },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: typography.md },
  settlements: { gap: 10, marginHorizontal: MARGIN },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.gray_300,
  },
  chosenRow: { borderColor: colors.primary_400 },
  hollow: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1.5,
    borderColor: UIConstants.kNewSilverColor,
  },
  rowLabel: { flex: 1, lineHeight: 20 },
  chosenLabel: { color: colors.primary_400 },
  note: { margin: MARGIN, color: colors.gray_700, fontSize: typography.sm, lineHeight: 18 },
});
