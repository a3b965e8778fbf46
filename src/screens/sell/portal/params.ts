import type { Id } from '@/network/wire';

export type PrePublishingPortalParams = {
  /** The car as its lead described it; only a `token` in it is read. */
  data?: object;
  carId?: Id;
  isPortalAccessedFirstTime?: boolean;
  /** The screen and the flow that the seller came from. */
  screenName?: string;
  originScreen?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    BasePrePublishPortalScreen: PrePublishingPortalParams | undefined;
  }
}
