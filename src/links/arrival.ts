import { createLatest } from '@/helpers/latest';
import { NavigationService } from '@/navigation/navigation-service';

const latest = createLatest();

/** For a link or a notification: what it names opens only while it is the last one, and its user where it came in. */
export function beginArrival() {
  const isLatest = latest.begin();
  const isStillThere = NavigationService.rememberPlace();
  return () => isLatest() && isStillThere();
}
