import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { PlainSignIn } from '../params';

type User = { name: string; userPreviouslyExists: boolean };

const greetingOf = ({ name, userPreviouslyExists }: User) =>
  userPreviouslyExists
    ? { heading: translate('greetings'), message: translate('login_message') }
    : {
        heading: `${translate('wellcome_suceess_label')} ${name}`,
        message: translate('wellcome_success_text'),
      };

/** Ends a sign-in that was asked for by itself. After one from More, it is Home that greets. */
export function greetAndLeave(
  { screenOrigin, dropDownAlertRef }: PlainSignIn,
  user: User,
  goBack: () => void,
) {
  if (screenOrigin === 'More') return NavigationService.resetToHome({ loginFromMore: true, ...user });
  dropDownAlertRef?.current?.showAlert({ ...greetingOf(user), color: AppTheme.colors.green });
  goBack();
}
