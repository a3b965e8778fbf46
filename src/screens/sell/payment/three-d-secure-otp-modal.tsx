/*
 * Shows the bank's page in a sheet and turns the addresses it visits into one result.
 * `handleAddress` asks `verdictOf` about each address and calls `onSuccess` or `onFailure`, with a
 * failure being reported first. The sheet never hides itself: the parent sets its visibility and
 * decides what follows.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { AppTheme } from '@/constants/app-theme';
import { type PaymentRecord, reportPaymentFailure } from './failure-report';
import { PaymentWebview } from './payment-webview';
import { verdictOf } from './rules';

type Props = {
  isModalShown: boolean;
  /**
   * While this is empty no page is mounted, only the header.
   */
  urlToLoad: string;
  bugsnagObject: PaymentRecord;
  onClose: () => void;
  onSuccess: () => void;
  onFailure: () => void;
};

const TITLE = 'Processing payment';

/** The bank's own check of the card holder. Back does nothing: only the arrow gives it up. */
export function ThreeDSecureOtpModal({
  isModalShown,
  urlToLoad,
  bugsnagObject,
  onClose,
  onSuccess,
  onFailure,
}: Props) {
  const { bottom } = useInsets();
  // The `urlToLoad` that has had its verdict. Keeping the address instead of a flag lets another
  // bank page be judged afresh in the same mounted sheet.
  const judged = useRef<string>(undefined);

  function handleAddress(url: string) {
    const verdict = verdictOf(url);
    // An address is reported several times.
    if (!verdict || judged.current === urlToLoad) return;
    // Set before the callbacks, so that a repeated address can neither report nor settle the
    // payment again.
    judged.current = urlToLoad;
    if (verdict === 'passed') return onSuccess();
    reportPaymentFailure(bugsnagObject, { error: 'Payment failed after 3D secure screen', url });
    onFailure();
  }

  return (
    <Overlay visible={isModalShown} label={TITLE} animationType="slide">
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <CustomHeader whiteback title={TITLE} onBackPress={onClose} />
        {!!urlToLoad && <PaymentWebview urlToLoad={urlToLoad} label="Your bank" onAddress={handleAddress} />}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, backgroundColor: AppTheme.colors.white } });
