import type { AlertOptions } from '@/components/toasts/drop-down-alert';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';

export type Greeted = { name: string; userPreviouslyExists?: boolean };

/** The toast after a sign-in. Elsewhere a name follows the comma of "Welcome back,". */
export const greetingOf = ({ name, userPreviouslyExists }: Greeted): AlertOptions => ({
  heading: userPreviouslyExists
    ? translate('greetings').replace(/[,،]\s*$/, '')
    : `${translate('wellcome_suceess_label').trim()} ${name}`,
  message: translate(userPreviouslyExists ? 'login_message' : 'wellcome_success_text'),
  color: AppTheme.colors.green,
});
