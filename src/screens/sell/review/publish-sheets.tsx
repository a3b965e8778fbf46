/*
 * Draws the two sheets around publishing: the question asked before it and the news given after
 * it. Neither publishes nor navigates by itself. The owner holds a ref to each sheet, and the
 * buttons either close the sheet through that ref or call back. Whatever is to follow a closing
 * belongs in `onClose`, not in a button's handler.
 */
import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { PUBLISHED } from '../published';
import { sheetStyles } from '../sheet-styles';

/** `onClose` is called once the sheet has gone. */
type SheetProps = { sheet: RefObject<BottomSheetHandle | null>; onClose: () => void };

const { colors, typography } = AppTheme;
/**
 * Serves as the sheet's header text and as the heading inside it, so the two cannot come to
 * differ.
 */
const QUESTION = 'Have you confirmed that the ad is accurate?';

/**
 * The parts are joined with a blank line between them, so each reads as a paragraph in a single
 * text. The default keeps the word "undefined" out of the last sentence when no number is passed.
 */
const successText = (helpline = '') =>
  [
    'Your ad is now live on Rovendix in front of tens of thousands of buyers! We will take it up from here to help you sell the car as fast as possible for the best price.',
    "Your Seller portal will now show you live stats about your ad's performance. We will also send you notifications about updates.",
    `When we find a serious buyer for your car, we will call you to confirm a viewing / test drive. In case you have any questions, feel free to call us at ${helpline}, Mon-Sat, 9 am - 6 pm.`,
  ].join('\n\n');

/**
 * Yes only reports the press and leaves the sheet open, so closing it is up to the owner. No
 * closes the sheet without a callback of its own. An owner whose `onClose` should act only after a
 * yes therefore has to remember that `onYes` was called.
 */
export function ConfirmationSheet({ sheet, onYes, onClose }: SheetProps & { onYes: () => void }) {
  return (
    <BottomSheet ref={sheet} canGrow height={190} headerText={QUESTION} onClose={onClose}>
      <View style={sheetStyles.content}>
        <Text role="heading" style={[styles.question, faces.medium]}>
          {QUESTION}
        </Text>
        <QZButton title="Yes" btnType="outline" onPress={onYes} containerStyle={sheetStyles.button} />
        <QZButton
          title="No"
          btnType="outline"
          onPress={() => sheet.current?.closeBottomSheet()}
          btnContainerStyles={{ flex: 0 }}
          buttonStyles={styles.no}
          titleStyles={styles.noTitle}
        />
      </View>
    </BottomSheet>
  );
}

/** Its button is the only way on. */
export function PublishSuccessSheet({ sheet, onClose }: SheetProps) {
  // The button stands outside the scroll view, so a long text or large type scrolls above it and
  // cannot push it off the sheet. This matters because back presses and taps on the mask are
  // switched off. The helpline number is looked up while rendering, so a value that changes later
  // shows only after another render.
  return (
    <BottomSheet
      ref={sheet}
      canGrow
      height={400}
      headerText={PUBLISHED}
      closeOnPressBack={false}
      closeOnPressMask={false}
      onClose={onClose}
    >
      <View style={sheetStyles.content}>
        <ScrollView bounces={false} contentContainerStyle={styles.news}>
          <Icon avoidTransform source={AppIcons.PUBLISH_SUCCESS_CLAP} size={72} />
          <Text style={sheetStyles.text}>
            {successText(FirebaseManager.sharedInstance.getRovendixPreSellContactNumber())}
          </Text>
        </ScrollView>
        <QZButton
          title="Go to my Seller Portal"
          onPress={() => sheet.current?.closeBottomSheet()}
          containerStyle={sheetStyles.button}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: typography.lg, lineHeight: 22, textAlign: 'center' },
  no: { borderColor: colors.gray_500 },
  noTitle: { color: colors.gray_700 },
  news: { alignItems: 'center', gap: 16 },
});
