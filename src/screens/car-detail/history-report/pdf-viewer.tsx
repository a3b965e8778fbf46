/*
 * Shows a report as a PDF in an overlay with a header and a close button. PDFViewer decides
 * whether the address can be read at all: if so, Report loads it and tracks its progress, and
 * otherwise NoReport puts a short message in its place. Closing is left to the caller, who owns
 * the visibility and is told through onDismiss.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { LoadFailure } from '@/components/layout/load-failure';
import { useInsets } from '@/components/layout/use-insets';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { BottomSheetHeader } from '@/components/sheets/bottom-sheet-header';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import { webOriginOf } from '@/platform/device/origin';
import { PdfView } from '@/platform/views/pdf-view';

type PDFViewerProps = { isVisible: boolean; url: string | undefined; onDismiss: () => void };

const { colors, typography } = AppTheme;

export function PDFViewer({ isVisible, url, onDismiss }: PDFViewerProps) {
  const title = useTranslation('mojaz_report');
  const { top, bottom } = useInsets();

  // An address must be present and have a web origin; a file: address is handled like a missing
  // one. The address is also the key of Report, so a new one starts again at 'loading' instead of
  // inheriting the failure or success of the one before.
  return (
    <Overlay visible={isVisible} label={title} animationType="slide" onRequestClose={onDismiss}>
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <FocusAwareStatusBar barStyle="dark-content" />
        <BottomSheetHeader text="mojaz_report" onPressClose={onDismiss} dividerStyle={styles.divider} />
        <View style={styles.desk}>
          {url && webOriginOf(url) ? <Report key={url} url={url} title={title} /> : <NoReport />}
        </View>
      </View>
    </Overlay>
  );
}

/**
 * PdfView is mounted during 'loading' too, under the spinner, because its own onLoad is what ends
 * that state.
 */
function Report({ url, title }: { url: string; title: string }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  // The error goes to the log only; the user sees LoadFailure whatever the cause was.
  function onError(error: unknown) {
    logData('The history report could not be shown', error);
    setState('failed');
  }

  // Failure takes PdfView off the screen. Retrying returns to 'loading', which mounts a new
  // PdfView and so makes a fresh attempt at the same address.
  if (state === 'failed') return <LoadFailure onRetry={() => setState('loading')} />;

  return (
    <>
      <PdfView url={url} label={title} onLoad={() => setState('shown')} onError={onError} />
      <AbsoluteSpinner isVisible={state === 'loading'} />
    </>
  );
}

function NoReport() {
  return (
    <Text isDynamic style={styles.none}>
      no_data_available
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  divider: { marginBottom: 0 },
  desk: { flex: 1, justifyContent: 'center', backgroundColor: colors.gray_300 },
  none: { color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
});
