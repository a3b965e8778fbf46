import { translate } from '@/config/translate';
import { isTaken } from '@/helpers/request-checks';
import type { Endings } from '@/widgets/change/changes';
import { useBusy } from '../parts/use-busy';

/** Sends the seller's answer to a notice. `onTaken` takes the notice away, which tells its reader enough. */
export function useAnswer(notice: string, endings?: Endings) {
  const { isBusy, isInFront, whileBusy } = useBusy(notice, endings);

  const send = (request: () => Promise<unknown>, onTaken: () => void) =>
    whileBusy(async () => {
      if (!isTaken(await request())) throw new Error('The answer was refused');
      const isSeen = isInFront();
      onTaken();
      return isSeen ? undefined : translate('bj_success_text_1');
    });

  return { isSending: isBusy, send };
}
