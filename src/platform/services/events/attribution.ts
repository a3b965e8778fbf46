import { type Attribution, attributionStandIn } from './event-journals';

export const attribution: Attribution = attributionStandIn;
