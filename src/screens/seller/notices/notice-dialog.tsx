/*
 * Supplies the parts that the notices' dialogs share: a full-page frame, a pair of answer buttons
 * and common text styles. A dialog puts its own content inside NoticeDialog and ends it with
 * SendOrCancel where an answer is to be sent. Neither part holds state: visibility and sending are
 * passed in by the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Overlay } from '@/components/dialogs/overlay';
import { useInsets } from '@/components/layout/use-insets';
import { BottomSheetHeader } from '@/components/sheets/bottom-sheet-header';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppTheme } from '@/constants/app-theme';

/** What a notice's dialog is told by the list. */
export type NoticeDialogProps = {
  visible: boolean;
  onClose(): void;
  /** The backend has taken the seller's answer. */
  onAnswered(): void;
};

/**
 * The frame gets its title as finished text, so the caller translates it first; onAnswered is left
 * out because only the content deals with answers.
 */
type FrameProps = Omit<NoticeDialogProps, 'onAnswered'> & { title: string; children: ReactNode };
/**
 * Here the title is a translation key, unlike the frame's.
 */
type ChoiceProps = { title: TranslationKey; isSending: boolean; onPress(): void; onCancel(): void };

const { colors, styleConstants, typography } = AppTheme;

/** A page over the list, which the system's Back does not close. */
export function NoticeDialog({ visible, title, onClose, children }: FrameProps) {
  // The page is opaque and lies over the whole screen, so it pads itself by the insets to keep the
  // header and the end of the content clear of the system's bars.
  const { top, bottom } = useInsets();
  return (
    <Overlay visible={visible} transparent={false} animationType="slide" label={title}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <BottomSheetHeader isDynamic={false} text={title} onPressClose={onClose} />
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      </View>
    </Overlay>
  );
}

export function SendOrCancel({ title, isSending, onPress, onCancel }: ChoiceProps) {
  // Cancel is disabled while an answer is on its way, and the other button shows the progress.
  return (
    <View style={styles.buttons}>
      <QZButton isDynamic title={title} loading={isSending} onPress={onPress} />
      <QZButton isDynamic type="outline" title="cancel_button" disabled={isSending} onPress={onCancel} />
    </View>
  );
}

/**
 * Used by the list's rows, the trim screen and its sheet as well as the dialogs, so a change here
 * shows in all of them.
 */
export const noticeStyles = StyleSheet.create({
  text: { fontSize: typography.md, lineHeight: 22 },
  heading: { fontSize: typography.lg, lineHeight: 24 },
  link: { color: colors.primary_400 },
  button: { alignSelf: 'stretch' },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: styleConstants.universal_padding },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
});
