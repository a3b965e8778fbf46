/*
 * Holds the logic of the profile form apart from its screen. `setUserdata` makes a full form of
 * the stored profile, `editProfile` gathers only what the user entered, and the caller lays the
 * second over the first. A field without an entry therefore follows the store, and an entry hides
 * the stored value until a save drops it. `checkButtonState` compares the merged form with the
 * stored profile.
 */
import { getPhoneNumber, messagingDigitsOf } from '@/helpers/phone';
import { StringHelper } from '@/helpers/string-helper';
import { checkIfPhoneIsInvalid } from '@/store/user/login-helper';
import type { UserInfo } from '@/store/user/user';

export type StoredProfile = Pick<UserInfo, 'name' | 'email' | 'phone' | 'alternatePhone'>;

export type ProfileForm = {
  name: string;
  email: string;
  whatsappNumber: string;
  /** The user's WhatsApp number is the one they signed in with. */
  toggleWhatsappOption: boolean;
  /**
   * Lets the option count as a change even where the number in the field equals the stored one.
   */
  wasOptionTouched: boolean;
  nameError: boolean;
  emailError: boolean;
  numberError: boolean;
};

export type ProfileEdit =
  | { type: 'name' | 'email' | 'number'; text: string }
  | { type: 'numberLeft' }
  | { type: 'option'; isTicked: boolean }
  | { type: 'saved'; sent: ProfileForm };

export function setUserdata({ name, email, phone, alternatePhone }: StoredProfile): ProfileForm {
  return {
    name: name.trim(),
    email,
    whatsappNumber: messagingDigitsOf(alternatePhone),
    toggleWhatsappOption: getPhoneNumber(phone) === messagingDigitsOf(alternatePhone),
    wasOptionTouched: false,
    nameError: false,
    emailError: false,
    numberError: false,
  };
}

/** Works on what the user has entered: the other fields follow what is stored. */
export function editProfile(typed: Partial<ProfileForm>, edit: ProfileEdit): Partial<ProfileForm> {
  switch (edit.type) {
    case 'name':
      return { ...typed, name: edit.text, nameError: edit.text.length <= 1 };
    case 'email':
      return { ...typed, email: edit.text, emailError: !StringHelper.validateEmail(edit.text) };
    case 'number':
      return { ...typed, whatsappNumber: edit.text, numberError: checkIfPhoneIsInvalid(edit.text) };
    case 'numberLeft':
      // `Number('')` is 0, so a field left empty loses its error and can be saved as no number.
      // "5076" keeps its error, and a number that was never entered gives NaN and changes nothing.
      return Number(typed.whatsappNumber) === 0 ? { ...typed, numberError: false } : typed;
    case 'option':
      // Ticking keeps the entered text but clears its error, as the hook then sends the sign-in
      // number instead. Unticking empties the field for another number.
      return {
        ...typed,
        toggleWhatsappOption: edit.isTicked,
        ...(!edit.isTicked && { whatsappNumber: '' }),
        wasOptionTouched: true,
        numberError: false,
      };
    case 'saved': {
      // Keeps only what changed after the save was sent: "Lina " equal to the sent name goes,
      // "Layla" typed meanwhile stays.
      const since = Object.fromEntries(
        Object.entries(typed).filter(([field, value]) => value !== edit.sent[field as keyof ProfileForm]),
      );
      const { toggleWhatsappOption } = edit.sent;
      // The option keeps its sent state. Following the store could tick it for a user who had
      // typed their own number without ticking.
      if (!('toggleWhatsappOption' in since))
        return { toggleWhatsappOption, ...since, wasOptionTouched: false };
      // The number is set outright here. After ticking, saving and unticking, the sent and the
      // entered number are both "", so the entry was dropped above and the newly stored number
      // would show again.
      return { ...since, whatsappNumber: typed.whatsappNumber ?? '', wasOptionTouched: true };
    }
  }
}

const differs = (typed: string, stored: string) => typed.trim().toLowerCase() !== stored.trim().toLowerCase();

/** Whether there is something to save. */
export function checkButtonState(form: ProfileForm, stored: StoredProfile) {
  // One invalid field blocks the save, whatever else has changed: a new name beside an empty
  // e-mail address cannot be saved.
  if (form.nameError || form.emailError || form.numberError) return false;
  if (differs(form.name, stored.name) || differs(form.email, stored.email)) return true;

  const isOwnNumber = form.whatsappNumber === getPhoneNumber(stored.phone);
  // Another number is a change, but the user's own one typed into the field is not: the option
  // stands for that.
  if (form.whatsappNumber !== messagingDigitsOf(stored.alternatePhone)) return !isOwnNumber;
  // With the number unchanged, only a touched option counts. Ticked over a stored 507654321 it
  // does, as the own number will replace that one; ticked when the own number is already stored,
  // it does not.
  return form.wasOptionTouched && (form.whatsappNumber === '' || (form.toggleWhatsappOption && !isOwnNumber));
}
