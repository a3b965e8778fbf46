import { getOS } from '@/helpers/system';
import { isOwnSite } from '@/links/address';
import { device } from '@/platform/device/device';

export type WebPageMessage = { event_name: string; [field: string]: unknown };

/** A reservation that was opened from one of these lands on the car when it closes. */
const TYPES_OVER_THE_CAR = ['cargpt_reserve_car', 'offer_reserve_car'];

function withParameters(url: string, parameters: Record<string, string>) {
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

/** What an address says about a checkout. The site leaves one through an address that holds "null". */
export function checkoutStateOf(url: string) {
  if (url.includes('checkout-success')) return 'paid';
  if (!url.includes('null')) return 'open';
  return url.includes('checkout=success') ? 'paid-and-left' : 'left';
}

export const screensToLeave = (type = '') => (TYPES_OVER_THE_CAR.includes(type) ? 2 : 1);

export function readMessage(text: string): WebPageMessage | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.event_name === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
