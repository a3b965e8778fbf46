/*
 * Signs a person in by mobile number in two requests: the first sends a code, the second redeems
 * it and answers with the account and a new session. An unknown number is registered on the way.
 */
import { HTTPException } from 'hono/http-exception';
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { SendOtpReply, VerifyOtpReply } from '../../../src/network/operations/account.ts';
import { refusal } from '../../http.ts';
import { nameParts, normalPhone } from '../../people/accounts.ts';
import { claimDrafts } from '../../selling/drafts.ts';
import { userPayloadOf } from '../../views/user.ts';
import { id, post } from '../operation.ts';

const SERVICE_WITH_BOT_CHECK = 1;

/**
 * The number is normalised before it is matched, so '+971501234567' passes as 971501234567, while
 * '+97141234567' fails for want of a 5 after the prefix.
 */
const phone = z
  .string()
  .transform(normalPhone)
  .pipe(z.string().regex(/^(971|966)5\d{8}$/, 'Not a mobile number'));

export const personFields = {
  name: z.string().trim().min(1),
  email: z.email({ pattern: z.regexes.html5Email }),
  /** The WhatsApp number, national. */
  alternatePhone: z.string().regex(/^\d*$/).default(''),
};

export const signInOperations = [
  post(
    Endpoints.GET_OTP,
    { input: { phone, service_id: id, recaptcha_token: z.string().default('') } },
    ({ input, world }): SendOtpReply => {
      // This comes before `sendCode`, so a request without its token does not use up one of the
      // number's attempts.
      if (input.service_id === SERVICE_WITH_BOT_CHECK && !input.recaptcha_token) {
        throw refusal(403, 'This service needs the token of a bot check');
      }
      if (!world.accounts.sendCode(input.phone)) {
        throw new HTTPException(429, { message: 'TOO_MANY_ATTEMPTS_TRY_LATER' });
      }
      return { status: 'pending', service_id: input.service_id };
    },
  ),

  // A known number keeps its name and addresses, whatever was typed.
  post(
    Endpoints.VERFIY_OTP,
    { input: { phone, otp_code: z.string(), ...personFields } },
    ({ input: { phone, otp_code, name, email, alternatePhone }, world, pushToken }): VerifyOtpReply => {
      const { accounts } = world;
      // Nothing may happen before the code is redeemed: a wrong one must neither register an
      // account nor open a session.
      if (!accounts.redeemCode(phone, otp_code)) return { status: 'failure' };
      const account =
        accounts.byPhone(phone) ?? accounts.register({ ...nameParts(name), phone, email }, alternatePhone);
      // Both calls rely on the number having just been proved by the code.
      claimDrafts(world, account);
      world.bookings.prove(account.phone);
      return { status: 'success', ...userPayloadOf(account, accounts.openSession(account, pushToken)) };
    },
  ),
];
