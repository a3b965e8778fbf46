/*
 * Backs the profile screen: it merges the stored user with the entries, tells whether they can be
 * saved, and runs the save, the logout and the way to deleting the account. A save sends the
 * merged form, stores the reply as the user and then drops the sent entries, so that the form
 * follows the store again. A logout gives `leaveSession` the backend's part and the device's part.
 * Both changes ask `isInFront` to choose how their end is shown.
 */
import { useReducer } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { getPhoneNumber } from '@/helpers/phone';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { refusalOf, wasTold } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';
import { keepInDraft } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { leaveSession } from '@/store/user/leave-session';
import { createResponseObject } from '@/store/user/login-helper';
import { forSameSession } from '@/store/user/same-person';
import { useChange } from '@/widgets/change/use-change';
import { endSession, forgetSession } from './log-out';
import { checkButtonState, editProfile, setUserdata } from './rules';

function alertFailedLogout(error: unknown) {
  if (wasTold(error)) return;
  const buttons = [{ text: translate('ok_button') }];
  alert.show({ title: '', message: translate('generic_error_message'), buttons });
}

export function useUserProfile() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.authReducer.authUserObject);
  const [typed, edit] = useReducer(editProfile, {});
  // Built anew on each render, so a change of the stored user shows at once in the fields without
  // an entry.
  const form = { ...setUserdata(user), ...typed };
  const phone = getPhoneNumber(user.phone);

  const saving = useChange('profile');
  const logout = useChange('logout', { onFailed: alertFailedLogout });
  // Either change blocks a new save, so no profile is sent while a logout is running.
  const isBusy = saving.isBusy || logout.isBusy;
  const canSave = checkButtonState(form, user);

  async function save() {
    const auth = AuthenticationManager.sharedInstance;
    // A ticked option wins over the field: with "5076" left in it, the sign-in number is sent.
    const update = {
      authToken: user.token,
      email: form.email.trim(),
      name: form.name.trim(),
      alternatePhone: form.toggleWhatsappOption ? phone : form.whatsappNumber,
    };
    const { status, data } = await forSameSession(ApiService.sharedInstance.udpateUserProfile(update));
    // Storing a reply without a user would sign them out.
    if (status !== 200 || !data?.userID) {
      // Nothing has been stored by now, so the user, the draft and the entries stay as they were
      // and the save can be tried again.
      throw refusalOf(data);
    }
    // `token` and `phone` follow the spread and so replace those of the reply. The token is read
    // from the manager at this moment, as `user` dates from before the request.
    await auth.setUserInfo(createResponseObject({ ...data, token: auth.token, phone }));
    const { name, email, alternatePhone: whatsapp } = update;
    dispatch(keepInDraft(undefined, { name, email, whatsapp }));
    // Comes after the new user is stored, as the fields would otherwise fall back to the old
    // values. `form` is the one captured when the save began, so anything typed during the request
    // is kept.
    edit({ type: 'saved', sent: form });
    return saving.isInFront() ? undefined : translate('contact_info_success');
  }

  async function forget() {
    // Must be read before `forgetSession`, which closes the user's screens: afterwards it would
    // not tell whether the user was still here.
    const wasInFront = logout.isInFront();
    await forgetSession();
    if (wasInFront) NavigationService.resetToHome({ logoutFromMore: true });
    else showSuccessToast({ message: translate('logout_message') });
  }

  // Both parts are passed as functions, so neither starts before `leaveSession` calls it.
  const onLogout = () => logout.run(() => leaveSession(() => endSession(user.token), forget));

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
    canSave,
    // Checks again on the press itself: with nothing to save, or while a change is running, it
    // gives false and sends nothing.
    updateUserProfile: () => canSave && !isBusy && saving.run(save),
    onLogoutPress,
    deleteAccountPressed,
  };
}
