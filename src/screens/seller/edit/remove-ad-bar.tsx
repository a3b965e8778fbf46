/*
 * Leads the seller from a pressed bar to a removed ad: a question in one sheet, the request under
 * a spinner, then an acknowledgement in a second sheet that closes by itself. `stage` ties the
 * steps together, as it disables the bar, shows the spinner and starts the closing timer. The
 * parent hears of the removal only when the second sheet closes, and a failed request returns
 * everything to the start.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { DropDownAlert, type DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import { showFailureAlert } from '@/network/failure-alert';
import { usePublishedAd } from '@/store/use-published-ad';
import { SellerSheet } from '../parts/seller-sheet';
import { useSheetChoice } from '../parts/use-sheet-choice';
import { removeAd } from '../removal/remove-ad';
import { RemovalQuestion } from '../removal/remove-ad-sheet';

type Props = {
  /** The edit screen is waiting for a reply of its own. */
  isLoading: boolean;
  /** The moment to call the portal's `navigateToAdsList`, and to go back. */
  onRemoved: () => void;
};

const { colors, tempConstant, typography } = AppTheme;
const SUCCESS_MS = 3000;

/** The edit screen's own way to remove the ad. It has no place there while the portal's card offers that. */
export function RemoveAdBar({ isLoading, onRemoved }: Props) {
  const translate = useTranslate();
  const { ad, authToken } = usePublishedAd();
  // Undefined means that a removal can begin. It goes to `removing` during the request and then to
  // `removed`, or back to undefined on failure. The bar is disabled in both named stages, so one
  // ad can't be sent for removal twice, and nothing leads back from `removed`.
  const [stage, setStage] = useState<'removing' | 'removed'>();
  const toast = useRef<DropDownAlertHandle>(null);
  const success = useRef<BottomSheetHandle>(null);
  // Both answers pass through `choose`: Yes brings `onYesPressed` along, No brings nothing and so
  // leaves the ad as it is.
  const { sheet, choose } = useSheetChoice(undefined);
  // The timer runs only in the `removed` stage and does no more than close the sheet. `onRemoved`
  // hangs on that sheet's `onClose`, so calling it here too would hand over twice.
  useTimeout(() => success.current?.closeBottomSheet(), SUCCESS_MS, stage === 'removed');

  // A save in progress does not disable the bar; the press is answered with a toast that says why
  // the ad can't be removed now, and the question stays closed.
  function onRemoveAdPressed() {
    if (isLoading) toast.current?.showAlert({ color: colors.accent });
    else sheet.ref.current?.openBottomSheet();
  }

  async function onYesPressed() {
    // Set before the request starts, so that the spinner and the disabled bar cover the whole
    // wait.
    setStage('removing');
    try {
      await removeAd(authToken, ad.carId ?? '');
      // Reached only if the request did not throw. The stage starts the three seconds, and the
      // sheet opened next is the one they will close.
      setStage('removed');
      success.current?.openBottomSheet();
    } catch (error) {
      // Takes the spinner away and frees the bar, so the seller can try again after the alert.
      setStage(undefined);
      showFailureAlert(error, 'generic_error_message1');
    }
  }

  return (
    <>
      <PressArea disabled={!!stage} onPress={onRemoveAdPressed} style={styles.bar}>
        <Icon avoidTransform source={AppIcons.NEW_DELETE_ICON} size={18} />
        <Text style={[styles.label, faces.bold]}>{translate('remove_ad_listing')}</Text>
      </PressArea>
      <SellerSheet {...sheet} height={200} headerText="remove_ad">
        <RemovalQuestion />
        <QZButton
          isDynamic
          type="outline"
          title="label_yes"
          containerStyle={{}}
          onPress={choose(onYesPressed)}
        />
        <QZButton
          isDynamic
          type="outline"
          title="label_no"
          containerStyle={{}}
          buttonStyles={styles.no}
          titleStyles={styles.quiet}
          onPress={choose()}
        />
      </SellerSheet>
      <SellerSheet ref={success} needsAnswer height={230} headerText="ad_removed" onClose={onRemoved}>
        <Icon avoidTransform source={AppIcons.IC_LARGER_OUTLINED_ROUND_CHECK} size={64} style={styles.tick} />
        <Text style={[styles.sentence, faces.medium]}>{translate('ad_removal_success_desc')}</Text>
        <Text style={[styles.sentence, styles.quiet]}>{translate('navigating_to_ads_list')}</Text>
      </SellerSheet>
      <DropDownAlert ref={toast} alertType="error" alertMessage={translate('remove_ad_Pressed_desc')} />
      <AbsoluteSpinner isVisible={stage === 'removing'} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: tempConstant.NEW_LIGHT_RED_BG_COLOR,
  },
  label: { color: tempConstant.red, fontSize: typography.md },
  no: { borderColor: colors.gray_500 },
  quiet: { color: colors.gray_700 },
  tick: { alignSelf: 'center', marginTop: 18 },
  sentence: { fontSize: typography.md, textAlign: 'center' },
});
