/*
 * Asks the user to allow notifications, in a confirmation with an icon and two buttons. Whether it
 * shows is read from the store, and both buttons hand over to the permissions manager, so the
 * component itself holds no state.
 */
import { StyleSheet } from 'react-native';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { useAppSelector } from '@/store/hooks';

export function NotificationPermissionPrompt() {
  // The prompt follows this flag alone; pressing a button hides it only once the flag has changed
  // in the store.
  const isVisible = useAppSelector((state) => state.buyerProps.notification_permission_prompt_visibility);
  const translate = useTranslate();
  // The handlers below call its methods through arrow functions, which keeps `this` bound to the
  // manager and the button's arguments out.
  const permissions = AppPermissionsManager.sharedInstance;

  return (
    <GeneralConfirmationModel
      modalShown={isVisible}
      title={translate('noitification_prompt_heading')}
      description={translate('noitification_prompt_description')}
      primaryButtonText={translate('noitification_prompt_heading')}
      secondaryButtonText={translate('remind_me_later')}
      onPrimaryBtnPress={() => permissions.handleNotificationPermission()}
      onSecondaryBtnPress={() => permissions.hideNotificationPermissionPrompt(true)}
    >
      <Icon
        source={AppIcons.NOTIFICATION_TAB_ICON}
        size={40}
        tintColor={AppTheme.colors.black}
        style={styles.icon}
      />
    </GeneralConfirmationModel>
  );
}

const styles = StyleSheet.create({ icon: { marginBottom: AppTheme.styleConstants.universal_margin } });
