/*
 * Passes user identity, profile, attributes and events to the engagement service, after bringing
 * values into a form it accepts. The manager keeps no user data of its own. In the other
 * direction, a clicked push may carry a link, which goes to whatever opener campaignLinkOpener
 * holds.
 */
import type { Id } from '@/network/wire';
import { engagement } from '@/platform/services/events/engagement';
import type { EngagementAttributes, PushClick } from '@/platform/services/events/event-journals';
import { getEventDefaultParameters } from './event-parameters';
import { campaignLinkOpener } from './holders';

const PROFILE_FIELDS = ['name', 'email', 'contact'] as const;
/**
 * Sent as JSON text, since they may be objects, which the attributes do not carry as such.
 */
const JSON_ATTRIBUTES = [
  'last_search',
  'last_viewed_car',
  'recommended_car',
  'similar_car',
  'similar_cars',
] as const;

type Profile = Partial<Record<(typeof PROFILE_FIELDS)[number], string>>;
type CustomAttributes = { language?: string } & Partial<Record<(typeof JSON_ATTRIBUTES)[number], unknown>>;

/**
 * The wait between the click on a push and the opening of its link.
 */
const PUSH_LINK_DELAY_MS = 500;

let instance: MoEngageManager | undefined;

/** The gateway to the engagement platform, which keeps a profile of each user and sends campaign pushes. */
export class MoEngageManager {
  static get sharedInstance() {
    instance ??= new MoEngageManager();
    return instance;
  }

  private constructor() {}

  initSDK(): void {
    // The handler is given at the start, so clicks reach openCampaignLink from then on.
    engagement.start(openCampaignLink);
  }

  setUserUniqueID(userId: Id): void {
    engagement.identify(String(userId));
  }

  logoutUser(): void {
    engagement.logout();
  }

  registerForPush(): void {
    engagement.registerForPush();
  }

  setDefaultUserProperties(profile: Profile): void {
    // Empty and missing fields are skipped, so a partial profile sends no blanks over known
    // values.
    for (const field of PROFILE_FIELDS) {
      if (profile[field]) engagement.setProfile(field, profile[field]);
    }
  }

  setCustomUserProperties(attributes: CustomAttributes): void {
    if (attributes.language) engagement.setAttribute('language', attributes.language);
    for (const name of JSON_ATTRIBUTES) {
      if (attributes[name]) engagement.setAttribute(name, JSON.stringify(attributes[name]));
    }
  }

  /** Sends nothing: `trackEvent` does. */
  logEvents(_eventName: string, _params?: object): void {}

  trackEvent(eventName: string, params: object = {}, isNonInteractive = false): void {
    // The caller's parameters come last and win over defaults of the same name.
    const attributes = toAttributes({ ...getEventDefaultParameters(eventName), ...params });
    engagement.trackEvent(eventName, attributes, isNonInteractive);
  }
}

function openCampaignLink(click: PushClick) {
  const link = click.data?.payload?.app_extra?.moe_deeplink;
  // The opener is looked up when the time is over, so one filled in during the wait is used. A
  // click without a link does nothing.
  if (link) setTimeout(() => campaignLinkOpener.current(link), PUSH_LINK_DELAY_MS);
}

const isTextOrNumber = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The platform carries texts, numbers, truth values and lists of the first two; nothing else. */
function toAttributes(params: object): EngagementAttributes {
  // From { a: 1, b: null, c: ['x', 2, {}] } this keeps a as 1 and c as ['x', 2]; b is left out
  // without an error.
  const attributes: EngagementAttributes = {};
  for (const [key, value] of Object.entries(params)) {
    if (Array.isArray(value)) attributes[key] = value.filter(isTextOrNumber);
    else if (isTextOrNumber(value) || typeof value === 'boolean') attributes[key] = value;
  }
  return attributes;
}
