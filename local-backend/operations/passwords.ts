import { z } from 'zod';
import { Endpoints } from '../../src/network/endpoints.ts';
import { asSeller, refused, type SellerCall, saved } from './seller-operation.ts';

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

export const passwordOperations = [
  asSeller.post(Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH, { input: newPasswordFields }, setPassword),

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
