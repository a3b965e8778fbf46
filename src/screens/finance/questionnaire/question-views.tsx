/*
 * Draws the two kinds of question: a pair of yes and no pills, and an amount slider with a button
 * to confirm it. Neither keeps state: the value comes in through props and changes go out through
 * callbacks. A pill answers at once, whereas the slider reports each amount and waits for
 * `onPress`. The translated question also labels the controls for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { SliderTrack } from '@/components/slider/slider-track';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { formatPrice } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import { Pill } from './pill';
import { type AmountScale, NO, YES } from './questions';

/**
 * `value` is undefined before an answer, so neither pill is chosen then; 0 is a real answer, "No".
 */
type QuestionProps = { questionText: string; value: number | undefined; takesAnswer: boolean };

type SingleOptionQuestionProps = QuestionProps & { onAnswer: (option: number) => void };

type PriceQuestionSliderProps = QuestionProps &
  AmountScale & {
    /** The run has ended: there is nothing to confirm. */
    locked: boolean;
    /**
     * Disables the slider itself, while `takesAnswer` governs just the button.
     */
    isAnswered: boolean;
    onSliderChange: (amount: number) => void;
    onPress: () => void;
  };

const { colors, typography } = AppTheme;

/**
 * The ids are the numbers kept as answers, so they must stay equal to what the rules compare with.
 */
const OPTIONS = [
  { id: YES, label: 'label_yes' },
  { id: NO, label: 'label_no' },
];

export function SingleOptionQuestion({
  questionText,
  value,
  takesAnswer,
  onAnswer,
}: SingleOptionQuestionProps) {
  const question = useTranslation(questionText);
  return (
    <View style={styles.question}>
      <Heading>{question}</Heading>
      <View role="radiogroup" aria-label={question} style={styles.options}>
        {OPTIONS.map(({ id, label }) => (
          <Pill
            key={id}
            role="radio"
            aria-checked={id === value}
            look={id === value ? 'chosen' : 'quiet'}
            label={label}
            disabled={!takesAnswer}
            onPress={() => onAnswer(id)}
          />
        ))}
      </View>
    </View>
  );
}

export function PriceQuestionSlider(props: PriceQuestionSliderProps) {
  const { questionText, value, initial, min, max, step, takesAnswer, locked, isAnswered } = props;
  const question = useTranslation(questionText);
  // `||` sends 0 as well as undefined to the initial amount. That suits the scales, whose minimums
  // are all above 0.
  const amount = value || initial;
  // The end of the scale stands for "this much or more": a salary of 100,000 gets a plus, one of
  // 99,500 does not.
  const amountText = `${formatNumber(amount)}${amount === max ? '+' : ''}`;

  // The slider's handler falls back to the present amount if it is given an empty list. Once the
  // run is locked the button is left out altogether, not just disabled.
  return (
    <View style={styles.question}>
      <Heading>{question}</Heading>
      <View style={styles.amount}>
        <CurrencyText amountToShow={amountText} style={[faces.bold, styles.amountText]} />
        <SliderTrack
          values={[amount]}
          min={min}
          max={max}
          step={step}
          sliderLength={ScreenDimensions.getScreenWidth() - 90}
          disabled={isAnswered}
          labels={[question]}
          valueText={formatPrice(amountText)}
          onValuesChange={([next = amount]) => props.onSliderChange(next)}
        />
      </View>
      {!locked && <Pill look="solid" label="ok_button" disabled={!takesAnswer} onPress={props.onPress} />}
    </View>
  );
}

/**
 * Shared by both kinds, so that a question's heading looks the same whichever control follows.
 */
function Heading({ children }: { children: string }) {
  return (
    <Text role="heading" style={[faces.bold, styles.heading]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: 20 },
  heading: { fontSize: typography.xlg, lineHeight: 26, textAlign: 'center' },
  options: { flexDirection: 'row', gap: 16 },
  amount: { alignItems: 'center', gap: 4 },
  amountText: { color: colors.primary_400, fontSize: typography.xlg24 },
});
