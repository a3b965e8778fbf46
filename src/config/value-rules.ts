import type { AppConfigBody } from './remote-config';

/** Turns what the reply holds under a key into the configuration's value. */
export type Rule<Value> = (sent: unknown, body: AppConfigBody) => Value;

// The rules look alike and are not: the text "0" counts as set, while a parsed 0 does not.

export const asSent = <Value>(sent: unknown) => sent as Value | undefined;

export const setOr =
  <Value>(fallback: Value): Rule<Value> =>
  (sent) =>
    (sent as Value) || fallback;

export const flag = (sent: unknown) => sent === '1' || sent === 1;

export const int = (sent: unknown) => Number.parseInt(String(sent), 10);

export const intOr = (fallback: number) => (sent: unknown) => int(sent) || fallback;

export const intIfSet = (fallback: number) => (sent: unknown) => (sent ? int(sent) : fallback);

export const numberIfSet = (fallback: number) => (sent: unknown) => (sent ? Number(sent) : fallback);

export const floatOr = (fallback: number) => (sent: unknown) => Number.parseFloat(String(sent)) || fallback;

/** Throws when the value is missing or malformed, which fails the whole load. */
export const json = <Value>(sent: unknown): Value => JSON.parse(String(sent));

export const jsonIfSet =
  <Value>(fallback: Value): Rule<Value> =>
  (sent) =>
    sent ? json<Value>(sent) : fallback;

export const list = (sent: unknown) => String(sent || '').split(',');

/** For a key that the reply calls by another name. */
export const from =
  <Value>(bodyKey: string, rule: Rule<Value>): Rule<Value> =>
  (_, body) =>
    rule(body[bodyKey], body);
