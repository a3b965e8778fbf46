import { type DemoAdKind, demoAds } from '../../local-backend/selling/demo-ads.ts';
import { open, type Step, see } from './stop.ts';

/** Spread into a stop that opens an ad under creation. */
export const withDraft = {
  account: 'seller',
  stored: { userDefaultsIsPrePublishPortalLogin: 'true' },
} as const;

/** Opens the portal of an ad under creation. It does not wait for the record. */
export const openDraft =
  (kind: DemoAdKind, params?: object): Step =>
  (visitor) =>
    open('BasePrePublishPortalScreen', { carId: demoAds[visitor.edition][kind], ...params })(visitor);

/** The steps to that portal with its record loaded, from where any screen of the ad can be opened. */
export const inDraft = (kind: DemoAdKind) => [openDraft(kind), see('Your ad progress')];
