/*
 * Keeps the counts of loaded and failed banners in memory and on the device, and sends them to the
 * backend. Each banner result changes memory at once; the storage step waits in onceLoaded until
 * the stored values have been added. A report starts from the timer or from a list that has
 * reached the hold count, and loading lets one run at a time. When it ends, what it carried is
 * subtracted or kept, and the timer starts anew. Call initialize to take the configured interval
 * and arm the first timer.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { elapsedSince } from '@/helpers/elapsed';
import { ApiService } from '@/network/api-service';
import type { AdUnitSizeAlert } from '@/network/operations/events';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';

const { MAX_AD_CRASH_LENGTH_KEY, SUCCESS_AD_COUNT, FAILED_AD_COUNT, LAST_API_CALL_TIME_FOR_AD_CRASH_KEY } =
  AppConstants;

const config = () => FirebaseManager.sharedInstance.remoteConfig;

/** Any text but the empty one is on, "0" included. */
export const isAdReportingOn = () => Boolean(config().ad_size_trigger_email_enable);

// The built-in configuration has neither value.
const getHoldCount = () => Number(config().ad_mismatch_local_storage_hold_count) || 10;
/**
 * A configured 0, like a missing value or text that is no number, gives the 3600 seconds.
 */
const getIntervalSeconds = () => Number(config().ad_mismatch_last_trigger_time_in_seconds) || 3600;

const readCount = async (key: string) => Number(await storage.get(key)) || 0;
const loadSuccessAdCount = () => readCount(SUCCESS_AD_COUNT);
const loadFailedAdCount = () => readCount(FAILED_AD_COUNT);
const loadAdUnitSizeAlert = () => storage.getItems<AdUnitSizeAlert>(MAX_AD_CRASH_LENGTH_KEY);

let instance: GoogleAdsAlertManager | undefined;

/** Counts the banners that load and fail, and reports them at intervals or once the failures fill the list. */
export class GoogleAdsAlertManager {
  static get sharedInstance() {
    instance ??= new GoogleAdsAlertManager();
    return instance;
  }

  private constructor() {}

  // What has not been reported yet; the failures oldest first.
  successCount = 0;
  failCount = 0;
  adUnitSizeAlert: AdUnitSizeAlert[] = [];

  // What the report in flight carries.
  private tempSuccessCount = 0;
  private tempFailCount = 0;

  /**
   * On until initialize reads the configuration, so banners that come earlier are counted too.
   */
  private enalbeFeature = true;
  private loading = false;
  /**
   * True while the current report still has its one repeat left.
   */
  private retryApi = true;
  /**
   * In milliseconds; initialize replaces it.
   */
  private timeLimit = 60_000;
  private intervalId?: ReturnType<typeof setTimeout>;
  private loaded?: Promise<void>;

  async initialize(): Promise<void> {
    this.timeLimit = getIntervalSeconds() * 1000;
    this.enalbeFeature = isAdReportingOn();
    // The timer comes after the load, so a delay of 0 cannot report without the stored counts.
    await this.loadLocalStorage();
    await this.handleTimeInterval();
  }

  saveSuccessAdCount(): void {
    if (!this.enalbeFeature) return;
    this.successCount++;
    // The text is built when the step runs, after the load: with 4 stored and 1 counted early it
    // writes 5.
    this.onceLoaded(() => storage.set(SUCCESS_AD_COUNT, String(this.successCount)));
  }

  reportAdUnitSizeAlert(
    unitId: string,
    expectedSize: string,
    errorDetails: unknown,
    location?: string,
  ): void {
    if (!this.enalbeFeature) return;
    this.failCount++;
    this.saveAdUnitSizeAlert({
      unit_id: unitId,
      expected_unit_size: expectedSize,
      errorDetails,
      platform: 'app',
      country: settings.region,
      location,
      time: new Date().toISOString(),
      app_version: device.appVersion,
    });
    // With a hold count of 3 the third failure starts a report, while the first two just save the
    // current state.
    this.onceLoaded(() =>
      this.adUnitSizeAlert.length >= getHoldCount()
        ? this.universalFunctionCallingAPI()
        : this.clearLocalStorage(),
    );
  }

  private saveAdUnitSizeAlert(alert: AdUnitSizeAlert) {
    // The list can be full while a report is under way or after one has failed; the oldest alert
    // then makes room, though failCount goes on rising. A new array is built because the report
    // may still hold the old one.
    const isFull = this.adUnitSizeAlert.length >= getHoldCount();
    this.adUnitSizeAlert = [...this.adUnitSizeAlert.slice(isFull ? 1 : 0), alert];
  }

