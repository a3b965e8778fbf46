/*
 * Lists the seller's notices and leads from each to its answer. useNotices supplies the rows and
 * the actions on them; open looks up the row's kind and goes to pricing, shows one of two dialogs
 * or opens the trim screen. The row's index travels along, so that a completed answer can dismiss
 * the right notice. The dialogs report back through shared endings, the trim screen through
 * functions in its route params.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { useTimer } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { DealerOfferDialog } from './dealer-offer-dialog';
import { noticeStyles } from './notice-dialog';
import { kindOf } from './rules';
import { SingleNotificationComponent } from './single-notification';
import { TrimDialog } from './trim-dialog';
import { useNotices } from './use-notices';

const { colors, styleConstants, typography } = AppTheme;

/** Time for the trim notice to close. */
const PRICING_DELAY_MS = 100;

/** What we have to tell the seller about the published car whose record is in the store. */
export function SellerNotification({ navigation }: ScreenProps<'notification_component_screen'>) {
  const { rows, onClearAllPressed, onDismissNotification, ...notices } = useNotices();
  // One state for both dialogs, so at most one is visible. It also remembers which row opened it,
  // which onAnswered needs.
  const [dialog, setDialog] = useState<{ name: 'instantOffer' | 'trimDialog'; index: number }>();
  const timer = useTimer();

  // Without a dependency list this runs after every render, so the header's button has the current
  // handler, and as a layout effect it does so before the paint.
  useLayoutEffect(() =>
    navigation.setOptions({ headerRight: () => <ClearAll onPress={onClearAllPressed} /> }),
  );

  function onUpdatePriceBtnPressed() {
    // The dialog is closed before leaving. Since replace takes this screen off the stack, Back
    // from pricing does not return to the list.
    setDialog(undefined);
    navigation.replace(appScreens.pricing_component_screen);
  }

  function open(type: string, index: number) {
    // The order of these checks matters to the types too: once pricing and trimNotice are ruled
    // out, only the two dialogs' names are left for setDialog.
    const { opens } = kindOf(type);
    if (opens === 'pricing') return onUpdatePriceBtnPressed();
    if (opens !== 'trimNotice') return setDialog({ name: opens, index });
    navigation.navigate(appScreens.trim_change_screen, {
      index,
      onDismissNotification,
      // The trim screen calls this just before it goes back. The timer belongs to the list, so it
      // outlives that screen, and the replace follows 100 ms later.
      onUpdatePriceBtnPressed: () => timer.start(onUpdatePriceBtnPressed, PRICING_DELAY_MS),
    });
  }

  // Spread into both dialogs. Closing only hides the dialog, while an accepted answer dismisses
  // the notice at the remembered index, or nothing if no dialog was open.
  const endings = {
    onClose: () => setDialog(undefined),
    onAnswered: () => dialog && onDismissNotification(dialog.index),
  };

  // Rows are keyed by type, which works because a kind has a single row. The way back to dismissed
  // notices is passed on only if there are some.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {rows.length > 0 ? (
        <ScrollView role="list" contentContainerStyle={styles.list}>
          {rows.map((row, index) => (
            <SingleNotificationComponent key={row.type} row={row} onPress={() => open(row.type, index)} />
          ))}
        </ScrollView>
      ) : (
        <NoNotices
          onShowDismissed={notices.hasDismissed ? notices.showDismissedNotificationPressed : undefined}
        />
      )}
      <AbsoluteSpinner isVisible={notices.isBusy} />
      <DealerOfferDialog visible={dialog?.name === 'instantOffer'} {...endings} />
      <TrimDialog
        visible={dialog?.name === 'trimDialog'}
        onUpdatePrice={onUpdatePriceBtnPressed}
        {...endings}
      />
    </ScreenWrapper>
  );
}

function ClearAll({ onPress }: { onPress(): void }) {
  return (
    <PressArea onPress={onPress} style={styles.clearAll}>
      <Text isDynamic style={[styles.clearAllText, faces.medium]}>
        filter_label_20
      </Text>
    </PressArea>
  );
}

/**
 * Without onShowDismissed only the message is shown, with no button under it.
 */
function NoNotices({ onShowDismissed }: { onShowDismissed?: () => void }) {
  return (
    <View style={styles.empty}>
      <Text isDynamic style={styles.emptyText}>
        no_pending_notification
      </Text>
      {onShowDismissed && (
        <QZButton
          isDynamic
          type="clear"
          title="dismissed_notification"
          onPress={onShowDismissed}
          containerStyle={noticeStyles.button}
          titleStyles={noticeStyles.link}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { gap: 12, padding: styleConstants.universal_padding },
  clearAll: { height: 40, justifyContent: 'center', paddingHorizontal: styleConstants.universal_padding },
  clearAllText: { color: colors.white, fontSize: typography.md },
  empty: { flex: 1, justifyContent: 'center', padding: 32 },
  emptyText: { color: colors.gray_600, fontSize: typography.lg, textAlign: 'center' },
});
