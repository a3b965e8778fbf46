/*
 * Checks the state read from five addresses, among them a success page whose own "null" must not
 * count as leaving.
 */
import { checkoutStateOf } from './rules';

const SITE = 'http://localhost:4400';

test.each([
  ['/checkout', 'open'],
  ['/checkout-success?id=null', 'paid'],
  ['/null?checkout=success', 'paid-and-left'],
  ['/car?checkout=success', 'open'],
  ['/null', 'left'],
])('at %s a checkout is %s', (path, state) => {
  expect(checkoutStateOf(SITE + path)).toBe(state);
});
