/*
 * Shows the submitted trim beside the one found at inspection, and lets the seller either update
 * the price or object. The chosen trim is held here and edited in TrimSheet; saving sends it by
 * sendTrimEmail. The opener's functions, taken from the route params, dismiss the notice or lead
 * on to pricing. All the facts about the car come from the published ad in the store.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { VerticalDivider } from '@/components/layout/dividers';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import type { ScreenProps } from '@/navigation/route-params';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { useHeaderTitle } from '@/navigation/use-header-title';
import { ApiService } from '@/network/api-service';
import { usePublishedAd } from '@/store/use-published-ad';
import { alertFailure } from '../parts/use-busy';
import { noticeStyles } from './notice-dialog';
import { TrimSheet } from './trim-sheet';
import { useAnswer } from './use-answer';

const { colors, styleConstants, typography } = AppTheme;

/** Tells the seller that the inspection found another trim. Its texts are English in both languages. */
export function TrimChange({ navigation, route }: ScreenProps<'trim_change_screen'>) {
  // The screen can be opened without params. The default index of 0 does no harm then, as there is
  // no onDismissNotification to receive it.
  const { index = 0, onDismissNotification, onUpdatePriceBtnPressed } = route.params ?? {};
  const { ad, authToken } = usePublishedAd();
  // The empty defaults keep the word "undefined" out of the sentences below.
  const {
    carId = 0,
    originalRegionalSpec = '',
    originalTrim = '',
    regionalSpec = '',
    customerTrim = '',
  } = ad;
  // Starts at the trim the seller submitted, so saving without a choice sends that one. The ad is
  // read for this at mount only; a later change in the store does not move the choice.
  const [trim, setTrim] = useState(originalTrim);
  const sheet = useRef<BottomSheetHandle>(null);
  const openSheet = () => sheet.current?.openBottomSheet();
  // Unlike the dialogs, which use dialogEndings, this gives its own endings: success closes the
  // whole screen.
  const { isSending, send } = useAnswer('trim', {
    onDone: useCloseScreen(),
    // The sheet has already gone when the request is sent, so a failure brings it back for another
    // try. The choice is still marked, as it is kept in this screen's state.
    onFailed(error) {
      alertFailure(error);
      openSheet();
    },
  });
  useHeaderTitle('Your car’s trim update');

  // The opener is told first and the screen goes back second. The list's function only starts a
  // short timer, so its move to pricing comes after this screen has begun to close. Without an
  // opener's function the button merely goes back.
  function onUpdatePricePressed() {
    onUpdatePriceBtnPressed?.();
    navigation.goBack();
  }

  // Handed to the sheet as onSave. The notice is dismissed through the second function given to
  // send, apart from the request itself.
  const onTrimChangeConfirmed = () =>
    send(
      () => ApiService.sharedInstance.sendTrimEmail(authToken, carId, trim),
      () => onDismissNotification?.(index),
    );

  // The spinner comes last so that it is drawn over the page and the sheet's place in it. A
  // missing list of trims gives an empty sheet.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={[styles.large, faces.bold]}>
          We have updated your car’s trim
        </Text>
        <Text style={noticeStyles.text}>
          {`You submitted your car as an ${originalRegionalSpec} Spec ${originalTrim} trim. After inspecting it, we believe it to be`}
        </Text>
        <Text
          style={[styles.large, styles.centred, faces.bold]}
        >{`${regionalSpec} Spec ${customerTrim}`}</Text>
        <Text style={noticeStyles.text}>
          {'So, please consider updating your advertising  price as per the actual trim of your car'}
        </Text>
        <View style={styles.box}>
          <Text style={[noticeStyles.text, faces.bold]}>New recommended price</Text>
          <Text style={styles.aside}>(for actual trim)</Text>
          <Text style={[styles.price, faces.bold]}>{formatPrice(ad.customerTrimPrice)}</Text>
        </View>
        <QZButton title="Update price" onPress={onUpdatePricePressed} containerStyle={noticeStyles.button} />
        <VerticalDivider />
        <Text style={noticeStyles.text}>
          {'If you believe there has been an error by us or you disagree with the trim change, '}
          <InlineLink onPress={openSheet} style={[noticeStyles.text, noticeStyles.link, styles.underlined]}>
            Update trim here
          </InlineLink>
        </Text>
      </ScrollView>
      <TrimSheet
        ref={sheet}
        trims={ad.trims ?? []}
        chosen={trim}
        onChoose={setTrim}
        onSave={onTrimChangeConfirmed}
      />
      <AbsoluteSpinner isVisible={isSending} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 18, paddingHorizontal: styleConstants.universal_padding, paddingVertical: 24 },
  large: { fontSize: typography.xlg },
  centred: { textAlign: 'center' },
  box: { alignItems: 'center', padding: 20, borderRadius: 12, backgroundColor: colors.primary_100 },
  aside: { color: colors.gray_700 },
  price: { marginTop: 8, color: colors.primary, fontSize: typography.xlg24 },
  underlined: { textDecorationLine: 'underline' },
});
