/*
 * Prepares and checks a seller's contact details around the set-up form. Opening values are built
 * from whatever the caller has, with blanks for what is missing, and the schema trims and
 * validates what is then typed. Details that have been accepted are spread over the keys under
 * which the user's data is stored.
 */
import * as z from 'zod/mini';
import { AppConstants } from '@/constants/app-constants';
import { getPhoneNumber, messagingDigitsOf } from '@/helpers/phone';
import { StringHelper } from '@/helpers/string-helper';
import type { ContactDetails } from './params';

/** What the set-up and a booking both set on the seller's ads. */
export const CONTACT_DETAILS = 'contact details';

/** The messages are text keys. */
export const contactSchema = z.object({
  name: z.string().check(z.trim(), z.minLength(1, 'name_error')),
  email: z
    .string()
    .check(
      z.trim(),
      z.minLength(1, 'email_empty_error'),
      z.refine(StringHelper.validateEmail, 'email_validation_error'),
    ),
  whatsappPhone: z.string(),
  phone: z.string().check(z.regex(AppConstants.PHONE_NUMBER_REGEX, 'phone_validation_error')),
});

/** The fields show the country's code before the numbers. */
export const openingValuesOf = (data: Partial<ContactDetails> = {}): ContactDetails => ({
  name: data.name?.trim() ?? '',
  email: data.email ?? '',
  whatsappPhone: messagingDigitsOf(data.whatsappPhone ?? ''),
  phone: getPhoneNumber(data.phone) ?? '',
});

/**
 * Six keys from four values: the WhatsApp number also goes under the alternative phone key and the
 * email also under the seller's email key, so each pair changes together.
 */
export const storedEntriesOf = ({ name, email, phone, whatsappPhone }: ContactDetails) => ({
  [AppConstants.kUserDefaultsUserNameKey]: name,
  [AppConstants.kUserDefaultsPhoneNumberKey]: phone,
  [AppConstants.kUserDefaultsSellerWhatsapp]: whatsappPhone,
  [AppConstants.kUserDefaultsAlternativePhoneNumberKey]: whatsappPhone,
  [AppConstants.kUserDefaultsUserEmailKey]: email,
  [AppConstants.kUserDefaultsSellerEmail]: email,
});
