import { type SocialEvents, socialEventsStandIn } from './event-journals';

export const socialEvents: SocialEvents = socialEventsStandIn;
