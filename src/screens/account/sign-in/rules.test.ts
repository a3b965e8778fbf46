/*
 * Checks the form rules and the search for a code in a text message, by tables of cases.
 */
import { checkFieldsValidity, codeIn } from './rules';

const valid = { phone: '501234567', name: 'Sara', email: 'sara@example.com' };

// A row overrides part of the valid contact. In the last one the phone has 8 digits, under the 9
// from which blanks are trimmed, so the e-mail is marked too.
test.each([
  [{}, true, []],
  [{ phone: '0501234567' }, true, []],
  [{ email: ' sara@example.com ' }, true, []],
  [{ phone: '' }, false, []],
  [{ name: '  ' }, false, []],
  [{ email: '' }, false, []],
  [{ phone: '0401234567' }, false, ['phone']],
  [{ phone: '5012345670' }, false, ['phone']],
  [{ email: 'sara@example' }, false, ['email']],
  [{ phone: '50123456', email: ' sara@example.com' }, false, ['phone', 'email']],
])('a form with %j is valid: %s, and marks %j', (typed, isValid, marked: string[]) => {
  expect(checkFieldsValidity({ ...valid, ...typed })).toMatchObject({
    isValid,
    showsPhoneError: marked.includes('phone'),
    showsEmailError: marked.includes('email'),
  });
});

// Five digits are not enough, and a timeout message yields no code even with six digits in it.
test.each([
  ['<#> رمزك هو 482913. FA+9qCX9VSu', '482913'],
  ['Your code is 48291', undefined],
  ['Timeout Error. 482913', undefined],
])('the code in %j is %s', (message, code) => {
  expect(codeIn(message)).toBe(code);
});
