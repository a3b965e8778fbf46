/** A route that has no screen yet shows its header and nothing else. */
export function UnbuiltScreen() {
  return null;
}
