/*
 * Puts a run of the questionnaire on screen: the current question, the one waiting under it, a
 * notice if an answer brings one, and the step bar. `useQuestionnaire` holds the answers and the
 * transitions; the code here turns that state into a place for each slot. Slots report their
 * heights back, and the height of the current question tells the waiting one where to rest.
 * Answers travel the other way, from the question views through `Question` to the run.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/layout/use-insets';
import { ProgressBar } from '@/components/progress/progress-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { EligibilityAlertBox } from './eligibility-alert-box';
import { Pill } from './pill';
import { type Place, QuestionSlot } from './question-slot';
import { PriceQuestionSlider, SingleOptionQuestion } from './question-views';
import { type QuestionId, questions, STEPS, scaleOf, stepOf, textOfEdition } from './questions';
import { fadeOutMs, type Questionnaire, useQuestionnaire } from './use-questionnaire';

type QuestionRunProps = {
  source: string;
  onEligible: (maxEMI: number) => void;
  onStartOver: () => void;
  /**
   * Behind the notice's button once the questions are locked; until then that button calls
   * `keepGoing`.
   */
  onLeave: () => void;
};

const { colors, typography } = AppTheme;

export function QuestionRun({ source, onEligible, onStartOver, onLeave }: QuestionRunProps) {
  const run = useQuestionnaire(source, onEligible);
  const { currentQuestion, notice, leaving, questionsLocked } = run;
  // Empty until the slots are laid out, so a waiting slot first gets `undefined` for its resting
  // place.
  const [heights, setHeights] = useState<Partial<Record<QuestionId, number>>>({});
  const scroller = useRef<ScrollViewInstance>(null);
  const { next } = questions[currentQuestion];
  // A notice takes the waiting question's room. `next` is the path without an extra amount: under
  // '6' waits '7', and after a "Yes" '61' appears only once it is current, with '7' still waiting
  // below it.
  const shown = next && !notice ? [currentQuestion, next] : [currentQuestion];

  function placeOf(id: QuestionId): Place {
    if (id === currentQuestion) return leaving?.isFading ? 'gone' : 'top';
    // The waiting question rises during the fade only if the run is heading for it. Going from '6'
    // to '61', '7' stays where it is.
    return leaving?.isFading && leaving.to === id ? 'top' : 'waiting';
  }

  // Slots are keyed by question, so one that moves from waiting to current keeps its animated
  // values. The consent text goes with one-character ids, which leaves out '61' and '71'.
  return (
    <>
      <ScrollView
        ref={scroller}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        // On a small phone a notice's button would lie out of sight.
        onContentSizeChange={() => notice && scroller.current?.scrollToEnd()}
      >
        <View style={styles.stage}>
          {shown.map((id) => (
            <QuestionSlot
              key={id}
              place={placeOf(id)}
              isCurrent={id === currentQuestion}
              isFirst={id === '1'}
              waitsAt={heights[currentQuestion]}
              fadeOutMs={fadeOutMs(id)}
              onMeasured={(height) => setHeights((known) => ({ ...known, [id]: height }))}
            >
              <Question id={id} run={run} />
            </QuestionSlot>
          ))}
          {notice && <EligibilityAlertBox {...notice} onPress={questionsLocked ? onLeave : run.keepGoing} />}
        </View>
      </ScrollView>
      {!notice && currentQuestion.length === 1 && (
        <Text isDynamic style={styles.consent}>
          finance_eligibility_15
        </Text>
      )}
      <StepBar step={stepOf(currentQuestion)} onStartOver={onStartOver} />
    </>
  );
}

function Question({ id, run }: { id: QuestionId; run: Questionnaire }) {
  // The scale can depend on earlier answers: with a salary of 10,000, '61' runs from 100 to 10,000
  // and starts at 2,000.
  const scale = scaleOf(id, run.answers);
  const question = {
    questionText: textOfEdition(questions[id].questionText),
    value: run.answers[id],
    takesAnswer: run.takesAnswer(id),
  };
  if (!scale) {
    return (
      <SingleOptionQuestion {...question} onAnswer={(option) => run.handleSingleOptionAnswer(option, id)} />
    );
  }
  // Taking no answer is not enough to count as answered: the question must also be the current
  // one, so a waiting slider is not disabled.
  return (
    <PriceQuestionSlider
      {...question}
      {...scale}
      locked={run.questionsLocked}
      isAnswered={id === run.currentQuestion && !question.takesAnswer}
      onSliderChange={(amount) => run.onSliderChange(amount, id)}
      onPress={() => run.onSliderPress(id)}
    />
  );
}

function StepBar({ step, onStartOver }: { step: number; onStartOver: () => void }) {
  const { bottom } = useInsets();
  // Each `replace` changes the first match only, so the translation needs `00` ahead of `000`. At
  // step 3, 'Step 00 of 000' becomes 'Step 3 of 7'.
  const label = useTranslation('step_dash_of_dash').replace('00', `${step}`).replace('000', `${STEPS}`);

  return (
    <View style={[styles.bar, { marginBottom: bottom }]}>
      {step > 1 && <Pill look="quiet" label="finance_eligibility_4" onPress={onStartOver} />}
      <View style={styles.progress}>
        <Text style={faces.medium}>{label}</Text>
        <ProgressBar currentProgress={(step / STEPS) * 100} width={120} borderRadius={3} duration={150} />
      </View>
    </View>
  );
}

/**
 * `stage` clips its slots, which hides a question that starts far below.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  stage: { flexGrow: 1, overflow: 'hidden' },
  consent: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    color: colors.gray_700,
    fontSize: typography.xs + 1,
    lineHeight: 16,
    textAlign: 'center',
  },
  bar: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.gray_200,
  },
  progress: { flex: 1, alignItems: 'flex-end', gap: 8 },
});
