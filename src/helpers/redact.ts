const CREDENTIAL_KEYS = [
  'secretKey',
  'WebApplication',
  'clientsecretkey',
  'access-token',
  'token',
  'key',
  'authToken',
  'auth_token',
  'custom_token',
  'recaptcha_token',
  'otp_code',
  'password',
  'oldPassword',
  'newPassword',
  'confirmPassword',
  'magicLinkToken',
  'checkout_token',
  'checkOutToken',
].join('|');

const HIDDEN = '[redacted]';

// A shorter value would also be found inside ordinary words.
const SHORTEST_SECRET = 6;

// Route parameters can hold live objects that lead everywhere.
const MAX_DEPTH = 10;

const isCredentialKey = new RegExp(`^(?:${CREDENTIAL_KEYS})$`, 'i');

/** Each finds what leads up to a credential in a text, then the credential. */
const CREDENTIALS_IN_TEXT = [
  new RegExp(`((?:^|[?&#\\s])(?:${CREDENTIAL_KEYS})=)([^&#\\s"]+)`, 'gi'),
  // An address carried in the query of another.
  new RegExp(`((?:%3F|%26)(?:${CREDENTIAL_KEYS})%3D)((?:(?!%26)[^&#\\s"])+)`, 'gi'),
  new RegExp(`("(?:${CREDENTIAL_KEYS})"\\s*:\\s*")((?:[^"\\\\]|\\\\.)+)`, 'gi'),
  // A magic link's token is its first query value, whatever the name.
  /(\/seller\/(?:login|ads)[^?\s"]*\?[^=\s"]*=)([^&#\s"]+)/gi,
];

/** Hides the credentials in the addresses and the JSON that a text holds. */
export function redactText(text: string): string {
  return CREDENTIALS_IN_TEXT.reduce((rest, pattern) => rest.replace(pattern, `$1${HIDDEN}`), text);
}

export function redactError(error: Error): Error {
  const copy = new Error(redactText(error.message));
  copy.name = error.name;
  copy.stack = error.stack && redactText(error.stack);
  return copy;
}

/**
 * A plain, deep copy without credentials, fit to leave the device. A credential that `value` or `context`
 * holds is also hidden wherever it is repeated, as in a reply that quotes the token it refuses.
 */
export function redactCredentials<Value>(value: Value, context?: unknown): Value {
  const secrets = findSecrets([value, context]);
  const hide = (text: string) =>
    secrets.reduce((rest, secret) => rest.replaceAll(secret, HIDDEN), redactText(text));
  return copyWithout(value, hide, []) as Value;
}

const entriesOf = (record: object): [string, unknown][] =>
  Object.entries(
    record instanceof Error ? { ...record, name: record.name, message: record.message } : record,
  );

function findSecrets(root: unknown): string[] {
  const secrets = new Set<string>();
  const seen = new Set<object>();

  function visit(value: unknown, key = '') {
    if (typeof value === 'string') {
      if (isCredentialKey.test(key)) secrets.add(value.replace(/^Bearer /, ''));
      for (const pattern of CREDENTIALS_IN_TEXT) {
        for (const [, , secret = ''] of value.matchAll(pattern)) secrets.add(secret);
      }
    } else if (typeof value === 'object' && value !== null && !seen.has(value)) {
      seen.add(value);
      // Most values under "key" are no secret, and a route's key repeats its name.
      for (const [name, member] of entriesOf(value)) visit(member, name === 'key' ? '' : name);
    }
  }

  visit(root);
  return [...secrets].filter((secret) => secret.length >= SHORTEST_SECRET);
}

function copyWithout(value: unknown, hide: (text: string) => string, parents: object[]): unknown {
  if (typeof value === 'string') return hide(value);
  if (typeof value === 'function') return '[function]';
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (parents.includes(value)) return '[circular]';
  if (parents.length >= MAX_DEPTH) return '[too deep]';

  const copy = (member: unknown) => copyWithout(member, hide, [...parents, value]);
  if (Array.isArray(value)) return value.map(copy);
  return Object.fromEntries(
    entriesOf(value).flatMap(([key, member]) => (isCredentialKey.test(key) ? [] : [[key, copy(member)]])),
  );
}
