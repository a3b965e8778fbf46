import type { JSXElementConstructor } from 'react';

export type AdError = Error & { userInfo?: unknown };

export type BannerProps = {
  unitId: string;
  sizes: string[];
  requestOptions: { customTargeting: Record<string, string> };
  onAdLoaded(): void;
  onAdFailedToLoad(error: AdError): void;
};

export type Ads = {
  /** Resolves with the status of the service's adapters. */
  start(): Promise<unknown>;
  Banner: JSXElementConstructor<BannerProps>;
};

/** Undefined where there is no ads service: in the browser, and in a build without its key. */
export const ads: Ads | undefined = undefined;
