import { useUnsent } from '@/store/unsent';
import type { Contact } from '../params';
import { checkFieldsValidity, contactOf } from './rules';

export type ContactForm = ReturnType<typeof useContactForm>;

export function useContactForm({ phone, name, email }: Contact) {
  const [typed, edit] = useUnsent('contact', { phone, name, email });
  return {
    ...typed,
    ...checkFieldsValidity(typed),
    contact: contactOf(typed),
    onChangeNumber: (text: string) => edit((now) => ({ ...now, phone: text })),
    onChangeName: (text: string) => edit((now) => ({ ...now, name: text })),
    onChangeEmail: (text: string) => edit((now) => ({ ...now, email: text })),
  };
}
