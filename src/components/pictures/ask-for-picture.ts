const TIMEOUT_MS = 5000;

const failedOnce = new Set<string>();

/**
 * Why a picture has not come, which its own failure does not say. Nothing, where its server cannot be asked, and the
 * first time: then it may be the line, on which the question would hang as well.
 */
export async function askForPicture(uri: string) {
  if (failedOnce.has(uri))
    return fetch(uri, { method: 'HEAD', signal: AbortSignal.timeout(TIMEOUT_MS) }).catch(() => undefined);
  failedOnce.add(uri);
}
