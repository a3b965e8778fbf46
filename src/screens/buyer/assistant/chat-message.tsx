/*
 * Renders one entry of the assistant's chat in the form its state and role call for. ChatMessage
 * takes the text from wordsOf and then goes through a chain of early returns, in which state
 * outranks role: waiting dots, a failure notice, a confirmation notice, the buyer's bubble and, if
 * none of these applied, the assistant's answer. The answer is typed out by TypingText and is the
 * one form that shows the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { translate, useLateTexts } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { CarGptMessage } from '@/store/slices/detail';
import { TypingDots } from '../parts/typing-dots';
import { TypingText } from './typing-text';

type ChatMessageProps = {
  item: CarGptMessage;
  /** The greeting's content is a text key. */
  isGreeting: boolean;
  /**
   * Handed on to TypingText, which reads it when it mounts; a later change doesn't restart or stop
   * the typing.
   */
  showAnimation: boolean;
  /** Stands under the entry if that is an answer. */
  children?: ReactNode;
};

const { colors, styleConstants, typography } = AppTheme;
const AVATAR = 26;
/**
 * Also part of the indent under an answer: 26 + 8 = 34 puts the children in line with the bubble's
 * start edge.
 */
const GAP = 8;

/**
 * The 1A added to the confirmation's colour is a hex alpha of 26 out of 255, about 10%, so
 * badge_price has to be a six-digit hex colour.
 */
const NOTICES = {
  failure: {
    icon: AppIcons.INFO_WARNING,
    size: 20,
    look: { borderColor: colors.accent_500, backgroundColor: colors.accent_100 },
  },
  confirmation: {
    icon: AppIcons.IC_ROUND_TICK,
    size: 18,
    look: { borderColor: colors.badge_price, backgroundColor: `${colors.badge_price}1A` },
  },
};

/** What an entry says; nothing while its answer is awaited. */
export function wordsOf({ role, state, content }: CarGptMessage) {
  // Checked before the role, so a failed entry loses its own content to this one text, whoever it
  // came from.
  if (state === 'error') return translate('call_back_button_message');
  return role === 'askQuestionApi' ? content || translate('bj_review_question_shortly') : content;
}

export function ChatMessage({ item, isGreeting, showAnimation, children }: ChatMessageProps) {
  useLateTexts();
  const { role, state } = item;
  const words = wordsOf(item);

  if (state === 'loading') {
    return (
      <View style={[styles.row, styles.waiting]}>
        <Avatar />
        <TypingDots />
      </View>
    );
  }
  if (state === 'error') return <Notice kind="failure" text={words} />;
  if (role === 'askQuestionApi') return <Notice kind="confirmation" text={words} />;
  // Whatever is neither a confirmation nor the assistant's counts as the buyer's. The greeting
  // must therefore carry the assistant role to have its key translated below.
  if (role !== 'assistant') {
    return (
      <View style={[styles.bubble, styles.buyer]}>
        <Text style={styles.words}>{words}</Text>
      </View>
    );
  }
  return (
    <View>
      <View style={styles.row}>
        <Avatar />
        <View style={[styles.bubble, styles.assistant]}>
          <TypingText
            text={isGreeting ? translate(words) : words}
            charMovingTime={50}
            showAnimation={showAnimation}
            style={[styles.words, styles.assistantWords]}
          />
        </View>
      </View>
      <View style={styles.underAnswer}>{children}</View>
    </View>
  );
}

function Avatar() {
  return <Icon avoidTransform source={AppImages.AI_IMAGE} size={AVATAR} />;
}

/**
 * The icon's height of 21 equals the line height of the words, which keeps it level with the first
 * line when the text wraps.
 */
function Notice({ kind, text }: { kind: keyof typeof NOTICES; text: string }) {
  const { icon, size, look } = NOTICES[kind];
  return (
    <View role="alert" style={[styles.notice, look]}>
      <Icon avoidTransform source={icon} size={size} height={21} />
      <Text style={[styles.words, styles.noticeWords]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '92%', flexDirection: 'row', alignItems: 'flex-end', gap: GAP },
  waiting: { alignItems: 'center' },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 18 },
  buyer: {
    maxWidth: '88%',
    alignSelf: 'flex-end',
    borderBottomEndRadius: 4,
    backgroundColor: colors.gray_200,
  },
  assistant: { flexShrink: 1, borderBottomStartRadius: 4, backgroundColor: colors.primary_500 },
  words: { fontSize: typography.md, lineHeight: 21 },
  assistantWords: { minHeight: 21, color: colors.white },
  underAnswer: { marginStart: AVATAR + GAP },
  notice: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
  },
  noticeWords: { flex: 1 },
});
