import { exposeStandIn } from '../stand-ins';

/** A browser has no store. A test sets what its prompt would answer, and sees how often it was asked. */
const storeReviewStandIn = { succeeds: true, requests: 0 };
exposeStandIn('storeReview', storeReviewStandIn);

/** Asks for the store's own rating prompt, or else opens `storeUrl`. Resolves with whether either showed. */
export async function requestStoreReview(_storeUrl: string): Promise<boolean> {
  storeReviewStandIn.requests++;
  return storeReviewStandIn.succeeds;
}
