/*
 * Asks for the system's rating prompt and opens the store page if that fails. Failure of both
 * resolves with false, so the promise never rejects.
 */
import { requestReview } from 'expo-store-review';
import { openURL } from '../device/other-apps/open-url';

export function requestStoreReview(storeUrl: string): Promise<boolean> {
  return requestReview()
    .catch(() => openURL(storeUrl))
    .then(
      () => true,
      () => false,
    );
}
