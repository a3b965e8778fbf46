/*
 * Shows a question and, where a plain answer is wanted, a Yes and a No under it, leaving the
 * answer itself to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Choice } from '@/components/buttons/choice';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { chosenText } from '../parts/chosen-text';

const { styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function Question({ children }: { children: string }) {
  return <Text style={[styles.question, faces.medium]}>{children}</Text>;
}

/**
 * An undefined answer must stay apart from false: with undefined neither choice is marked, with
 * false the No is.
 */
type YesOrNoProps = { question: string; answer: boolean | undefined; onAnswer(answer: boolean): void };

/**
 * The question also labels the radio group, so a screen reader can say what the Yes and No belong
 * to. Nothing here holds back a press on the marked choice, so onAnswer has to cope with an
 * unchanged answer, as toggleInsuranceSection does.
 */
export function YesOrNo({ question, answer, onAnswer }: YesOrNoProps) {
  return (
    <>
      <Question>{question}</Question>
      <View role="radiogroup" aria-label={question} style={styles.choices}>
        {[true, false].map((choice) => {
          const isChosen = choice === answer;
          return (
            <Choice
              key={String(choice)}
              isChosen={isChosen}
              onPress={() => onAnswer(choice)}
              style={styles.choice}
            >
              <Text style={[styles.label, chosenText(isChosen)]}>{choice ? 'Yes' : 'No'}</Text>
            </Choice>
          );
        })}
      </View>
    </>
  );
}

/**
 * Two choices of 35% leave 30% of the row for the gap and the sides.
 */
const styles = StyleSheet.create({
  question: {
    marginTop: 24,
    marginBottom: 16,
    marginHorizontal: MARGIN,
    fontSize: typography.lg,
    lineHeight: 24,
  },
  choices: { flexDirection: 'row', justifyContent: 'center', gap: MARGIN, marginBottom: 8 },
  choice: { width: '35%', height: 50, justifyContent: 'center' },
  label: { fontSize: typography.lg },
});
