/**
 * Empty, so that a caller need not ask which platform it runs on.
 */
export function scrollByMouseAndKeys() {}
