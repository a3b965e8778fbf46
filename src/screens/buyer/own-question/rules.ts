export const LONGEST_QUESTION = 200;

/** By the configuration's pattern. One that is missing, or does not compile, matches nothing. */
export function readsLikeAnOffer(question: string, pattern: string | undefined) {
  try {
    return !!pattern && new RegExp(pattern, 'i').test(question);
  } catch {
    return false;
  }
}
