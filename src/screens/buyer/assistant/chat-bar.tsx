import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { withOwnCommas } from '@/helpers/text';
import { system } from '@/platform/device/system';
import { Composer } from './composer';
import type { Chat } from './use-chat';

type ChatBarProps = {
  chat: Chat;
  maxLength: number;
  isFeedbackOpen: boolean;
  onFeedbackClosed: () => void;
  onMakeOffer: () => void;
};

const { colors, styleConstants, typography } = AppTheme;

// A keyboard that closes may still put in its correction of the last word.
const CLEAR_AFTER_MS = 100;

/** After a failed answer it offers a call; else it takes feedback, or the next question. */
export function ChatBar({ chat, maxLength, isFeedbackOpen, onFeedbackClosed, onMakeOffer }: ChatBarProps) {
  const [question, setQuestion] = useState('');
  const lastState = chat.messages.at(-1)?.state;

  function onMessageSend() {
    chat.ask(question.trim());
    // Whoever has pressed Enter may be typing the next question by then.
    if (system.isBrowser) setQuestion('');
    else setTimeout(() => setQuestion(''), CLEAR_AFTER_MS);
  }

  if (lastState === 'error') {
    return (
      <View style={[styles.bar, styles.buttons]}>
        <QZButton
          isDynamic
          type="outline"
          title="get_a_call_back"
          loading={chat.isRequestingCall}
          disabled={chat.isRequestingCall}
          onPress={chat.submitCustomQuestion}
        />
        <QZButton isDynamic title="make_offer" onPress={onMakeOffer} />
      </View>
    );
  }
  if (isFeedbackOpen) {
    return <FeedbackBar maxLength={maxLength} onSend={chat.sendFeedback} onClose={onFeedbackClosed} />;
  }
  return (
    <View style={styles.bar}>
      <Composer
        placeholder="type_your_question_here"
        maxLength={maxLength}
        text={question}
        canSend={question.trim() !== '' && lastState !== 'loading'}
        onChangeText={setQuestion}
        onSend={onMessageSend}
      />
    </View>
  );
}

type FeedbackBarProps = { maxLength: number; onSend: (feedback: string) => void; onClose: () => void };

function FeedbackBar({ maxLength, onSend, onClose }: FeedbackBarProps) {
  const [feedback, setFeedback] = useState('');
  const title = useTranslation('give_feedback_text');
  const close = useTranslation('close_label');

  return (
    <View style={[styles.bar, styles.feedback]}>
      <PressArea
        aria-label={withOwnCommas(`${title}, ${close}`)}
        onPress={onClose}
        style={styles.feedbackTitle}
      >
        <Text style={[faces.bold, styles.title]}>{title}</Text>
        <Icon source={AppIcons.IC_BLACK_CROSS} size={16} />
      </PressArea>
      <Composer
        placeholder="tell_us_what_you_didnt_like"
        maxLength={maxLength}
        text={feedback}
        canSend={feedback.trim() !== ''}
        onChangeText={setFeedback}
        onSend={() => {
          onSend(feedback);
          onClose();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: styleConstants.universal_padding,
    paddingVertical: 12,
    borderTopWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  buttons: { flexDirection: 'row', gap: 10 },
  feedback: { paddingTop: 0 },
  feedbackTitle: { height: 48, flexDirection: 'row', alignItems: 'center', paddingEnd: 14 },
  title: { flex: 1, fontSize: typography.md },
});
