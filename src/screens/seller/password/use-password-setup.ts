import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { showErrorMessage } from '@/helpers/error-alert';
import { useLatest } from '@/helpers/use-latest';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { NONE, storage } from '@/platform/device/storage';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { type PasswordValues, passwordSchema, refusalOf } from './rules';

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
  const toast = useRef<DropDownAlertHandle>(null);
  const latest = useLatest();
  const form = useForm<PasswordValues>({
    mode: 'onTouched',
    defaultValues: { oldPassword: '', newPassword: '', confirmPassword: '' },
    resolver: zodResolver(passwordSchema(asksOldPassword)),
  });

  const showSuccess = (message: string) =>
    toast.current?.showAlert({ message, color: AppTheme.colors.green });

  /** Closes this step and the contact details before it. */
  const skipPassSection = () => navigation.pop(2);

  async function onPostPublishChangePassword({ newPassword, confirmPassword, oldPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    const reply = await api.savePasswordChanges(newPassword, confirmPassword, token.current, oldPassword);
    const refusal = refusalOf(reply);
    if (refusal) return showErrorMessage(refusal);

    if (reply.token) {
      token.current = reply.token;
      await AuthenticationManager.sharedInstance.replaceToken(reply.token);
    }
    showSuccess(translate('password_success'));
  }

  async function onChangePasswordPressed({ newPassword, confirmPassword }: PasswordValues) {
    const api = ApiService.sharedInstance;
    const isCurrent = latest.begin();
    const reply = await api.savePrePublishingPasswordChanges(newPassword, confirmPassword, token.current);
    const refusal = refusalOf(reply);
    if (refusal) return showErrorMessage(refusal);

    if (mode !== 2) showSuccess('Password changed succesfully!');
    else if (isCurrent()) skipPassSection();
  }

  const save = asksOldPassword ? onPostPublishChangePassword : onChangePasswordPressed;
  const submit = form.handleSubmit((values) =>
    save(values).catch((error) => showFailureAlert(error, 'generic_error_message1')),
  );
  const isPasswordChangeLoading = form.formState.isSubmitting;

  return {
    toast,
    control: form.control,
    isSetUpStep: mode === 2,
    asksOldPassword,
    hasText: Object.values(form.watch()).some(Boolean),
    isPasswordChangeLoading,
    onSubmit: () => void (isPasswordChangeLoading || submit()),
  };
}
