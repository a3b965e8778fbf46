/*
 * Takes the user from the app's own prompt to the system's question, and on to the settings once
 * the system no longer asks. Each path first reads the current permission, then shows the prompt,
 * requests the permission or opens the settings, and passes the result to the store, analytics and
 * storage. The trigger of the last prompt is shared state: it has to be set before the prompt is
 * shown, since the later events of that prompt read it. Failed permission calls become the status
 * "unavailable", and writes to storage are not waited for.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { elapsedSince } from '@/helpers/elapsed';
import { isAndroid } from '@/helpers/system';
import { NONE, storage } from '@/platform/device/storage';
import { pushPermission } from '@/platform/services/push-permission';
import type { PermissionStatus } from '@/platform/services/push-types';
import {
  updateNotificationPermissionPromptVisibility,
  updateNotificationPermissionStatus,
} from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

const TRIGGERS = Events.NOTIFICATION_PERMISSION_FIREBASE_EVENTS_PARAMS;

export type PromptTrigger = (typeof TRIGGERS)[keyof typeof TRIGGERS];

type PromptEvent = (typeof Events)[`NOTIFICATION_PERMISSION_PROMPT_${'SHOWN' | 'SKIPPED' | 'ACCETPED'}`];

const HOUR_MS = 3_600_000;
/** An event carries the user property only when it is sent after it. */
const EVENT_DELAY_MS = 100;

const logFailure = (error: unknown) => logData('notification permission', error);

const logEvent = (name: string, params?: object) =>
  AnalyticsManager.sharedInstance.logFirebaseEvent(name, params);

/**
 * Callers go on before the value is stored, and a failed write is only logged.
 */
const remember = (key: string, value: string) => void storage.set(key, value).catch(logFailure);

const setPromptVisible = (isVisible: boolean) =>
  StateStore.dispatch(updateNotificationPermissionPromptVisibility(isVisible));

const showStatus = (status: PermissionStatus) =>
  StateStore.dispatch(updateNotificationPermissionStatus(status));

const propertyValue = (isEnabled: boolean) => (isEnabled ? AppConstants.ALLOWED : AppConstants.NOT_ALLOWED);

/**
 * With a pause of "72", 71.9 hours are too few and 72 are enough. The pause is cut to whole hours,
 * so "72.5" counts as 72. One that is missing or no number becomes NaN, and the comparison is then
 * false: after its first showing the prompt does not come back at a plain start.
 */
async function isAppOpenPromptDue() {
  const lastShown = await storage.get(AppConstants.NOTIFICATION_PROMPT_LAST_SHOWN_TIMESTAMP);
  if (lastShown === NONE) return true;
  const validity = FirebaseManager.sharedInstance.remoteConfig.notifications_prompt_last_shown_validity_v1;
  return elapsedSince(Number.parseInt(lastShown, 10)) / HOUR_MS >= Number.parseInt(String(validity), 10);
}

let instance: AppPermissionsManager | undefined;

/**
 * Decides when the app asks to send notifications. It asks in its own words before the system does.
 * None of its operations fails.
 */
export class AppPermissionsManager {
  static get sharedInstance() {
    instance ??= new AppPermissionsManager();
    return instance;
  }

  /**
   * Keeps everybody on the one shared instance, so that the trigger set by one screen is the one
   * that a later event reports.
   */
  private constructor() {}

  /** Why the prompt was last shown. */
  notificationPromptTrigger: PromptTrigger = TRIGGERS.APP_OPEN;

  /**
   * A failed check counts as not granted, so it can still lead to the prompt.
   */
  getNotificationPermissionStatus() {
    return pushPermission.check().catch(unavailable);
  }

  isNotificationPermissionEnabled(status: PermissionStatus) {
    return status === 'granted';
  }

  /** At a plain start of the app, unless the prompt came only a short while ago. */
  async handleNotificationPermissionPrompt() {
    const status = await this.getNotificationPermissionStatus();
    // Only "granted" goes to the store here; any other status leaves the store as it is and
    // depends on the pause.
    if (this.isNotificationPermissionEnabled(status)) showStatus(status);
    else if (await isAppOpenPromptDue()) this.#promptFor(TRIGGERS.APP_OPEN);
  }

  /** The user has just done something whose answer comes as a notification. */
  async handleNotificationPermissionForConversionActions(trigger: PromptTrigger) {
    const status = await this.getNotificationPermissionStatus();
    // The pause is not asked about here, but showing this prompt starts it anew for the next plain
    // start.
    if (!this.isNotificationPermissionEnabled(status)) this.#promptFor(trigger);
  }

  showNotificationPermissionPrompt() {
    this.setNotificationPromptTime();
    this.logFirebaseEventForNotificationPermissionPrompt(Events.NOTIFICATION_PERMISSION_PROMPT_SHOWN);
    setPromptVisible(true);
  }

