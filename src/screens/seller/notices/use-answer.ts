import { translate } from '@/config/translate';
import { isRefusal } from '@/helpers/request-checks';
import { refusalOf } from '@/network/request-failure';
import type { Endings } from '@/widgets/change/changes';
import { useBusy } from '../parts/use-busy';

/** A dialog over the notices closes with its answer, which tells its reader enough. Whoever has left it is told. */
export const dialogEndings = (isShown: boolean, close: () => void): Endings | undefined =>
  isShown ? { staysOpen: true, onEnd: (outcome) => outcome === 'done' && close(), onDone() {} } : undefined;

/** Sends the seller's answer to a notice. `onTaken` takes the notice away. */
export function useAnswer(notice: string, endings?: Endings) {
  const { isBusy, whileBusy } = useBusy(notice, endings);

  const send = (request: () => Promise<unknown>, onTaken: () => void) =>
    whileBusy(async () => {
      const reply = await request();
      if (isRefusal(reply)) throw refusalOf(reply, 'generic_error_message1');
      onTaken();
      return translate('bj_success_text_1');
    });

  return { isSending: isBusy, send };
}
