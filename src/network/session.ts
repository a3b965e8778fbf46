import { createLatest } from '@/helpers/latest';

/** Each user's session, and each token of it. What a request learns about an earlier one no longer counts. */
export const session = createLatest();
