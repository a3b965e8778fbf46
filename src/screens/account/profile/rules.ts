import { getPhoneNumber } from '@/helpers/phone';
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
  wasOptionTouched: boolean;
  nameError: boolean;
  emailError: boolean;
  numberError: boolean;
};

export type ProfileEdit =
  | { type: 'name' | 'email' | 'number'; text: string }
  | { type: 'numberLeft' }
  | { type: 'option'; isTicked: boolean }
  | { type: 'saved'; user: StoredProfile };

export function setUserdata({ name, email, phone, alternatePhone }: StoredProfile): ProfileForm {
  return {
    name: name.trim(),
    email,
    whatsappNumber: getPhoneNumber(alternatePhone),
    toggleWhatsappOption: getPhoneNumber(phone) === getPhoneNumber(alternatePhone),
    wasOptionTouched: false,
    nameError: false,
    emailError: false,
    numberError: false,
  };
}

export function editProfile(form: ProfileForm, edit: ProfileEdit): ProfileForm {
  switch (edit.type) {
    case 'name':
      return { ...form, name: edit.text, nameError: edit.text.length <= 1 };
    case 'email':
      return { ...form, email: edit.text, emailError: !StringHelper.validateEmail(edit.text) };
    case 'number':
      return { ...form, whatsappNumber: edit.text, numberError: checkIfPhoneIsInvalid(edit.text) };
    case 'numberLeft':
      return Number(form.whatsappNumber) === 0 ? { ...form, numberError: false } : form;
    case 'option':
      return {
        ...form,
        toggleWhatsappOption: edit.isTicked,
        whatsappNumber: edit.isTicked ? form.whatsappNumber : '',
        wasOptionTouched: true,
        numberError: false,
      };
    case 'saved':
      return { ...setUserdata(edit.user), toggleWhatsappOption: form.toggleWhatsappOption };
  }
}

const differs = (typed: string, stored: string) => typed.trim().toLowerCase() !== stored.trim().toLowerCase();

/** Whether there is something to save. */
export function checkButtonState(form: ProfileForm, stored: StoredProfile) {
  if (form.nameError || form.emailError || form.numberError) return false;
  if (differs(form.name, stored.name) || differs(form.email, stored.email)) return true;

  const isOwnNumber = form.whatsappNumber === getPhoneNumber(stored.phone);
  if (form.whatsappNumber !== getPhoneNumber(stored.alternatePhone)) return !isOwnNumber;
  return form.wasOptionTouched && (form.whatsappNumber === '' || (form.toggleWhatsappOption && !isOwnNumber));
}
