import { showSuccessToast } from '@/components/toasts/toasts';
import { NavigationService } from '@/navigation/navigation-service';
import { type Greeted, greetingOf } from '@/widgets/greeting/greeting';
import type { PlainSignIn } from '../params';

/** For a user who has left the gate before the sign-in was through. */
export function greet(user: Greeted) {
  const { heading, message, color } = greetingOf(user);
  showSuccessToast({ heading, message, leftBorderColor: color });
}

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
