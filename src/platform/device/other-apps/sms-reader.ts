import { exposeStandIn } from '../../stand-ins';

export type SmsReader = {
  /** A text message reaches the app only when it ends in one of these. None where the system reads none. */
  getHashes(): Promise<string[]>;
  /** Has the system wait for one message, for a few minutes. */
  expectMessage(): Promise<void>;
  /** Returns the way to stop listening. */
  onMessage(listener: (message: string) => void): () => void;
};

const listeners = new Set<(message: string) => void>();

/** A browser gets no text messages. A test hands it one, and sets its hashes. */
const smsStandIn = {
  hashes: ['LocalApp000'],
  receive(message: string) {
    for (const listener of listeners) listener(message);
  },
};
exposeStandIn('sms', smsStandIn);

export const smsReader: SmsReader = {
  getHashes: async () => smsStandIn.hashes,
  expectMessage: async () => {},
  onMessage(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
