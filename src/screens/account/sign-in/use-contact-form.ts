/*
 * Holds what is typed into the contact form and derives from it the error flags, the validity and
 * the cleaned contact to send.
 */
import { useUnsent } from '@/store/unsent';
import { NO_USER } from '@/store/user/user';
import type { Contact } from '../params';
import { checkFieldsValidity, contactOf } from './rules';

export type ContactForm = ReturnType<typeof useContactForm>;

/** Begins with a returning user's contact, or with what a guest entered last. */
export function useContactForm(returning: Contact | undefined) {
  const { phone, name, email } = returning ?? NO_USER;
  // A returning user's contact is given no key, unlike a guest's, which is kept under "contact".
  const [typed, edit] = useUnsent(returning ? undefined : 'contact', { phone, name, email });
  return {
    ...typed,
    ...checkFieldsValidity(typed),
    contact: contactOf(typed),
    // Builds on the latest value, so that changes arriving before a render do not undo one
    // another.
    onChangeNumber: (text: string) => edit((now) => ({ ...now, phone: text })),
    onChangeName: (text: string) => edit((now) => ({ ...now, name: text })),
    onChangeEmail: (text: string) => edit((now) => ({ ...now, email: text })),
  };
}
