/*
 * Lists questions with their answers folded away, and a tap on a row opens or shuts it. Questions
 * and answers come as two parallel lists that are matched by position. Each row keeps its own open
 * state, so several can be open at once.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { animateNextLayout } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { breakLines } from '@/helpers/text';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';

const { colors, typography } = AppTheme;

export function FaqSection({ data }: { data: NonNullable<PrePublishingCarData['faq']> }) {
  // State holds the data of the first render, so the rows stay the same when the parent later
  // passes another object. The questions must differ from one another, as each is its row's key,
  // while an answer may be missing.
  const [{ q: questions, a: answers }] = useState(data);

  return (
    <View>
      <Text role="heading" style={[styles.heading, faces.bold]}>
        Frequently Asked Questions
      </Text>
      {questions?.map((question, place) => (
        <Fragment key={question}>
          {place > 0 && <VerticalDivider />}
          <SingleFaqRow question={question} answer={answers?.[place]} />
        </Fragment>
      ))}
    </View>
  );
}

function SingleFaqRow({ question, answer }: { question: string; answer?: string }) {
  const [isExpanded, setExpanded] = useState(false);

  function toggle() {
    // Asked for before the state changes, because it is the layout that follows from that change
    // which should be animated.
    animateNextLayout();
    setExpanded(!isExpanded);
  }

  // A question is cut after three lines. In the answer, the exact tag '<br/>' is dropped before
  // breakLines sees the text, so 'One.<br/>Two.' reaches it as 'One.Two.'; other spellings of the
  // tag are left for breakLines.
  return (
    <PressArea aria-expanded={isExpanded} onPress={toggle} style={styles.row}>
      <View style={styles.questionLine}>
        <Text numberOfLines={3} style={[styles.question, faces.bold]}>
          {question}
        </Text>
        <Icon
          avoidTransform
          source={isExpanded ? AppIcons.ARROW_UP : AppIcons.ARROW_DOWN}
          size={13}
          height={10}
        />
      </View>
      {isExpanded && <Text style={styles.answer}>{breakLines(answer?.replaceAll('<br/>', ''))}</Text>}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, marginBottom: 8, fontSize: typography.xlg, textAlign: 'center' },
  row: { gap: 8, paddingVertical: 16 },
  questionLine: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  question: { flex: 1, fontSize: typography.md, lineHeight: 20 },
  answer: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21, textAlign: 'justify' },
});
