import { pushStandIn } from './push-stand-in';
import type { Push } from './push-types';

export const push: Push = pushStandIn;
