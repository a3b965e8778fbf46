/*
 * Builds the address of the featured placement's purchase page and reads the purchase's outcome
 * from the addresses that follow.
 */
import { AppConstants } from '@/constants/app-constants';
import { getOS } from '@/helpers/system';
import { WebLinking } from '@/helpers/web-linking';
import type { Id } from '@/network/wire';
import { NONE } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { withParameters } from '@/widgets/web-page/rules';
import type { FeaturedAdOutcome } from './params';

/**
 * An empty token is replaced by NONE, so authToken is filled in for a seller without a session
 * too.
 */
export const featuredAdUrl = (inspectionId: Id, token: string) =>
  withParameters(WebLinking.sitePage('feature-ad'), {
    authToken: token || NONE,
    inspection_id: String(inspectionId),
    secretkey: AppConstants.kCarDetailSecretValue,
    country: settings.region.toUpperCase(),
    platform: getOS(),
  });

/** The site tells how the purchase ended by the page's address. Any other page changes nothing. */
export function outcomeAfter(url: string, before: FeaturedAdOutcome): FeaturedAdOutcome {
  // Success is tested first and wins if an address holds both words. After a failure (-1), a
  // success page gives 1, and an ordinary page then leaves it at 1.
  if (url.includes('feature-ad-success')) return 1;
  return url.includes('feature-ad-failure') ? -1 : before;
}
