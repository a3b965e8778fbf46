import { analyticsJournal } from '@/platform/services/events/event-journals';
import { push } from '@/platform/services/push';
import { StateStore } from '@/store/state-store';
import { AppPermissionsManager } from './app-permissions-manager';

const isPromptShown = () => StateStore.getState().buyerProps.notification_permission_prompt_visibility;

test('the prompt comes only without the permission, and its events name what brought it', async () => {
  const permissions = AppPermissionsManager.sharedInstance;
  await permissions.handleNotificationPermissionForConversionActions('offer');
  expect(isPromptShown()).toBe(false);

  jest.spyOn(push, 'hasPermission').mockResolvedValue(false);
  await permissions.handleNotificationPermissionForConversionActions('alert_creation');
  expect(isPromptShown()).toBe(true);

  permissions.hideNotificationPermissionPrompt(true);
  expect(isPromptShown()).toBe(false);
  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Notification_Permission_Prompt_Shown', params: { trigger: 'alert_creation' } },
    { name: 'Notification_Permission_Prompt_Skipped', params: { trigger: 'alert_creation' } },
  ]);
});
