import { settings } from '../../settings';
import { type Engagement, engagementStandIn, type PushClick } from './event-journals';

type Properties = { addAttribute(key: string, value: unknown): void; setNonInteractiveEvent(): void };

// The package ships only source, which does not pass our type check.
type Sdk = {
  MoEProperties: new () => Properties;
  default: {
    setEventListener(event: 'pushClicked', listener: (click: PushClick) => void): void;
    initialize(appId: string): void;
    identifyUser(identity: string): void;
    logout(): void;
    registerForPush(): void;
    setUserName(name: string): void;
    setUserEmailID(email: string): void;
    setUserContactNumber(phone: string): void;
    setUserAttribute(name: string, value: string): void;
    trackEvent(name: string, properties: Properties): void;
  };
};

const PROFILE_SETTERS = {
  name: 'setUserName',
  email: 'setUserEmailID',
  contact: 'setUserContactNumber',
} as const;

let announceStart: (sdk: Sdk) => void;

// The first screen sends events before the platform knows which app it serves: they wait, in order.
const started = new Promise<Sdk>((resolve) => {
  // A promise runs this function at once, so `announceStart` is set before anyone can call
  // `start`.
  announceStart = resolve;
});

const service: Engagement = {
  start(onPushClick) {
    const sdk: Sdk = require('react-native-moengage');
    // The listener must be in place before `initialize`, which delivers the taps that were waiting
    // for it.
    sdk.default.setEventListener('pushClicked', onPushClick);
    sdk.default.initialize(settings.MoengageAppID);
    announceStart(sdk);
  },
  identify: (userId) => started.then((sdk) => sdk.default.identifyUser(userId)),
  logout: () => started.then((sdk) => sdk.default.logout()),
  registerForPush: () => started.then((sdk) => sdk.default.registerForPush()),
  // The field picks the setter: "contact" calls `setUserContactNumber`. Calling it as a member of
  // `sdk.default` keeps its `this`.
  setProfile: (field, value) => started.then((sdk) => sdk.default[PROFILE_SETTERS[field]](value)),
  setAttribute: (name, value) => started.then((sdk) => sdk.default.setUserAttribute(name, value)),
  trackEvent: (name, attributes, isNonInteractive) =>
    started.then((sdk) => {
      const properties = new sdk.MoEProperties();
      for (const [key, value] of Object.entries(attributes)) properties.addAttribute(key, value);
      if (isNonInteractive) properties.setNonInteractiveEvent();
      sdk.default.trackEvent(name, properties);
    }),
};

export const engagement: Engagement = settings.MoengageAppID ? service : engagementStandIn;
