/*
 * Runs the contact details form, from the route's opening values to a saved result. A valid
 * submission goes to the server through `useChange`, and a refused reply is thrown before anything
 * local is touched. After an accepted one the caller's details are refreshed and, if the same
 * person is still signed in, the draft and the stored user details follow.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { isRefusal } from '@/helpers/request-checks';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { refusalOf } from '@/network/request-failure';
import { keepInDraft } from '@/store/actions/seller/pre-publishing';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { rememberPerson } from '@/store/user/same-person';
import { useChange } from '@/widgets/change/use-change';
import type { ContactDetails } from './params';
import { CONTACT_DETAILS, contactSchema, openingValuesOf, storedEntriesOf } from './rules';

const FAILURE = 'generic_error_message1';

/** The signed-in user's details follow, or the next booking would put the old ones back on the ad. */
async function keepContact(contact: ContactDetails) {
  // The draft calls this number `whatsapp`, so it is renamed here while the other fields pass
  // through unchanged.
  const { whatsappPhone: whatsapp, ...shared } = contact;
  StateStore.dispatch(keepInDraft(undefined, { ...shared, whatsapp }));
  try {
    // A failure here is logged and goes no further: the server has already accepted the details,
    // so the save still ends in success.
    await AuthenticationManager.sharedInstance.changeStored(storedEntriesOf(contact));
  } catch (error) {
    logData('Could not store the contact', error);
  }
}

export function useProfileSetup({ route }: ScreenProps<'profile_info_setup'>) {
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

  const { isBusy, run } = useChange(CONTACT_DETAILS, {
    failureText: FAILURE,
    // The set-up goes on from here.
    staysOpen: true,
    onDone:
      mode === 2
        ? () => NavigationService.navigate(appScreens.password_setup, { authToken, mode: 2, type: 'pre' })
        : undefined,
  });

  async function onSaveProfileChangesPressed(contact: ContactDetails) {
    const { name, email, phone, whatsappPhone } = contact;
    const api = ApiService.sharedInstance;
    // Taken before the request, so that the check after it compares with whoever was signed in
    // when the save began.
    const isSamePerson = rememberPerson();
    const reply = await api.savePrePublishingProfileChanges(name, email, phone, whatsappPhone, authToken);
    if (isRefusal(reply)) throw refusalOf(reply, FAILURE);

    refreshDetails?.();
    if (isSamePerson()) await keepContact(contact);
    return translate('contact_info_success');
  }

  return {
    control,
    isSetUp: mode === 2,
    isButtonEnabled: formState.isDirty,
    isEditProfileLoading: isBusy,
    // The callback gets the schema's output, with name and email already trimmed, and it does not
    // run while a field is invalid.
    submit: () => void handleSubmit((contact) => run(() => onSaveProfileChangesPressed(contact)))(),
  };
}
