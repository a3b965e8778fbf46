import { NavigationService } from '@/navigation/navigation-service';
import { type Greeted, greetingOf } from '@/widgets/greeting/greeting';
import type { PlainSignIn } from '../params';

/** Ends a sign-in that was asked for by itself. After one from More, it is Home that greets. */
export function greetAndLeave(
  { screenOrigin, dropDownAlertRef }: PlainSignIn,
  user: Greeted,
  goBack: () => void,
) {
  if (screenOrigin === 'More') return NavigationService.resetToHome({ loginFromMore: true, ...user });
  dropDownAlertRef?.current?.showAlert(greetingOf(user));
  goBack();
}
