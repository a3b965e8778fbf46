import { StringHelper } from '@/helpers/string-helper';
import { checkIfPhoneIsInvalid } from '@/store/user/login-helper';
import type { Contact } from '../params';

export const CODE_LENGTH = 6;

const PHONE_LENGTH = 9;

export const nationalNumber = (typed: string) => typed.replace(/^0/, '');

/** The form as it is shown. Blanks around the e-mail address are forgiven once the number is complete. */
export function checkFieldsValidity(typed: Contact) {
  const email = typed.phone.length >= PHONE_LENGTH ? typed.email.trim() : typed.email;
  const isPhoneValid = !checkIfPhoneIsInvalid(typed.phone);
  const isEmailValid = StringHelper.validateEmail(email);
  return {
    email,
    showsPhoneError: typed.phone !== '' && !isPhoneValid,
    showsEmailError: email !== '' && !isEmailValid,
    isValid: isPhoneValid && isEmailValid && typed.name.trim() !== '',
  };
}

export const contactOf = ({ name, email, phone }: Contact): Contact => ({
  name: name.trim(),
  email: email.trim(),
  phone: nationalNumber(phone),
});

/** The system reports the end of its wait as a message too. */
export const codeIn = (message: string) =>
  message.includes('Timeout') ? undefined : /\d{6}/.exec(message)?.[0];

export const secondsUntil = (end: number, now: number) => Math.max(0, Math.ceil((end - now) / 1000));
