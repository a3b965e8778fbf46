/*
 * Runs the seller's password form: the fields are checked against passwordSchema, and the values
 * then go through one of two save calls inside useChange. The pre-publishing call is the default.
 * The other is taken when a password is stored on the device and the route's type is 'post', and
 * it also sends the old password. Both pass the reply to throwRefusal first, so a refusal leaves
 * the token and the store as they were.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import type { ScreenProps } from '@/navigation/route-params';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { ApiService } from '@/network/api-service';
import { NONE, storage } from '@/platform/device/storage';
import { updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { forSameSession } from '@/store/user/same-person';
import { useChange } from '@/widgets/change/use-change';
import { type PasswordValues, passwordSchema, throwRefusal } from './rules';

/**
 * Answers false until the storage read is through, so the form may start without the old password
 * and ask for it a moment later. The schema and the save call are chosen on each render and follow
 * along.
 */
function useIsPasswordAvailable() {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    void storage
      .get(AppConstants.kUserDefaultsSellerPassword)
      .then((stored) => setAvailable(stored !== NONE));
  }, []);
  return isAvailable;
}

export function usePasswordSetup({ route }: ScreenProps<'password_setup'>) {
  const { mode = 1, type = '', authToken = '' } = route.params ?? {};
  const isSetUpStep = mode === 2;
  // The set-up's last step takes the contact details before it along.
  const firstScreen = isSetUpStep ? appScreens.profile_info_setup : undefined;
  const close = useCloseScreen(firstScreen);
  const dispatch = useAppDispatch();
  const carId = useAppSelector((state) => state.prePublishing.carId);
  const asksOldPassword = useIsPasswordAvailable() && type === 'post';
  // A ref, because a new token needs no render, and a second save from the same screen must send
  // the token that the first one returned, not the route's.
  const token = useRef(authToken);
  const form = useForm<PasswordValues>({
    mode: 'onTouched',
    defaultValues: { oldPassword: '', newPassword: '', confirmPassword: '' },
    resolver: zodResolver(passwordSchema(asksOldPassword)),
  });

  const { isBusy, run } = useChange('password', {
    failureText: 'generic_error_message1',
    firstScreen,
    onDone: isSetUpStep ? close : undefined,
  });

  async function onPostPublishChangePassword({ newPassword, confirmPassword, oldPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    const reply = await forSameSession(
      api.savePasswordChanges(newPassword, confirmPassword, token.current, oldPassword),
    );
    throwRefusal(reply);
    // A reply without a token leaves the current one in use.
    if (reply.token) {
      token.current = reply.token;
      await AuthenticationManager.sharedInstance.replaceToken(reply.token);
    }
    return translate('password_success');
  }

  async function onChangePasswordPressed({ newPassword, confirmPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    throwRefusal(await api.savePrePublishingPasswordChanges(newPassword, confirmPassword, token.current));
    // Or the portal below would still ask for the set-up.
    if (isSetUpStep) await dispatch(updatePrePublishingData(token.current, carId));
    return 'Password changed succesfully!';
  }

  // Goes by the same flag as the schema, so an old password is sent just when the form has
  // required one.
  const save = asksOldPassword ? onPostPublishChangePassword : onChangePasswordPressed;
  const submit = form.handleSubmit((values) => run(() => save(values)));

  return {
    control: form.control,
    isSetUpStep,
    asksOldPassword,
    hasText: Object.values(form.watch()).some(Boolean),
    isPasswordChangeLoading: isBusy,
    onSubmit: () => void submit(),
  };
}
