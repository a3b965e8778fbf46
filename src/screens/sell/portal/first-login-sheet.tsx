/*
 * Welcomes the seller in a bottom sheet that tells when to expect a call and which number to ring
 * in a hurry. The caller decides through open whether it shows, while closing goes through the
 * sheet's own handle. The phone number is asked of FirebaseManager at each render and is not fixed
 * in the text.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppTheme } from '@/constants/app-theme';
import { sheetStyles } from '../sheet-styles';

const { colors, font_weights, typography } = AppTheme;
/**
 * Serves both as the sheet's headerText and as the heading in its content, so the two cannot drift
 * apart.
 */
const TITLE = 'Welcome to your Seller portal!';

/** Only its button closes it. */
export function FirstLoginSheet({ open }: { open?: boolean }) {
  // The button closes the sheet through this handle, since open belongs to the caller and cannot
  // be changed from here. While the handle is still null, a press does nothing.
  const sheet = useRef<BottomSheetHandle>(null);

  return (
    <BottomSheet
      ref={sheet}
      canGrow
      open={open}
      height={300}
      headerText={TITLE}
      closeOnPressBack={false}
      closeOnPressMask={false}
    >
      <View style={sheetStyles.content}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={sheetStyles.text}>
          Thanks for submitting your details - we'll call you back within
          <Text style={[sheetStyles.text, styles.bold]}> 1 business day.</Text> If you're in a rush though you
          can reach us on
        </Text>
        <Text style={[sheetStyles.text, styles.number]}>
          {FirebaseManager.sharedInstance.getRovendixPreSellContactNumber()}
        </Text>
        <Text style={sheetStyles.text}>
          Go ahead and explore your <Text style={[sheetStyles.text, styles.semiBold]}>seller portal!</Text>
        </Text>
        <QZButton
          title="Take me there"
          onPress={() => sheet.current?.closeBottomSheet()}
          containerStyle={sheetStyles.button}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * The number is set left to right so that its digits and any plus sign keep their order in a
 * right-to-left layout.
 */
const styles = StyleSheet.create({
  title: {
    color: colors.primary_500,
    fontSize: typography.xlg,
    fontWeight: font_weights.fw_600,
    textAlign: 'center',
  },
  bold: { fontWeight: font_weights.fw_700 },
  semiBold: { fontWeight: font_weights.fw_600 },
  number: { textDecorationLine: 'underline', writingDirection: 'ltr' },
});
