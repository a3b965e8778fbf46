/*
 * Shows the first step of the sign-in: phone, name and e-mail fields with a line of consent and a
 * link to the terms. The values and error flags come from the form hook, while the focus is kept
 * here, so that the keyboard's next key leads from phone to name to e-mail, where the done key
 * submits.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FloatingInputField } from '@/components/inputs/floating-input-field';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { capitalizeFirstLetter } from '@/helpers/text';
import { MOBILE_NUMBER_FIELD } from '../mobile-number-field';
import type { Contact } from '../params';
import { TextLink } from './text-link';
import type { ContactForm } from './use-contact-form';

type PhoneStepProps = { form: ContactForm; onSubmit(): void; onTermsPress(): void };

const { colors, typography } = AppTheme;

export function PhoneStep({ form, onSubmit, onTermsPress }: PhoneStepProps) {
  const translate = useTranslate();
  // Starts at the phone field, so that typing can begin at once, and is undefined while none of
  // the fields has the focus.
  const [focusedField, setFocusedField] = useState<keyof Contact | undefined>('phone');

  const focusOf = (field: keyof Contact) => ({
    focused: focusedField === field,
    onFocus: () => setFocusedField(field),
    // Clears the focus if it still belongs to this field. After next on the phone field the state
    // is already "name" when the phone's blur arrives; clearing it without the check would take
    // the focus from the name again.
    onBlur: () => setFocusedField((focused) => (focused === field ? undefined : focused)),
  });
  // With "submit" the field reports the key without blurring itself, so the keyboard stays up
  // while the focus moves on. The const assertion keeps the literal types that the field's props
  // expect.
  const leadsTo = (field: keyof Contact) =>
    ({
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => setFocusedField(field),
    }) as const;

  return (
    <>
      <FloatingInputField
        {...MOBILE_NUMBER_FIELD}
        isDynamic
        label="mobile_number"
        errorText="invalid_number"
        autoComplete="tel-national"
        value={form.phone}
        error={form.showsPhoneError}
        onChange={form.onChangeNumber}
        {...focusOf('phone')}
        {...leadsTo('name')}
      />
      <FloatingInputField
        isDynamic
        label="name"
        autoComplete="name"
        value={form.name}
        onChange={form.onChangeName}
        {...focusOf('name')}
        {...leadsTo('email')}
      />
      <FloatingInputField
        label={capitalizeFirstLetter(translate('email'))}
        errorText={translate('invalid_email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        returnKeyType="done"
        value={form.email}
        error={form.showsEmailError}
        onChange={form.onChangeEmail}
        onSubmitEditing={onSubmit}
        {...focusOf('email')}
      />
      <TermsAndConditionComponent onPress={onTermsPress} />
    </>
  );
}

/**
 * The consent text is passed as a key for Text to translate, while the link gets text that is
 * already translated.
 */
function TermsAndConditionComponent({ onPress }: { onPress(): void }) {
  const translate = useTranslate();
  return (
    <>
      <Text isDynamic style={styles.consent}>
        callback_text_11
      </Text>
      <TextLink onPress={onPress}>{translate('footer_41')}</TextLink>
    </>
  );
}

const styles = StyleSheet.create({
  consent: { color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
});
