import { useReducer, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { getPhoneNumber } from '@/helpers/phone';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { wasTold } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';
import { logOut } from './log-out';
import { checkButtonState, editProfile, setUserdata } from './rules';

export function useUserProfile() {
  const user = useAppSelector((state) => state.authReducer.authUserObject);
  const [form, edit] = useReducer(editProfile, user, setUserdata);
  const [isBusy, setBusy] = useState(false);
  const phone = getPhoneNumber(user.phone);

  async function updateUserProfile() {
    const auth = AuthenticationManager.sharedInstance;
    setBusy(true);
    try {
      const { status, data } = await ApiService.sharedInstance.udpateUserProfile({
        authToken: user.token,
        email: form.email.trim(),
        name: form.name.trim(),
        alternatePhone: form.toggleWhatsappOption ? phone : form.whatsappNumber,
      });
      // Storing a reply without a user would sign them out, and storing one after a logout would undo it.
      if (status !== 200 || !data?.userID) throw new Error('The profile was not saved');
      if (auth.token !== user.token) return;
      await auth.setUserInfo(createResponseObject({ ...data, token: user.token, phone }));
      edit({ type: 'saved', user: auth.user });
    } catch (error) {
      showFailureAlert(error);
    } finally {
      setBusy(false);
    }
  }

  async function onLogout() {
    setBusy(true);
    try {
      await logOut(user.token);
      NavigationService.resetToHome({ logoutFromMore: true });
    } catch (error) {
      setBusy(false);
      if (wasTold(error)) return;
      alert.show({
        title: '',
        message: translate('generic_error_message'),
        buttons: [{ text: translate('ok_button') }],
      });
    }
  }

  function onLogoutPress() {
    alert.show({
      title: translate('confirmation_label'),
      message: translate('logout_confirmation'),
      buttons: [
        { text: translate('cancel_button'), style: 'cancel' },
        { text: translate('logout_header'), onPress: onLogout },
      ],
    });
  }

  function deleteAccountPressed() {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.DELETE_USER_ACCOUNT_INQUIRED);
    NavigationService.navigate(appScreens.delete_account_screen);
  }

  return {
    name: user.name.trim(),
    phone,
    form,
    edit,
    isBusy,
    canSave: checkButtonState(form, user),
    updateUserProfile,
    onLogoutPress,
    deleteAccountPressed,
  };
}
