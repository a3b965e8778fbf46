import { useState } from 'react';
import type { Contact } from '../params';
import { checkFieldsValidity, contactOf } from './rules';

export type ContactForm = ReturnType<typeof useContactForm>;

export function useContactForm(initial: Contact) {
  const [phone, onChangeNumber] = useState(initial.phone);
  const [name, onChangeName] = useState(initial.name);
  const [email, onChangeEmail] = useState(initial.email);
  const typed = { phone, name, email };
  return {
    ...typed,
    ...checkFieldsValidity(typed),
    contact: contactOf(typed),
    onChangeNumber,
    onChangeName,
    onChangeEmail,
  };
}
