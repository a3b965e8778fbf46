import { useIsFocused } from '@react-navigation/native';
import { logData } from '@/helpers/debug-helpers';
import { useTimeout } from '@/helpers/use-timeout';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { appUpdate } from '@/prompts/app-update/app-update-helper';
import { LAUNCH } from '@/store/app-update-state';
import { useAppSelector } from '@/store/hooks';
import { type RootState, StateStore } from '@/store/state-store';

/** Lets the dialog before it go first. */
const PAUSE_MS = 400;

const mayAsk = ({ appUpdateReducer: update, buyerProps }: RootState) =>
  update.isAppUpdateLoading === LAUNCH.plain &&
  update.isAppUpdate &&
  !update.updateState.visible &&
  !buyerProps.notification_permission_prompt_visibility;

async function ask() {
  await AppPermissionsManager.sharedInstance.handleNotificationPermissionPrompt();
  if (mayAsk(StateStore.getState())) await appUpdate();
}

/** After a plain start, and whenever the way is free again: asks for the permission, or else about an update. */
export function usePromptStep(isTourFirst: boolean) {
  const isFocused = useIsFocused();
  const isFree = useAppSelector(mayAsk) && isFocused && !isTourFirst;
  useTimeout(() => ask().catch((error) => logData('Home', error)), PAUSE_MS, isFree);
}
