import { createLatest } from '@/helpers/latest';
import { NavigationService } from '@/navigation/navigation-service';
import { userActs } from '@/platform/device/user-acts';

const latest = createLatest();

/** For a link or a notification: what it names opens only while it is the last one, and its user where it came in. */
export function beginArrival() {
  // Tapped outside the app, it is the user's doing all the same: what they waited for before must not cover it.
  userActs.note();
  const isLatest = latest.begin();
  const isStillThere = NavigationService.rememberPlace();
  return () => isLatest() && isStillThere();
}
