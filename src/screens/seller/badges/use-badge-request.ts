import { translate } from '@/config/translate';
import { usePublishedAd } from '@/store/use-published-ad';

/** Waits for a badge's request and then for the record that shows it, and gives the words for a success. */
export function useBadgeRequest() {
  const { reload } = usePublishedAd();

  return async (request: Promise<void>) => {
    await request;
    await reload();
    return translate('badge_applied_success');
  };
}
