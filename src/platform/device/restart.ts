const RETRY_MS = 1000;

async function isPageReachable() {
  try {
    return (await fetch(location.href, { method: 'HEAD', cache: 'no-store' })).ok;
  } catch {
    return false;
  }
}

/** Reloading while the page's address does not answer would swap the app for the browser's error page. */
export async function restartApp(): Promise<void> {
  while (!(await isPageReachable())) await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  location.reload();
}
