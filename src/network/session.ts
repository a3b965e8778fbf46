import { createHolder } from '@/helpers/holder';
import { createLatest } from '@/helpers/latest';

/** Each user's session, and each token of it. What a request learns about an earlier one no longer counts. */
export const session = createLatest();

/** Tokens that the backend has refused. An open screen may still hold one after its user has signed in again. */
export const endedTokens = new Set<string>();

/**
 * Loads again, after a sign-in, what an open screen could not load because the session was over. The cache of the
 * screens' data fills it, so that the start does not wait for that cache.
 */
export const reloadRefused = createHolder(() => {});
