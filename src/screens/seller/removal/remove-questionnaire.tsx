/*
 * Asks why the ad is being removed and passes the answers on to the feedback step. The answers
 * live in useQuestionnaire; this component draws the main reasons and opens the chosen one's
 * details beneath it. Those go in stages: sub-reasons first, then a price once a sub-reason is
 * picked. Only a main reason is needed to submit.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choice, choiceColor } from '@/components/buttons/choice';
import { QZButton } from '@/components/buttons/qz-button';
import { RadioMark } from '@/components/buttons/radio-mark';
import { ActionScreen } from '@/components/layout/action-screen';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { PriceInput } from '@/widgets/price-input/price-input';
import { useQuestionnaire } from './use-questionnaire';

const { typography } = AppTheme;

export function RemoveQuestionnaire(props: ScreenProps<'remove_questionaire_screen'>) {
  const answers = useQuestionnaire(props);
  const { option, subOption } = answers;

  // The explicit comparison matters: a bare length of 0 would be rendered as text outside a Text
  // element, which React Native rejects. A reason without sub-reasons gives false, which draws
  // nothing.
  const details = option && option.subOptions.length > 0 && (
    <View style={styles.details}>
      {option.subOptions.map((key) => (
        <Reason
          key={key}
          text={key}
          isChosen={key === subOption}
          onPress={() => answers.selectSubOption(key)}
        />
      ))}
      {subOption !== '' && (
        <>
          <Text isDynamic style={[styles.priceQuestion, faces.bold]}>
            how_much_question
          </Text>
          <PriceInput labelKey="enter_price" value={answers.price} onChange={answers.setPrice} />
        </>
      )}
    </View>
  );

  // The details sit inside the chosen reason's keyed fragment, so choosing another reason mounts
  // them afresh. The price survives that only as far as the hook keeps it.
  return (
    <ActionScreen
      title="remove_ad"
      isBusy={answers.isLoading}
      onBackPress={answers.onBackPress}
      footer={
        <QZButton isDynamic title="submit_button" disabled={!option} onPress={answers.navigateToFeedback} />
      }
    >
      <Text isDynamic role="heading" style={[styles.question, faces.bold]}>
        de_list_question
      </Text>
      <View style={styles.reasons}>
        {answers.options.map((each) => (
          <Fragment key={each.id}>
            <Reason
              text={each.text}
              isChosen={each.id === option?.id}
              onPress={() => answers.selectMainOption(each)}
            />
            {each.id === option?.id && details}
          </Fragment>
        ))}
      </View>
    </ActionScreen>
  );
}

/**
 * Serves both main reasons and sub-reasons, with the mark and the text colour following the same
 * isChosen.
 */
function Reason({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Choice isChosen={isChosen} onPress={onPress} style={styles.reason}>
      <RadioMark isChosen={isChosen} />
      <Text isDynamic numberOfLines={2} style={[styles.reasonText, faces.medium, choiceColor(isChosen)]}>
        {text}
      </Text>
    </Choice>
  );
}

/**
 * Fragments add no view, so the details are spaced by the list's own gap: 16 less the negative
 * margin of 4 leaves 12, the same as between the sub-reasons. The start padding indents them on
 * the correct side in right-to-left layouts too.
 */
const styles = StyleSheet.create({
  question: { fontSize: typography.lg },
  reasons: { gap: 16 },
  reason: { minHeight: 52, flexDirection: 'row', gap: 10 },
  reasonText: { flex: 1, fontSize: typography.md },
  details: { gap: 12, marginTop: -4, paddingStart: 24 },
  priceQuestion: { marginTop: 8, fontSize: typography.md },
});