  /** Banners may count before the start-up gets here, so what is stored is added, once. */
  private loadLocalStorage() {
    // All callers share this promise, so the stored values cannot be added twice.
    this.loaded ??= Promise.all([loadAdUnitSizeAlert(), loadSuccessAdCount(), loadFailedAdCount()]).then(
      ([alerts, successes, failures]) => {
        // Stored alerts are older than those in memory, so they go first.
        this.adUnitSizeAlert = [...alerts, ...this.adUnitSizeAlert];
        this.successCount += successes;
        this.failCount += failures;
      },
    );
    return this.loaded;
  }

  private onceLoaded(step: () => Promise<unknown>) {
    this.loadLocalStorage()
      .then(step)
      .catch((error) => logData('The ad counts were not stored', error));
  }

  private async handleTimeInterval() {
    const lastApiCallTime = await this.getLastApiCallTime();
    // With an interval of 3,600,000 ms and a report 3,599,000 ms ago, 1000 ms remain. After a
    // longer absence the result is negative, and reportAfter turns it into 0.
    this.reportAfter(this.timeLimit - elapsedSince(lastApiCallTime));
  }

  private reportAfter(delay: number) {
    // Keeps a single timer pending, whoever asks for the next one.
    clearTimeout(this.intervalId);
    this.intervalId = setTimeout(
      () => {
        // Armed before the report, so the interval goes on even when there is nothing to send. A
        // report that does run moves the timer again in endReport.
        this.reportAfter(this.timeLimit);
        this.onceLoaded(() => this.universalFunctionCallingAPI());
      },
      Math.max(delay, 0),
    );
  }

  private async getLastApiCallTime() {
    const stored = Date.parse(await storage.get(LAST_API_CALL_TIME_FOR_AD_CRASH_KEY));
    if (!Number.isNaN(stored)) return stored;
    // Without a readable time the interval starts now, and the time is stored for the next start.
    this.setLastApiCallTime();
    return Date.now();
  }

  private setLastApiCallTime() {
    this.onceLoaded(() => storage.set(LAST_API_CALL_TIME_FOR_AD_CRASH_KEY, String(new Date())));
  }

  private async universalFunctionCallingAPI() {
    // The switch is read again here, since the configuration may have changed after initialize.
    if (this.loading || this.successCount + this.failCount === 0 || !isAdReportingOn()) return;
    this.loading = true;
    await this.triggerAlertAPI();
  }

  private triggerAlertAPI(): Promise<void> {
    // Taken again for the repeat, which therefore also carries what was counted during the first
    // try.
    this.tempSuccessCount = this.successCount;
    this.tempFailCount = this.failCount;
    // The failure handler sits beside the success handler, not after it, so a storage error
    // following an accepted report does not send that report again.
    return ApiService.sharedInstance
      .sendRestrictAdUnitSizeAlert(this.adUnitSizeAlert, this.successCount, this.failCount)
      .then(
        () => this.ActionAftersuccess(),
        () => this.actionAfterFail(),
      );
  }

  private async ActionAftersuccess() {
    // Memory is reduced first, because clearLocalStorage writes what memory holds.
    this.clearAlertData();
    this.endReport();
    await this.clearLocalStorage();
  }

  private async actionAfterFail() {
    // After the second failure the counts and the list stay in memory for the next report.
    if (!this.retryApi) return this.endReport();
    this.retryApi = false;
    await this.triggerAlertAPI();
  }

  /** Keeps what was counted while the report was on its way. */
  private clearAlertData() {
    this.successCount -= this.tempSuccessCount;
    this.failCount -= this.tempFailCount;
    // Of 5 failures with 3 reported, 2 remain, and the last 2 alerts are kept. Zero needs its own
    // case, as slice(-0) would return the whole list.
    this.adUnitSizeAlert = this.failCount > 0 ? this.adUnitSizeAlert.slice(-this.failCount) : [];
  }

  private endReport() {
    this.loading = false;
    this.retryApi = true;
    this.setLastApiCallTime();
    // The next interval counts from the end of this report.
    this.reportAfter(this.timeLimit);
  }

  /** Leaves on the device only what has not been reported. */
  private clearLocalStorage() {
    return storage.multiSet({
      [MAX_AD_CRASH_LENGTH_KEY]: JSON.stringify(this.adUnitSizeAlert),
      [SUCCESS_AD_COUNT]: String(this.successCount),
      [FAILED_AD_COUNT]: String(this.failCount),
    });
  }
}
