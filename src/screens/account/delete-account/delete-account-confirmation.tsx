/*
 * Asks for a last confirmation before an account is deleted, using the general confirmation dialog
 * with a round delete badge on top. It holds no state: both buttons report to the parent, which
 * has to turn modalShown off itself.
 */
import { StyleSheet, View } from 'react-native';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type DeleteAccountConfirmationProps = { modalShown: boolean; onCancelPress(): void; onDeletePress(): void };

const { colors } = AppTheme;

export function DeleteAccountConfirmation({
  modalShown,
  onCancelPress,
  onDeletePress,
}: DeleteAccountConfirmationProps) {
  const translate = useTranslate();
  // Cancelling takes the primary button and deleting the secondary one, so the more prominent role
  // goes to the choice that changes nothing. Swapping the texts without the handlers would delete
  // on cancel.
  return (
    <GeneralConfirmationModel
      modalShown={modalShown}
      title={translate('delete_account_alert_title')}
      description={translate('account_deleted_sub_heading')}
      primaryButtonText={translate('cancel_button')}
      secondaryButtonText={translate('delete_account_alert_cta')}
      onPrimaryBtnPress={onCancelPress}
      onSecondaryBtnPress={onDeletePress}
    >
      <View style={styles.badge}>
        <Icon avoidTransform source={AppIcons.NEW_DELETE_ICON} size={28} tintColor={colors.white} />
      </View>
    </GeneralConfirmationModel>
  );
}

/**
 * Half of 56 is the radius of 28, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16,
    borderRadius: 28,
    backgroundColor: colors.accent,
  },
});
