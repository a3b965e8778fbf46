import * as z from 'zod/mini';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import type { ReadBody } from '@/network/operation';
import type { SellerReply } from '@/network/operations/seller-portal';
import { Refusal } from '@/network/request-failure';

export type PasswordValues = Record<'oldPassword' | 'newPassword' | 'confirmPassword', string>;

const SHORTEST = 6;

/** The backend's own rules. It words them in English only. */
const RULE_TEXTS = [
  'Password must include at least one alphabet!',
  'Password must include at least one number!',
];

const password = (whenEmpty: TranslationKey) =>
  z.string().check(z.minLength(1, whenEmpty), z.minLength(SHORTEST, 'pass_error_1'));

/** Its messages are translation keys. */
export const passwordSchema = (asksOldPassword: boolean) =>
  z
    .object({
      oldPassword: asksOldPassword ? password('enter_old_password') : z.string(),
      newPassword: password('no_new_pass'),
      confirmPassword: password('retype_n_password'),
    })
    .check(
      z.refine(({ newPassword, confirmPassword }) => newPassword === confirmPassword, {
        path: ['confirmPassword'],
        error: 'pass_not_match',
      }),
    );

/** Fails when the password was not changed. Some refusals come under the status of a success. */
export function throwRefusal({ status, response = '' }: ReadBody<SellerReply>) {
  if (status !== '200') throw new Refusal(translate('generic_error_message1'));
  if (RULE_TEXTS.includes(response)) throw new Refusal(response);
  if (response === 'Invalid Password.') throw new Refusal(translate('password_invalid_validation'));
}
