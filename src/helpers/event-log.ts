import { createHolder } from './holder';

/** The events that helpers cause; analytics, a room above, knows their names and where they go. */
export const eventLog = createHolder({
  tierExplanationViewed(_tier: string) {},
  sellPageOpened() {},
  alertCreated(_type: 'auto' | 'manual') {},
});

export function logAdTypeBottomSheetFirebaseEvents(tier: string | undefined) {
  if (tier) eventLog.current.tierExplanationViewed(tier);
}
