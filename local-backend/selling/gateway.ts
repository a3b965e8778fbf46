import { randomBytes } from 'node:crypto';

export type CardKind = 'accepted' | 'secure' | 'declined';

export const testCards: Record<CardKind, string> = {
  accepted: '4242 4242 4242 4242',
  secure: '4000 0000 0000 3220',
  declined: '4000 0000 0000 0002',
};

const newId = () => randomBytes(12).toString('hex');

function takeFrom<Value>(entries: Map<string, Value>, key: string) {
  const value = entries.get(key);
  entries.delete(key);
  return value;
}

/** The card gateway. No money moves here, and any card but the test cards is declined. */
export class Gateway {
  readonly #tokens = new Map<string, CardKind>();
  /** The cars whose payment waits for the bank's check. */
  readonly #challenges = new Map<string, number>();

  tokenFor(digits: string) {
    const [kind = 'declined'] =
      Object.entries(testCards).find(([, card]) => card.replaceAll(' ', '') === digits) ?? [];
    const token = `tok_${newId()}`;
    this.#tokens.set(token, kind as CardKind);
    return token;
  }

  /** A token works once. */
  redeem(token: string) {
    return takeFrom(this.#tokens, token);
  }

  openChallenge(carId: number) {
    const id = newId();
    this.#challenges.set(id, carId);
    return id;
  }

  isOpen(challenge: string) {
    return this.#challenges.has(challenge);
  }

  /** Gives the car's id, once. */
  closeChallenge(challenge: string) {
    return takeFrom(this.#challenges, challenge);
  }
}
