import { type Engagement, engagementStandIn } from './event-journals';

export const engagement: Engagement = engagementStandIn;
