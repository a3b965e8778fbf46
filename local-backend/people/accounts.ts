import { randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto';
import { DAY, MINUTE } from '../time.ts';

export type Account = {
  readonly id: string;
  firstName: string;
  lastName: string;
  /** Digits only, with the country's code. */
  phone: string;
  alternatePhone: string;
  email: string;
  isSeller: boolean;
};

const MAGIC_LINK_LIFETIME = DAY;
const TRIES_PER_CODE = 5;
const CODE_LIMIT = { count: 10, within: 10 * MINUTE };
const FIRST_NEW_ID = 1000;

/** "+971 050 123 4567" and 971501234567 are the same phone. */
export const normalPhone = (phone: string | number) =>
  String(phone)
    .replace(/\D/g, '')
    .replace(/^(971|966)0/, '$1');

export const fullName = ({ firstName, lastName }: Account) => `${firstName} ${lastName}`.trim();

export function nameParts(name: string) {
  const [firstName = '', ...rest] = name.trim().split(/\s+/);
  return { firstName, lastName: rest.join(' ') };
}

const newToken = () => randomBytes(20).toString('hex');

const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32);

/** Who is known, and what lets them in. */
export class Accounts {
  #accounts: Account[] = [];
  #nextId = FIRST_NEW_ID;
  readonly #sessions = new Map<string, Account>();
  /** The last that each device has opened with a code, by its push token. */
  readonly #sessionsOn = new Map<string, string>();
  readonly #passwords = new WeakMap<Account, { salt: Buffer; hash: Buffer }>();
  readonly #magicLinks = new Map<string, { account: Account; validUntil: number }>();
  readonly #codes = new Map<string, { code: string; triesLeft: number }>();
  readonly #codeTimes = new Map<string, number[]>();

  add(account: Account) {
    this.#accounts.push(account);
  }

  register(person: Pick<Account, 'firstName' | 'lastName' | 'phone' | 'email'>, alternatePhone = '') {
    const account: Account = { ...person, id: String(this.#nextId++), alternatePhone, isSeller: false };
    this.add(account);
    return account;
  }

  /** With all that lets its owner in. */
  remove(account: Account) {
    this.#accounts = this.#accounts.filter((other) => other !== account);
    for (const [token, owner] of this.#sessions) if (owner === account) this.#sessions.delete(token);
    for (const [token, link] of this.#magicLinks)
      if (link.account === account) this.#magicLinks.delete(token);
    this.#codes.delete(account.phone);
  }

  byPhone(phone: string | number) {
    return this.#accounts.find((account) => account.phone === normalPhone(phone));
  }

  bySession(token: string) {
    return this.#sessions.get(token);
  }

  byPassword(email: string, password: string) {
    return this.#accounts.find(
      (account) =>
        account.email.toLowerCase() === email.toLowerCase() && this.isPasswordOf(account, password),
    );
  }

  setPassword(account: Account, password: string) {
    const salt = randomBytes(16);
    this.#passwords.set(account, { salt, hash: hashOf(password, salt) });
  }

  /** Nothing is the password of an account that has none. */
  isPasswordOf(account: Account, password: string) {
    const kept = this.#passwords.get(account);
    return kept !== undefined && timingSafeEqual(kept.hash, hashOf(password, kept.salt));
  }

  /** Whose number was verified on this device, as long as that session lasts. */
  verifiedOn(pushToken: string, phone: string) {
    const account = this.bySession(this.#sessionsOn.get(pushToken) ?? '');
    return account?.phone === phone ? account : undefined;
  }

  openSession(account: Account, pushToken = '') {
    const token = newToken();
    this.#sessions.set(token, account);
    if (pushToken) this.#sessionsOn.set(pushToken, token);
    return token;
  }

  closeSession(token: string) {
    this.#sessions.delete(token);
  }

  /** The terminal stands in for the text message. Tells whether one went out: a number gets only so many. */
  sendCode(phone: string) {
    const now = Date.now();
    const earlier = this.#codeTimes.get(normalPhone(phone)) ?? [];
    const recent = earlier.filter((time) => now - time < CODE_LIMIT.within);
    if (recent.length >= CODE_LIMIT.count) return false;
    this.#codeTimes.set(normalPhone(phone), [...recent, now]);

    const code = String(randomInt(100_000, 1_000_000));
    this.#codes.set(normalPhone(phone), { code, triesLeft: TRIES_PER_CODE });
    console.log(`One-time code for +${normalPhone(phone)}: ${code}`);
    return true;
  }

  lastCode(phone: string) {
    return this.#codes.get(normalPhone(phone))?.code;
  }

  /** A code works once, and not after too many wrong guesses. */
  redeemCode(phone: string, code: string) {
    const sent = this.#codes.get(normalPhone(phone));
    if (!sent || sent.triesLeft === 0) return false;
    const isRight = sent.code === code;
    sent.triesLeft = isRight ? 0 : sent.triesLeft - 1;
    return isRight;
  }

  createMagicLink(account: Account) {
    const token = newToken();
    this.#magicLinks.set(token, { account, validUntil: Date.now() + MAGIC_LINK_LIFETIME });
    return token;
  }

  /** A link works once. */
  redeemMagicLink(token: string): Account | 'expired' | 'unknown' {
    const link = this.#magicLinks.get(token);
    if (!link) return 'unknown';
    if (link.validUntil <= Date.now()) return 'expired';
    link.validUntil = 0;
    return link.account;
  }
}
