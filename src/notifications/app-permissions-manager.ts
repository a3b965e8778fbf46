import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { updateNotificationPermissionPromptVisibility } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

const TRIGGERS = Events.NOTIFICATION_PERMISSION_FIREBASE_EVENTS_PARAMS;

export type PromptTrigger = (typeof TRIGGERS)[keyof typeof TRIGGERS];

const logFailure = (error: unknown) => logData('notification permission', error);

const setPromptVisible = (isVisible: boolean) =>
  StateStore.dispatch(updateNotificationPermissionPromptVisibility(isVisible));

let instance: AppPermissionsManager | undefined;

/** Decides when the app asks to send notifications. It asks in its own words before the system does. */
export class AppPermissionsManager {
  static get sharedInstance() {
    instance ??= new AppPermissionsManager();
    return instance;
  }

  /** Why the prompt was last shown. */
  notificationPromptTrigger: PromptTrigger = TRIGGERS.APP_OPEN;

  /** The user has just done something whose answer comes as a notification. Never fails. */
  async handleNotificationPermissionForConversionActions(trigger: PromptTrigger) {
    try {
      if (await push.hasPermission()) return;
      this.notificationPromptTrigger = trigger;
      this.showNotificationPermissionPrompt();
    } catch (error) {
      logFailure(error);
    }
  }

  showNotificationPermissionPrompt() {
    storage.set(AppConstants.NOTIFICATION_PROMPT_LAST_SHOWN_TIMESTAMP, String(Date.now())).catch(logFailure);
    this.#log(Events.NOTIFICATION_PERMISSION_PROMPT_SHOWN);
    setPromptVisible(true);
  }

  hideNotificationPermissionPrompt(skipped: boolean) {
    if (skipped) this.#log(Events.NOTIFICATION_PERMISSION_PROMPT_SKIPPED);
    setPromptVisible(false);
  }

  #log(event: string) {
    AnalyticsManager.sharedInstance.logFirebaseEvent(event, { trigger: this.notificationPromptTrigger });
  }
}
