/** Scheme, host and port of an http or https address; undefined for any other text. */
export function webOriginOf(address: string): string | undefined {
  try {
    return /^https?:\/\//i.test(address) ? new URL(address).origin : undefined;
  } catch {
    return undefined;
  }
}
