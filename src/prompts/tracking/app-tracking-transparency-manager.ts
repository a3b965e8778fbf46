/*
 * Checks and requests the tracking permission and mirrors its state into analytics user
 * properties. A caller first asks whether the intro is required, and after the intro
 * handleTrackingPermission shows the system prompt and reports the answer. The object keeps no
 * state of its own: the permission is checked afresh on each call.
 */
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { trackingPermission } from '@/platform/device/tracking-permission';

const setProperty = (name: string, value: string) =>
  AnalyticsManager.sharedInstance.setFirebaseUserProperty(name, value);
const setStatus = (status: string) => setProperty(AppConstants.ATT_PERMISSION_STATUS, status);

let instance: AppTrackingTransparencyManager | undefined;

export class AppTrackingTransparencyManager {
  static get sharedInstance() {
    // Created on first use and then kept; the private constructor makes this getter the way to
    // obtain it.
    instance ??= new AppTrackingTransparencyManager();
    return instance;
  }

  private constructor() {}

  checkPermission = () => trackingPermission.check();

  async checkIfTrackingTransparencyPermissionRequired() {
    const state = await this.checkPermission();
    if (state === 'granted') this.logGrantedStateEvent();
    if (state === 'limited') this.logLimitedStateEvent();
    if (state === 'blocked') this.logBlockStateEvent();
    // Just a requestable state needs the intro. A state such as unavailable matches none of the
    // lines above, so it sets no property and gives false.
    return state === 'requestable';
  }

  async handleTrackingPermission(onDone: () => void) {
    if ((await this.checkPermission()) === 'requestable') {
      const answer = await trackingPermission.request();
      this.logPostPromptEvent();
      // After the prompt there are two outcomes: anything but granted, even limited, is reported
      // as blocked.
      if (answer === 'granted') this.logGrantedStateEvent();
      else this.logBlockStateEvent();
    }
    // Also reached when there was nothing to ask, so the caller moves on either way.
    onDone();
  }

  logPreEvent = () => setProperty(AppConstants.ATT_PRE_PROMPT_SEEN, '1');
  logPostPromptEvent = () => setProperty(AppConstants.ATT_PROMPT_SEEN, '1');
  logGrantedStateEvent = () => setStatus(AppConstants.ATT_PERMISSION_STATUS_GRANTED);
  logLimitedStateEvent = () => setStatus(AppConstants.ATT_PERMISSION_STATUS_LIMITED);
  logBlockStateEvent = () => setStatus(AppConstants.ATT_PERMISSION_STATUS_BLOCKED);
}
