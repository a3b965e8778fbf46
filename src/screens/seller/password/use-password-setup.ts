import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { NONE, storage } from '@/platform/device/storage';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { forSamePerson } from '@/store/user/same-person';
import { useChange } from '@/widgets/change/use-change';
import { type PasswordValues, passwordSchema, throwRefusal } from './rules';

function useIsPasswordAvailable() {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    void storage
      .get(AppConstants.kUserDefaultsSellerPassword)
      .then((stored) => setAvailable(stored !== NONE));
  }, []);
  return isAvailable;
}

export function usePasswordSetup({ navigation, route }: ScreenProps<'password_setup'>) {
  const { mode = 1, type = '', authToken = '' } = route.params ?? {};
  const asksOldPassword = useIsPasswordAvailable() && type === 'post';
  const token = useRef(authToken);
  const form = useForm<PasswordValues>({
    mode: 'onTouched',
    defaultValues: { oldPassword: '', newPassword: '', confirmPassword: '' },
    resolver: zodResolver(passwordSchema(asksOldPassword)),
  });

  const { isBusy, run } = useChange('password', {
    failureText: 'generic_error_message1',
    // The set-up's last step takes the contact details before it along.
    onDone: mode === 2 ? () => navigation.pop(2) : undefined,
  });

  async function onPostPublishChangePassword({ newPassword, confirmPassword, oldPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    const reply = await forSamePerson(
      api.savePasswordChanges(newPassword, confirmPassword, token.current, oldPassword),
    );
    throwRefusal(reply);
    if (reply.token) {
      token.current = reply.token;
      await AuthenticationManager.sharedInstance.replaceToken(reply.token);
    }
    return translate('password_success');
  }

  async function onChangePasswordPressed({ newPassword, confirmPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    throwRefusal(await api.savePrePublishingPasswordChanges(newPassword, confirmPassword, token.current));
    return 'Password changed succesfully!';
  }

  const save = asksOldPassword ? onPostPublishChangePassword : onChangePasswordPressed;
  const submit = form.handleSubmit((values) => run(() => save(values)));

  return {
    control: form.control,
    isSetUpStep: mode === 2,
    asksOldPassword,
    hasText: Object.values(form.watch()).some(Boolean),
    isPasswordChangeLoading: isBusy,
    onSubmit: () => void submit(),
  };
}
