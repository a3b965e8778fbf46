import { type Ref, useImperativeHandle } from 'react';
import { exposeStandIn } from '../stand-ins';

export type BotCheckHandle = { openRecaptcha(): void };

export type BotCheckProps = {
  ref: Ref<BotCheckHandle>;
  getToken(token: string): void;
  /** The check ended without a token and without an error. */
  onClose(): void;
  onError(error: unknown): void;
};

/** A test sets how the next checks end. */
const botCheckStandIn = { outcome: 'passed' as 'passed' | 'closed' | 'failed' };
exposeStandIn('botCheck', botCheckStandIn);

/** Passes by itself, with a token that only the local backend takes. */
export function BotCheckStandIn({ ref, getToken, onClose, onError }: BotCheckProps) {
  useImperativeHandle(ref, () => ({
    openRecaptcha() {
      if (botCheckStandIn.outcome === 'passed') getToken('local-bot-check');
      else if (botCheckStandIn.outcome === 'closed') onClose();
      else onError(new Error('The bot check failed'));
    },
  }));
  return null;
}
