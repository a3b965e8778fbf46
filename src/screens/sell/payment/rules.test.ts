/*
 * Pins down the payment's rules with tables of addresses, times and fees. The last test sets the
 * config through `runAs` before it asks for amounts, since `getAmountDue` is not handed the VAT
 * settings.
 */
import { getAmountDue } from '@/helpers/market/fees';
import { runAs } from '../../../../test/run-as';
import { checkoutTokenOf, confirmationOf, verdictOf } from './rules';

// Only the first dash ends the prefix, so '12-34' stays whole. Without a dash the entire fragment
// is the token.
test.each([
  ['https://pay.test/card-form', undefined],
  ['https://pay.test/card-form#abc-12-34', '12-34'],
  ['https://pay.test/card-form#abc', 'abc'],
  ['https://pay.test/card-form#', ''],
])('the token in %s', (url, token) => expect(checkoutTokenOf(url)).toBe(token));

// A failure outranks a success in the same address. A host called 'payment' does not count, nor
// does a full address inside the query, encoded or not.
test.each([
  ['https://shop.test/en/payment/success?id=1', 'passed'],
  ['https://shop.test/payment/failure', 'failed'],
  ['https://shop.test/payment/success/payment/fail', 'failed'],
  ['https://bank.test/check?return=https://shop.test/payment/success', undefined],
  ['https://shop.test/done?result=payment/success&id=1', 'passed'],
  ['https://shop.test/#/payment/fail', 'failed'],
  [
    'https://bank.test/check?ok=https://shop.test/payment/success&no=https://shop.test/payment/fail',
    undefined,
  ],
  ['https://bank.test/check?ok=https%3A%2F%2Fshop.test%2Fpayment%2Fsuccess', undefined],
  ['https://payment/success', undefined],
])('the verdict of %s', (url, verdict) => expect(verdictOf(url)).toBe(verdict));

test.each([
  ['9 am - 12 pm', '9 am'],
  ['morning', ''],
])('the confirmation of %p', (time, start) => {
  expect(confirmationOf({ date: '2023-05-10', selected_slot: { id: 1, time } })).toBe(
    `Your appointment for Wed\u00a0May\u00a010,\u00a02023\nat ${start} is confirmed!`,
  );
});

test('what is due includes VAT where there is one, to the fils', () => {
  runAs({ config: { vat_enable: '1', vat_percentage: 5 } });
  // 499 × 1.05 is 523.95; a string counts as its number.
  expect([1000, '1050', 499, undefined].map(getAmountDue)).toEqual([1050, 1102.5, 523.95, 0]);
  runAs({ config: { vat_enable: '0' } });
  expect([1000, 0].map(getAmountDue)).toEqual([1000, 0]);
});
