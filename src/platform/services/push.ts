import { type Push, pushStandIn } from './push-stand-in';

export const push: Push = pushStandIn;
