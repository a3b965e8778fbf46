import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { checked } from '../../http.ts';
import { phonePrefixes } from '../../market/places.ts';
import { nameParts, normalPhone } from '../../people/accounts.ts';
import { asSeller, refused, type SellerCall, saved } from '../seller-operation.ts';
import { personFields } from './sign-in.ts';

const SHORTEST = 6;

const newPasswordFields = { newPassword: z.string().max(200), confirmPassword: z.string() };

type NewPassword = { newPassword: string; confirmPassword: string };

/** The app knows these refusals by their English words, under the status of a success. */
const objection = (response: string) => ({ status: '200', response });

function refusalOf({ newPassword, confirmPassword }: NewPassword) {
  if (newPassword.length < SHORTEST) return refused(`Password must have at least ${SHORTEST} characters!`);
  if (newPassword !== confirmPassword) return refused('Passwords do not match.');
  if (!/\p{L}/u.test(newPassword)) return objection('Password must include at least one alphabet!');
  if (!/\p{Nd}/u.test(newPassword)) return objection('Password must include at least one number!');
}

/** The password is the last step of the set-up, for every ad that the seller has begun. */
function setPassword({ world: { accounts, market }, account, input }: SellerCall<NewPassword>) {
  const refusal = refusalOf(input);
  if (refusal) return refusal;

  accounts.setPassword(account, input.newPassword);
  for (const { id, creation } of market.adsOf(account.id)) {
    if (creation) market.update(id, { creation: { ...creation, isSetUp: true } });
  }
  return saved;
}

const contactSchema = z.object({
  name: personFields.name,
  email: personFields.email,
  whatsappPhone: z
    .string()
    .regex(/^\+?[\d ]*$/)
    .default(''),
});

/** The phone number is sent too, but only a one-time code can change whose it is. */
function setContact({ account, input, region }: SellerCall) {
  const { name, email, whatsappPhone } = checked(contactSchema, input);
  const ownPrefix = new RegExp(`^(${phonePrefixes[region]}|0)`);
  const alternatePhone = normalPhone(whatsappPhone).replace(ownPrefix, '');
  Object.assign(account, nameParts(name), { email, alternatePhone });
  return saved;
}

export const sellerProfileOperations = [
  // One path takes both steps of the set-up.
  asSeller.post(
    Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH,
    { input: z.object({ ...newPasswordFields, ...contactSchema.shape }).partial().shape },
    (call) =>
      call.input.newPassword === undefined
        ? setContact(call)
        : setPassword({ ...call, input: checked(z.object(newPasswordFields), call.input) }),
  ),

  // The change ends the session, and the reply brings a new one.
  asSeller.post(
    Endpoints.UPDATE_SELLER_PASSWORD,
    { input: { ...newPasswordFields, oldPassword: z.string().max(200).default('') } },
    ({ world: { accounts }, account, input, sessionToken }) => {
      if (!accounts.isPasswordOf(account, input.oldPassword)) return objection('Invalid Password.');
      const refusal = refusalOf(input);
      if (refusal) return refusal;

      accounts.setPassword(account, input.newPassword);
      accounts.closeSession(sessionToken);
      return { ...saved, token: accounts.openSession(account) };
    },
  ),
];
