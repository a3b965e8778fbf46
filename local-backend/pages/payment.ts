import { testCards } from '../selling/gateway.ts';
import { NO_BREAK_SPACE } from '../wording.ts';
import { digitsOf, type Field } from './form.ts';
import type { Visit } from './visit.ts';

const TEST_CARD = testCards.accepted;

/** The gateway's public keys, as the app configuration hands them out. */
export const gatewayKeys = {
  qa_checkout_api_public_key: 'local-qa',
  live_checkout_api_public_key: 'local-live',
};

const walletTokens = Object.values(gatewayKeys).map((key) => `stand-in:${key}`);

/** No money moves here: the test card and the browser's stand-in for a wallet pay, all else is declined. */
export const isChargeable = (cardOrToken: string) =>
  cardOrToken === digitsOf(TEST_CARD) || walletTokens.includes(cardOrToken);

export const cardField = ({ say }: Visit): Field<string> => ({
  label: say('Card number', 'رقم البطاقة'),
  problem: say('Enter the number on your card', 'أدخل الرقم المطبوع على بطاقتك'),
  hint: `${say('Only the test card works here:', 'تعمل هنا بطاقة الاختبار فقط:')} \u2066${TEST_CARD.replaceAll(' ', NO_BREAK_SPACE)}\u2069`,
  attributes: 'inputmode="numeric" autocomplete="off" dir="ltr"',
  read: (text) => /^\d{13,19}$/.exec(digitsOf(text))?.[0],
});
