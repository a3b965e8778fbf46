import { createLatest } from '@/helpers/latest';

/** Each user's session, and each token of it. What a request learns about an earlier one no longer counts. */
export const session = createLatest();

/** Tokens that the backend has refused. An open screen may still hold one after its user has signed in again. */
export const endedTokens = new Set<string>();
