/*
 * Draws the two framed lists of the inquiry page: the ready-made questions that a buyer can tap,
 * and the ways to put a question of their own. Both hand their rows to one private frame, which
 * sets a heading above a bordered box, and both draw a dividing line above a row from the second
 * on. Nothing here holds state: a tap goes straight to the callback that the parent passed in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { BuyerQuestion } from '@/network/operations/buyer-actions';

type QuickQuestionsProps = {
  questions: BuyerQuestion[];
  /**
   * The position is the row's index in the list as passed in. The hook behind it compares that
   * index with the length of the list, so the two must come from the same list.
   */
  onAsk: (question: BuyerQuestion, position: number) => void;
};

/**
 * A question of the buyer's own can be sent in any case. The other two are optional, and leaving
 * one out removes its row.
 */
type InquiryFooterProps = { onOwnQuestion: () => void; onCall?: () => void; onWhatsApp?: () => void };

const { colors, styleConstants, typography } = AppTheme;

export function QuickQuestions({ questions, onAsk }: QuickQuestionsProps) {
  // Without questions there is nothing to frame, so the heading goes as well.
  if (questions.length === 0) return null;
  return (
    <Box heading="send_a_quick_question">
      {questions.map((question, position) => (
        <PressArea
          key={question.question_key}
          onPress={() => onAsk(question, position)}
          style={[styles.row, position > 0 && styles.ruled]}
        >
          <Text style={styles.label}>{isRTL() ? question.t_question : question.question}</Text>
          <Icon source={AppIcons.AAQ_SEND_ICON} size={20} />
        </PressArea>
      ))}
    </Box>
  );
}

export function InquiryFooter({ onOwnQuestion, onCall, onWhatsApp }: InquiryFooterProps) {
  // Rows without a handler are dropped before they are drawn, so positions count only the rows
  // that show. Without onCall the WhatsApp row has position 1 instead of 2, and the first row
  // never gets a line above it.
  const rows = [
    { label: 'bj_send_us_your_question', icon: AppIcons.AAQ_QUESTION_ICON, onPress: onOwnQuestion },
    { label: 'call_us_label', icon: AppIcons.PD_CALL_ICON, onPress: onCall },
    { label: 'whatsapp_us_label', icon: AppIcons.IC_WHATSAPP, onPress: onWhatsApp },
  ].filter(({ onPress }) => onPress);

  return (
    <Box heading="buyer_enquiry_text_4">
      {rows.map(({ label, icon, onPress }, position) => (
        <PressArea key={label} onPress={onPress} style={[styles.row, position > 0 && styles.ruled]}>
          <Icon avoidTransform source={icon} size={22} />
          <Text isDynamic style={styles.label}>
            {label}
          </Text>
          <Icon source={AppIcons.AAQ_RIGHT_ARROW_ICON} size={18} />
        </PressArea>
      ))}
    </Box>
  );
}

/**
 * The heading is passed as a text key, not as finished words.
 */
function Box({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View>
      <Text isDynamic role="heading" style={[faces.bold, styles.heading]}>
        {heading}
      </Text>
      <View style={styles.box}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 10, fontSize: typography.lg },
  box: {
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  ruled: { borderTopWidth: styleConstants.border_width, borderColor: colors.gray_200 },
  label: { flex: 1, fontSize: typography.md, lineHeight: 20 },
});
