/*
 * Checks the order in which a confirmation is picked: the reply's own message, then the car's,
 * then the translated default.
 */
import { runAs } from '@test/run-as';
import { confirmationOf } from './question';

test.each([
  [{ t_message: 'We will call' }, 'Received', 'We will call'],
  [{ t_message: '' }, 'Received', 'Received'],
  ['', '', 'We’ve received your request'],
])('the reply %j about a car with the message "%s" tells "%s"', (data, callBackSuccessMsg, text) => {
  runAs();
  expect(confirmationOf({ status: 200, data: data as object }, { callBackSuccessMsg })).toBe(text);
});
