/*
 * Builds the addresses that web pages are loaded from and parses the messages they send. A sign-in
 * token is added first and the app's platform and version after it; `forceNoParams` turns off
 * both.
 */
import { getOS } from '@/helpers/system';
import { isOwnSite } from '@/links/address';
import { device } from '@/platform/device/device';

export type WebPageMessage = { event_name: string; [field: string]: unknown };

export function withParameters(url: string, parameters: Record<string, string>) {
  // Splits at the first `#`, so parameters land before the fragment: `/sell?a=1#top` becomes
  // `/sell?a=1&auth_token=T#top`.
  const [, page = '', fragment = ''] = /^([^#]*)(.*)/s.exec(url) ?? [];
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${page}${page.includes('?') ? '&' : '?'}${pairs.join('&')}${fragment}`;
}

/** The user's token is for the app's own site alone. */
export function generateUri(uri: string, authToken?: string, forceNoParams?: boolean) {
  return authToken && !forceNoParams && isOwnSite(uri) ? withParameters(uri, { auth_token: authToken }) : uri;
}

export function getURLWithGenericParams(uri: string, forceNoParams?: boolean) {
  return forceNoParams ? uri : withParameters(uri, { platform: getOS(), app_version: device.appVersion });
}

export function readMessage(text: string): WebPageMessage | undefined {
  try {
    const message = JSON.parse(text);
    // `?.` is for the text `null`, which is valid JSON.
    return typeof message?.event_name === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
