import { createJournal } from '../../stand-ins';

// What the app asks of the services that are told about its use, and what stands in for each without its key.

export type AppAnalytics = {
  /** Fails when the service does not accept the event. */
  logEvent(name: string, params: Record<string, unknown>): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
};

export const analyticsJournal = createJournal<{ name: string; params: Record<string, unknown> }>('analytics');
export const userPropertiesJournal = createJournal<{ name: string; value: string }>('userProperties');

export const appAnalyticsStandIn: AppAnalytics = {
  // The entry holds the caller's own `params` object, not a copy, so a later change to that object
  // shows in the journal. Being async, the function also gives callers the promise that the type
  // asks for.
  logEvent: async (name, params) => analyticsJournal.write({ name, params }),
  setUserProperty: async (name, value) => userPropertiesJournal.write({ name, value }),
};

export type EngagementAttributes = Record<string, string | number | boolean | (string | number)[]>;

/**
 * Every level may be missing, so a reader has to reach the link with optional chaining.
 */
export type PushClick = { data?: { payload?: { app_extra?: { moe_deeplink?: string } } } };

export type Engagement = {
  start(onPushClick: (click: PushClick) => void): void;
  identify(userId: string): void;
  logout(): void;
  /** Lets the platform send its campaigns to an iPhone. */
  registerForPush(): void;
  setProfile(field: 'name' | 'email' | 'contact', value: string): void;
  setAttribute(name: string, value: string): void;
  trackEvent(name: string, attributes: EngagementAttributes, isNonInteractive: boolean): void;
};

/**
 * One journal for all engagement calls keeps their order across methods, such as an `identify`
 * before an event. `kind` tells which other fields an entry has.
 */
export const engagementJournal = createJournal<
  | { kind: 'start' | 'logout' | 'registerForPush' }
  | { kind: 'identify'; userId: string }
  | { kind: 'profile' | 'attribute'; name: string; value: string }
  | { kind: 'event'; name: string; attributes: EngagementAttributes; isNonInteractive: boolean }
>('engagement');

export const engagementStandIn: Engagement = {
  start: () => engagementJournal.write({ kind: 'start' }),
  identify: (userId) => engagementJournal.write({ kind: 'identify', userId }),
  logout: () => engagementJournal.write({ kind: 'logout' }),
  registerForPush: () => engagementJournal.write({ kind: 'registerForPush' }),
  setProfile: (name, value) => engagementJournal.write({ kind: 'profile', name, value }),
  setAttribute: (name, value) => engagementJournal.write({ kind: 'attribute', name, value }),
  trackEvent: (name, attributes, isNonInteractive) =>
    engagementJournal.write({ kind: 'event', name, attributes, isNonInteractive }),
};

export type SocialParams = Record<string, string | number>;

export type SocialEvents = {
  logEvent(name: string, params?: SocialParams, valueToSum?: number): void;
  logPurchase(amount: number, currency: string, params: SocialParams): void;
};

/**
 * Events and purchases share this shape. `value` is the sum of an event or the amount of a
 * purchase, and only a purchase has a `currency`.
 */
export const socialJournal = createJournal<{
  name: string;
  params?: SocialParams;
  value?: number;
  currency?: string;
}>('social');

export const socialEventsStandIn: SocialEvents = {
  logEvent: (name, params, value) => socialJournal.write({ name, params, value }),
  // `logPurchase(50, 'AED', {})` becomes `{ name: 'purchase', params: {}, value: 50, currency:
  // 'AED' }`.
  logPurchase: (value, currency, params) =>
    socialJournal.write({ name: 'purchase', params, value, currency }),
};

/** The services that the app only starts. */
export const serviceStartsJournal = createJournal<'attribution' | 'session recording'>('serviceStarts');

export type Attribution = { start(): void; stop(): void };

export const attributionStandIn: Attribution = {
  start: () => serviceStartsJournal.write('attribution'),
  stop() {},
};