  /**
   * False is for closing without a skip, as after a yes, and logs nothing.
   */
  hideNotificationPermissionPrompt(skipped: boolean) {
    if (skipped) {
      this.logFirebaseEventForNotificationPermissionPrompt(Events.NOTIFICATION_PERMISSION_PROMPT_SKIPPED);
    }
    setPromptVisible(false);
  }

  /** The user has said yes to the prompt, or to the banner. */
  async handleNotificationPermission() {
    const status = await this.getNotificationPermissionStatus();
    // The app's prompt goes away before the system's question or settings can appear.
    this.hideNotificationPermissionPrompt(false);
    if (status === 'blocked') return this.handleBlockedNotificationPermission();
    // What is left, such as "granted" or "unavailable", gives nothing to ask for, so it only goes
    // to the store.
    if (status !== 'denied') return void showStatus(status);
    // On Android "denied" may also mean blocked, so the stored note has to be looked at first.
    return isAndroid()
      ? this.handleDeniedNotificationPermissionForAndroid()
      : this.requestNotificationPermision();
  }

  async requestNotificationPermision() {
    // Logged before the system asks, so it counts the yes to the app's own words, whatever the
    // answer to the system is.
    logEvent(Events.SOFT_NOTIFICATIONS_PERMISSION_ALLOW);
    const status = await pushPermission.request().catch(unavailable);
    MoEngageManager.sharedInstance.registerForPush();
    showStatus(status);

    if (status === 'blocked' && isAndroid()) this.handleBlockedNotificationPermissionForAndroid();
    if (status === 'denied') this.setFirebasePropertiesForDeniedPermission();
    if (status === 'granted') {
      this.setFirebasePropertiesForGrantedPermission();
      // Sent at once, and so ahead of the permission event, which #report holds back.
      this.logFirebaseEventForNotificationPermissionPrompt(Events.NOTIFICATION_PERMISSION_PROMPT_ACCETPED);
    }
  }

  /** The app is in front again, and the user may have been to the system's settings. */
  async handleNotificationPermissionFromSettings() {
    const status = await this.getNotificationPermissionStatus();
    // The store gets whatever was read, also a permission that was taken away; only a granted one
    // is reported to analytics.
    showStatus(status);
    if (this.isNotificationPermissionEnabled(status)) this.setFirebasePropertiesForGrantedPermission();
  }

  handleBlockedNotificationPermission() {
    // Not waited for: the caller is done before the settings open, and a failure ends in the log.
    pushPermission.openSettings().catch(logFailure);
  }

  /** Android tells that it will not ask again only in its answer to a request. */
  handleBlockedNotificationPermissionForAndroid() {
    remember(AppConstants.NOTIFICATIONS_PERMISSION_STATUS_ANDROID, 'blocked');
  }

  async handleDeniedNotificationPermissionForAndroid() {
    // The note outweighs the "denied" that was just read. Without it the app would send another
    // request after Android has said that it will not ask again.
    const isBlocked = (await storage.get(AppConstants.NOTIFICATIONS_PERMISSION_STATUS_ANDROID)) === 'blocked';
    return isBlocked ? this.handleBlockedNotificationPermission() : this.requestNotificationPermision();
  }

  initializeNotificationFirebasePushProperty(isEnabled: boolean) {
    AnalyticsManager.sharedInstance.setFirebaseUserProperty(
      AppConstants.NOTIFICATIONS_PERMISSION_STATUS,
      propertyValue(isEnabled),
    );
  }

  setFirebasePropertiesForGrantedPermission() {
    this.#report(true, Events.NOTIFICATIONS_PERMISSION_ALLOW);
  }

  setFirebasePropertiesForDeniedPermission() {
    this.#report(false, Events.NOTIFICATIONS_PERMISSION_DISALLOW);
  }

  setNotificationPromptTime() {
    // Milliseconds as decimal text, which isAppOpenPromptDue parses back.
    remember(AppConstants.NOTIFICATION_PROMPT_LAST_SHOWN_TIMESTAMP, String(Date.now()));
  }

  updateNotificationPromptTrigger(trigger: PromptTrigger) {
    this.notificationPromptTrigger = trigger;
  }

  logFirebaseEventForNotificationPermissionPrompt(event: PromptEvent) {
    logEvent(event, { trigger: this.notificationPromptTrigger });
  }

  /**
   * The trigger has to come first: showing the prompt logs an event that reads it, and would
   * otherwise name the previous cause.
   */
  #promptFor(trigger: PromptTrigger) {
    this.updateNotificationPromptTrigger(trigger);
    this.showNotificationPermissionPrompt();
  }

  /**
   * Sets the user property at once, then sends the event and stores the value after the delay. The
   * same constant names the property and the storage key, and both get the same text.
   */
  #report(isEnabled: boolean, event: string) {
    this.initializeNotificationFirebasePushProperty(isEnabled);
    setTimeout(() => {
      logEvent(event);
      remember(AppConstants.NOTIFICATIONS_PERMISSION_STATUS, propertyValue(isEnabled));
    }, EVENT_DELAY_MS);
  }
}

function unavailable(error: unknown): PermissionStatus {
  logFailure(error);
  return 'unavailable';
}
