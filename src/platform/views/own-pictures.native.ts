/** On a phone the app's own pictures came with it. */
export function fetchAhead(_pictures: readonly unknown[]) {}
