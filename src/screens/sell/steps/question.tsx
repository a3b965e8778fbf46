import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function Question({ children }: { children: string }) {
  return <Text style={[styles.question, faces.medium]}>{children}</Text>;
}

type YesOrNoProps = { question: string; answer: boolean | undefined; onAnswer(answer: boolean): void };

export function YesOrNo({ question, answer, onAnswer }: YesOrNoProps) {
  return (
    <>
      <Question>{question}</Question>
      <View role="radiogroup" aria-label={question} style={styles.choices}>
        {[true, false].map((choice) => {
          const isChosen = choice === answer;
          return (
            <PressArea
              key={String(choice)}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onAnswer(choice)}
              style={[styles.choice, isChosen && styles.chosen]}
            >
              <Text style={[styles.label, faces.medium, isChosen && styles.chosenLabel]}>
                {choice ? 'Yes' : 'No'}
              </Text>
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  question: {
    marginTop: 24,
    marginBottom: 16,
    marginHorizontal: MARGIN,
    fontSize: typography.lg,
    lineHeight: 24,
  },
  choices: { flexDirection: 'row', justifyContent: 'center', gap: MARGIN, marginBottom: 8 },
  choice: {
    width: '35%',
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: UIConstants.kNewSilverColor,
  },
  chosen: { borderColor: colors.primary_400, backgroundColor: colors.primary_100 },
  label: { fontSize: typography.lg },
  chosenLabel: { color: colors.primary_400 },
});
