import { AppConstants } from '@/constants/app-constants';
import { isAndroid } from '@/helpers/system';
import { settings } from '@/platform/settings';
import { pageOf, queryValue } from './address';

// The services that deliver links each wrap the site's address in their own way.

const ENGAGEMENT_MARKER = 'moe_app_id';
const LANGUAGE_SEGMENT = new RegExp(
  `^([^/?#]+//[^/?#]*)/(?:${AppConstants.SUPPORTED_LANGUAGES.join('|')})(?=[/?#]|$)`,
);

export const isFDL = (url: string) =>
  [settings.DYNAMIC_LINK_HOST, settings.CLOUD_DYNAMIC_LINK_HOST].some(
    (host) => host && pageOf(url).includes(host),
  );

/** A dynamic link without a `link` value gives an empty address. */
export function getDeepLinkFromDynamicLink(url: string): { url: string; isDynamicLink: boolean } {
  if (!isFDL(url)) return { url, isDynamicLink: false };
  return { url: getDeepLinkFromDynamicLink(queryValue(url, 'link')).url, isDynamicLink: true };
}

/** A link in one of the app's own schemes, the attribution service's among them, is a path of the site. */
export function handleAdjustUrl(url: string) {
  const [, scheme = '', rest = ''] = /^([^:/]+):\/\/+(.*)/s.exec(url) ?? [];
  const ownSchemes = [settings.Adjust_Scheme, settings.APP_SCHEME, settings.STAGING_SCHEME];
  if (!scheme || !ownSchemes.includes(scheme.toLowerCase())) return url;

  const [first, ...others] = rest.split('/');
  return settings.APP_API_URL + (first === new URL(settings.APP_API_URL).host ? others.join('/') : rest);
}

export const removeLanguageSlang = (url: string) => url.replace(LANGUAGE_SEGMENT, '$1');

/** What a link of the social network's app leads to. */
export const socialTargetOf = (url: string) => pageOf(isAndroid() ? url : queryValue(url, 'target_url'));

/** On Android the engagement platform appends its own values to the link that launches the app. */
export function withoutEngagementValues(url: string) {
  const marker = url.indexOf(ENGAGEMENT_MARKER);
  return marker > 0 && isAndroid() ? url.slice(0, marker - 1) : url;
}
