/*
 * Checks that credentials disappear from texts, nested records and errors, while everything around
 * them stays readable.
 */
import { redactCredentials, redactError, redactText } from './redact';

// A key name must follow the start of the text, a separator or white space, which is why "monkey"
// and "keyword" are left alone. In JSON an escaped quote does not end the value, so no tail of the
// password remains.
test.each([
  [
    'a query',
    'https://x.test/a?id=7&authToken=abc&mode=en',
    'https://x.test/a?id=7&authToken=[redacted]&mode=en',
  ],
  ['a sentence', 'GET /a?secretkey=abc failed', 'GET /a?secretkey=[redacted] failed'],
  [
    'an address inside an address',
    '/go?link=%2Fa%3Ftoken%3Dabc%26id%3D7',
    '/go?link=%2Fa%3Ftoken%3D[redacted]%26id%3D7',
  ],
  ['JSON', '{"password":"a\\"b","id":7}', '{"password":"[redacted]","id":7}'],
  ['a magic link', 'https://x.test/en/seller/login?t=abc', 'https://x.test/en/seller/login?t=[redacted]'],
  ['nothing that only ends like one', '/a?monkey=1&keyword=suv', '/a?monkey=1&keyword=suv'],
])('hides credentials in %s', (_, text, expected) => {
  expect(redactText(text)).toBe(expected);
});

// A credential's whole entry is dropped, whatever the case of its name.
test('drops credentials at any depth and leaves the original alone', () => {
  const original = { list: [{ user: { token: 'a', name: 'Sara' } }], headers: { 'Access-Token': 'b' } };
  expect(redactCredentials(original)).toEqual({ list: [{ user: { name: 'Sara' } }], headers: {} });
  expect(original.list[0]?.user.token).toBe('a');
});

// One secret is found in the address, the other comes only from the context. Both have at least
// six characters, the length from which repeats are hidden.
test('hides a known credential where a text repeats it', () => {
  const report = { url: '/a?authToken=session-1', reply: 'Neither session-1 nor hunter22 is valid' };
  expect(redactCredentials(report, { password: 'hunter22' }).reply).toBe(
    'Neither [redacted] nor [redacted] is valid',
  );
});

// Only an object inside itself is circular: the shared one appears twice side by side and is
// copied both times.
test('makes cycles, functions and errors fit for JSON', () => {
  const shared = { id: 7 };
  const params: Record<string, unknown> = {
    a: shared,
    b: shared,
    onClose() {},
    error: new Error('/a?token=abc'),
  };
  params.self = params;
  expect(JSON.parse(JSON.stringify(redactCredentials(params)))).toEqual({
    a: shared,
    b: shared,
    onClose: '[function]',
    error: { name: 'Error', message: '/a?token=[redacted]' },
    self: '[circular]',
  });
});

// The match ends at the white space after the token, so the line break and the stack frames behind
// it remain.
test('an error loses its credentials in the stack too', () => {
  expect(redactError(new TypeError('/a?token=abc123')).stack).toMatch(
    /^TypeError: \/a\?token=\[redacted\]\n/,
  );
});
