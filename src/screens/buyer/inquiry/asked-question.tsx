/*
 * Shows one exchange of the inquiry: the buyer's question and, under it, typing dots or the
 * seller's answer. The parent decides when the dots give way and which button the answer carries,
 * so this code holds no state. The button is drawn inside the answer's bubble and can't appear
 * while the dots are there. The outer view reports its layout to the parent, which uses the
 * position for scrolling.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import { leftToRight } from '@/helpers/phone';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { BuyerQuestion } from '@/network/operations/buyer-actions';
import { TypingDots } from '../parts/typing-dots';
import type { AnswerButton } from './rules';

type AskedQuestionProps = Pick<ViewProps, 'onLayout'> & {
  question: BuyerQuestion;
  /**
   * True hides the answer even if the question already has one.
   */
  isTyping: boolean;
  /**
   * Undefined leaves the answer without a button. The handler is a separate prop, since the
   * button's data merely names an action.
   */
  button: AnswerButton | undefined;
  onButtonPress: (() => void) | undefined;
};

const { colors, typography } = AppTheme;

/**
 * For right-to-left languages the t_ fields are shown in place of the plain ones, for the question
 * and the answer alike.
 */
export function AskedQuestion({ question, isTyping, button, onButtonPress, onLayout }: AskedQuestionProps) {
  const you = capitalizeFirstLetter(useTranslation('you_label'));

  return (
    <View onLayout={onLayout} style={styles.exchange}>
      <View style={[styles.bubble, styles.buyer]}>
        <Text style={[faces.bold, styles.speaker]}>{you}</Text>
        <Text style={styles.words}>{isRTL() ? question.t_question : question.question}</Text>
      </View>
      {isTyping ? (
        <TypingDots />
      ) : (
        <View style={[styles.bubble, styles.seller]}>
          <Text isDynamic style={[faces.bold, styles.speaker]}>
            seller_label_lower_case
          </Text>
          <Text style={styles.words}>{isRTL() ? question.t_answer : question.answer}</Text>
          {button && <ActionPill {...button} onPress={onButtonPress} />}
        </View>
      )}
    </View>
  );
}

/**
 * The number is optional and follows the title after a space. It goes through leftToRight because
 * the digits of a phone number must keep their order inside a right-to-left label. An empty number
 * leaves the title alone, without a trailing space.
 */
function ActionPill({ icon, label, number, onPress }: AnswerButton & { onPress?: () => void }) {
  const title = useTranslation(label);
  return (
    <PressArea onPress={onPress} style={styles.pill}>
      {!!icon && <Icon avoidTransform source={icon} size={18} tintColor={colors.white} />}
      <Text addFontPadding style={[faces.bold, styles.pillText]}>
        {number ? `${title} ${leftToRight(number)}` : title}
      </Text>
    </PressArea>
  );
}

/**
 * The pill has a minimum height instead of a fixed one, and its text may shrink, so a long
 * translated label with a number wraps inside the bubble rather than running out of it.
 */
const styles = StyleSheet.create({
  exchange: { gap: 10 },
  bubble: { maxWidth: '88%', gap: 4, paddingHorizontal: 14, paddingVertical: 12, borderRadius: 16 },
  buyer: { alignSelf: 'flex-end', borderBottomEndRadius: 4, backgroundColor: colors.gray_200 },
  seller: { alignSelf: 'flex-start', borderBottomStartRadius: 4, backgroundColor: colors.primary_100 },
  speaker: { color: colors.gray_700 },
  words: { fontSize: typography.md, lineHeight: 21 },
  pill: {
    minHeight: 40,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    marginTop: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.primary_500,
  },
  pillText: { flexShrink: 1, color: colors.white, fontSize: typography.sm + 1 },
});
