/*
 * Walks a buyer through the finance questions one at a time and keeps the whole run in a single
 * state object under one entry. An answer goes through submit to judge, whose verdict moves the
 * run on, reports eligibility, or leaves a notice on the current question. Moving on takes two
 * timed phases, during which no further answer is taken, and arriveAt then opens the next
 * question.
 */
import { useEffect } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import { forgetUnsent, useUnsent } from '@/store/unsent';
import { syncEligibiltyResult } from './outcome';
import { type Answers, FIRST_SALARY, type QuestionId, questions, scaleOf } from './questions';
import { judge, type Notice } from './rules';

type Run = {
  currentQuestion: QuestionId;
  answers: Answers;
  notice?: Notice;
  /** From an answer until the next question takes input. First the answer is shown, then it fades out. */
  leaving?: { to: QuestionId; isFading: boolean };
};

const ANSWER_SHOWN_MS = 450;
/**
 * Question 4 holds a salary from the start, and arriveAt keeps such a value over the scale's own
 * initial one.
 */
const FIRST_QUESTION: Run = { currentQuestion: '1', answers: { 4: FIRST_SALARY } };
const ENTRY = 'finance questions';

export const startOver = () => forgetUnsent(ENTRY);

export const fadeOutMs = (id: QuestionId) => (questions[id].scale ? 150 : 250);

/** One run through the questions, from the first to an outcome. Whoever leaves before that goes on from there. */
export function useQuestionnaire(source: string, onEligible: (maxEMI: number) => void) {
  const [run, setRun] = useUnsent(ENTRY, FIRST_QUESTION);
  const { currentQuestion, answers, notice, leaving } = run;
  // A light warning leaves the question open. Any other notice locks it.
  const questionsLocked = notice !== undefined && notice.variant !== 'lightWarning';

  useEffect(() => {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.AFFORDABILITY_CALCULATOR_STARTED, {
      source,
    });
  }, [source]);

  // The cleanup forgets the run when a locked questionnaire unmounts, so the notice stays while it
  // is on screen.
  useEffect(() => (questionsLocked ? startOver : undefined), [questionsLocked]);

  // Each phase stores a new leaving object, which reruns this effect. A question with a scale is
  // left after 450 + 150 = 600 ms, another after 450 + 250 = 700 ms.
  useEffect(() => {
    if (!leaving) return;
    const timer = leaving.isFading
      ? setTimeout(() => setRun((now) => arriveAt(leaving.to, now.answers)), fadeOutMs(currentQuestion))
      : setTimeout(
          () => setRun((now) => ({ ...now, leaving: { ...leaving, isFading: true } })),
          ANSWER_SHOWN_MS,
        );
    return () => clearTimeout(timer);
  }, [leaving, currentQuestion]);

  // The new run carries no notice, so an earlier warning goes away here.
  const moveOn = (to: QuestionId, given: Answers) =>
    setRun({ currentQuestion, answers: given, leaving: { to, isFading: false } });

  const takesAnswer = (id: QuestionId) => id === currentQuestion && !questionsLocked && !leaving;

  function submit(question: QuestionId, given: Answers) {
    if (!takesAnswer(question)) return;
    const minimumSalary = FirebaseManager.sharedInstance.remoteConfig.montly_salary_finance_pre_approval;
    const verdict = judge(question, given, minimumSalary);
    if (verdict.kind === 'next') return moveOn(verdict.question, given);

    if (verdict.kind === 'eligible') {
      // The stored run is dropped before onEligible takes over, so the next visit begins at the
      // first question.
      syncEligibiltyResult({ question, answers: given, maxEMI: verdict.maxEMI, source });
      startOver();
      return onEligible(verdict.maxEMI);
    }
    if (verdict.kind === 'ineligible') syncEligibiltyResult({ question, answers: given, maxEMI: '', source });
    setRun({ currentQuestion, answers: given, notice: verdict.notice });
  }

  return {
    ...run,
    questionsLocked,
    takesAnswer,
    handleSingleOptionAnswer: (option: number, id: QuestionId) => submit(id, { ...answers, [id]: option }),
    onSliderPress: (id: QuestionId) => submit(id, answers),
    onSliderChange(amount: number, id: QuestionId) {
      setRun((now) => ({ ...now, answers: { ...now.answers, [id]: amount } }));
    },
    // Passes a notice without judging the answers again. A question with no next one stays where
    // it is.
    keepGoing() {
      const { next } = questions[currentQuestion];
      if (next) moveOn(next, answers);
    },
  };
}

export type Questionnaire = ReturnType<typeof useQuestionnaire>;

/** An amount counts as given from the start, for a buyer who never moves the slider. */
function arriveAt(id: QuestionId, answers: Answers): Run {
  // Answers are spread last, so a given one wins: initial 10 with a stored 25 gives 25.
  const initial = scaleOf(id, answers)?.initial;
  return { currentQuestion: id, answers: initial === undefined ? answers : { [id]: initial, ...answers } };
}
