import { requestCloseOfOverlays } from '@/components/dialogs/overlay';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { isRestartForLanguage } from '@/links/launch-link';
import { ApiService } from '@/network/api-service';
import { showSearchFailureAlert } from '@/network/failure-alert';
import { NONE, storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { localNotifications } from '@/platform/services/push-reminders';
import { LAUNCH, setAppUpdateLoadingState, setAppUpdateState } from '@/store/app-update-state';
import { NOTIFICATION_CHANNEL } from './notification-channel';
import { openTarget } from './notification-routes';
import { type PushPayload, textOf } from './push-payload';

const { kUserDefaultsFCMRegisteredKey, SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC } = AppConstants;
const TOKEN_KEY = 'fcmToken';

function markRead(payload: PushPayload) {
  // A reminder has no id, and a mark that is lost only leaves a row unread.
  ApiService.sharedInstance.updateNotificationStatus(textOf(payload?.notification_push_id)).catch(() => {});
}

let instance: NotificationManager | undefined;

/** Keeps the device's push token, and follows the notifications that the user taps. */
export class NotificationManager {
  static get sharedInstance() {
    instance ??= new NotificationManager();
    return instance;
  }

  private constructor() {}

  async checkPermission() {
    await ((await push.hasPermission()) ? this.getToken() : this.requestPermission());
  }

  async requestPermission() {
    try {
      await push.requestPermission();
      await this.getToken();
    } catch (error) {
      logData('permission rejected', error);
    }
  }

  async getToken() {
    if ((await storage.get(TOKEN_KEY)) !== NONE) return;
    const token = await push.getToken();
    if (token) await storage.set(TOKEN_KEY, token);
  }

  async createNotificationChannel() {
    logData(`createChannel returned '${await localNotifications.createChannel(NOTIFICATION_CHANNEL)}'`);
  }

  /** Only the device takes note: the backend learns the token from every request. Never fails. */
  async updatePushNotificationFCMTokenOnGlobalTopic() {
    const api = ApiService.sharedInstance;
    try {
      await this.registerToPushServiceWith(api.firebaseToken || (await api.fetchFirebaseToken()).data);
    } catch (error) {
      logData('The push token was not registered', error);
    }
  }

  async registerToPushServiceWith(token: string) {
    const [registered, isDue] = await storage.multiGet([
      kUserDefaultsFCMRegisteredKey,
      SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC,
    ]);
    if (isDue === 'true' || registered !== token) await this.setToken(token);
    if (isDue === 'true') await storage.set(SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC, 'false');
  }

  setToken(token: string) {
    return storage.set(kUserDefaultsFCMRegisteredKey, token);
  }

  /** To be called before the launch link is taken, which forgets that this start is a restart. */
  async initNotificationsListener() {
    push.onTap((payload) => this.#followTap(payload));

    const [isRestart, payload] = await Promise.all([isRestartForLanguage(), push.getLaunchMessage()]);
    if (!payload) return;
    // The restart reports the message of the first start once more.
    if (isRestart) return markRead(payload);
    setAppUpdateLoadingState(LAUNCH.fromLinkOrPush);
    await this.#followTap(payload);
  }

  initLocalNotificationListener() {
    localNotifications.onTap(NOTIFICATION_CHANNEL.channelId, (payload) =>
      this.handleNotificationNavigation(payload),
    );
  }

  /**
   * Never fails. Gives false for a notification whose target could not be fetched: the user is told, and it
   * stays unread. `setLoading` is told while the target is being fetched.
   */
  async handleNotificationNavigation(
    payload: PushPayload,
    setLoading: (isLoading: boolean) => void = () => {},
  ) {
    setLoading(true);
    const wasFollowed = await openTarget(payload ?? {}).catch((error) => {
      logData('A notification was not followed', error);
      void showSearchFailureAlert();
      return false;
    });
    setLoading(false);
    if (wasFollowed === false) return false;
    markRead(payload);
    return true;
  }

  /** Whoever came for a notification is spared the update prompt and Home's tour. */
  async #followTap(payload: PushPayload) {
    setAppUpdateState();
    requestCloseOfOverlays();
    await storage.set(AppConstants.HOME_SCREEN_APP_TOUR, 'done').catch((error) => logData('tour', error));
    await this.handleNotificationNavigation(payload);
  }
}

/** The app runs on without a token or a channel. */
export async function configureNotification() {
  const manager = NotificationManager.sharedInstance;
  const logFailure = (error: unknown) => logData('error in notification configuration', error);
  await manager.checkPermission().catch(logFailure);
  await manager.createNotificationChannel().catch(logFailure);
  void manager.updatePushNotificationFCMTokenOnGlobalTopic();
}
