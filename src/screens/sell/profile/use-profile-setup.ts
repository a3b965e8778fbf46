import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { isRefusal } from '@/helpers/request-checks';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { storage } from '@/platform/device/storage';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import type { ContactDetails } from './params';
import { contactSchema, openingValuesOf, storedEntriesOf } from './rules';

export function useProfileSetup({ route, navigation }: ScreenProps<'profile_info_setup'>) {
  const {
    data,
    authToken = AuthenticationManager.sharedInstance.token,
    refreshDetails,
    mode = 1,
  } = route.params ?? {};
  const { control, formState, handleSubmit } = useForm({
    defaultValues: openingValuesOf(data),
    resolver: zodResolver(contactSchema),
    mode: 'onTouched',
  });

  async function onSaveProfileChangesPressed(contact: ContactDetails) {
    const { name, email, phone, whatsappPhone } = contact;
    try {
      const api = ApiService.sharedInstance;
      const reply = await api.savePrePublishingProfileChanges(name, email, phone, whatsappPhone, authToken);
      if (isRefusal(reply)) throw new Error('The contact details were refused');
    } catch (error) {
      return showFailureAlert(error, 'generic_error_message1');
    }

    refreshDetails?.();
    storage
      .multiSet(storedEntriesOf(contact))
      .catch((error) => logData('Could not store the contact', error));
    if (mode === 1) showSuccessToast({ message: translate('contact_info_success') });
    else if (navigation.isFocused()) {
      NavigationService.navigate(appScreens.password_setup, { authToken, mode: 2, type: 'pre' });
    }
  }

  return {
    control,
    isSetUp: mode === 2,
    isButtonEnabled: formState.isDirty,
    isEditProfileLoading: formState.isSubmitting,
    submit: () => void handleSubmit(onSaveProfileChangesPressed)(),
  };
}
