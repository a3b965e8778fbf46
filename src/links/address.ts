import { webOriginOf } from '@/platform/device/origin';
import { settings } from '@/platform/settings';

export const isWebAddress = (url: string) => webOriginOf(url) !== undefined;

/** One of the site's hosts, on a connection no less safe than the backend's. */
export function isOwnSite(url: string | undefined) {
  const origin = webOriginOf(url ?? '');
  if (!origin) return false;
  const { host, protocol } = new URL(origin);
  const backend = new URL(settings.APP_API_URL);
  const hosts = (settings.SITE_HOSTS || backend.host).toLowerCase().split(/[\s,]+/);
  return hosts.includes(host) && ['https:', backend.protocol].includes(protocol);
}

/** The address without its query and its fragment. */
export const pageOf = (url: string) => url.replace(/[?#].*/s, '');

export const queryOf = (url: string) => url.split('#')[0]?.split('?')[1] ?? '';

/** The path's segments, counted from the one after the host. */
export const segmentsOf = (url: string) => pageOf(url).split('/').slice(3);

/** The value of the query's first pair, whatever its key. */
export const firstValueOf = (url: string) => /^[^=&]*=([^&]*)/.exec(queryOf(url))?.[1] ?? '';

/** The value of one key, with its escapes undone once. Fails for a malformed escape. */
export function queryValue(url: string, key: string) {
  const pairs = url.slice(url.indexOf('?') + 1).split('&');
  const pair = pairs.find((each) => each.startsWith(`${key}=`));
  return decodeURIComponent(pair?.slice(key.length + 1) ?? '');
}
