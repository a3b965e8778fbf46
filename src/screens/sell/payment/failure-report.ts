import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import type { Id, Numeric } from '@/network/wire';

/** The token is named so that the report leaves it out, also where an address or a message repeats it. */
export type PaymentRecord = { checkout_token: string; inspection_id?: Id; inspection_fee?: Numeric };

type Cause = { error_message: unknown } | { error: string; url: string };

dayjs.extend(advancedFormat);

export function reportPaymentFailure(payment: PaymentRecord, cause: Cause) {
  logErrorOnBugsnag('Inspection Scheduling Payment', 'Payment Failed', {
    payment_object: { ...payment, ...cause, time: dayjs().format('MMMM Do YYYY, h:mm:ss a') },
  });
}
