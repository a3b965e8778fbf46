/*
 * Shows the terms and conditions as HTML on a page that slides up over the screen. Whether it is
 * visible is up to the parent, and the close button asks for false through setModalToggle.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { BottomSheetHeader } from '@/components/sheets/bottom-sheet-header';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { HtmlView } from '@/platform/views/html-view';

type TermAndConditionModalProps = { modalVisible: boolean; setModalToggle(isVisible: boolean): void };

export function TermAndConditionModal({ modalVisible, setModalToggle }: TermAndConditionModalProps) {
  const translate = useTranslate();
  const { top, bottom } = useInsets();
  // Translated here because it labels both the overlay and the HTML view; the header takes the key
  // instead.
  const title = translate('terms_conditions');

  // The insets are applied as padding by hand, which keeps the header and the end of the text
  // clear of the system bars.
  return (
    <Overlay visible={modalVisible} label={title} animationType="slide">
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <FocusAwareStatusBar barStyle="dark-content" />
        <BottomSheetHeader text="terms_conditions" onPressClose={() => setModalToggle(false)} />
        <HtmlView html={translate('terms_and_conditions')} label={title} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.colors.white } });
