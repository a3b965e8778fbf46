import { useLatest } from '@/helpers/use-latest';
import { usePublishedAd } from '@/store/use-published-ad';

/** Waits for a badge's request and then for the record that shows it. It fails if either does. */
export function useBadgeRequest() {
  const { reload } = usePublishedAd();
  const visit = useLatest();

  /** `onSuccess` is left out once the screen has closed. */
  return async (request: Promise<void>, onSuccess: () => void) => {
    const isStillOpen = visit.join();
    await request;
    if (!(await reload())) throw new Error('The ad could not be reloaded');
    if (isStillOpen()) onSuccess();
  };
}
