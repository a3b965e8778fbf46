/*
 * Sends the app's own reports to a local backend and checks that each endpoint answers with status
 * 200. The configuration comes from that backend first, because the reports depend on it; then one
 * event of each kind is triggered.
 */
import { useLocalBackend } from '@test/local-backend';
import { FirebaseManager } from '@/config/firebase-manager';
import { ApiService } from '@/network/api-service';
import { AnalyticsManager } from './analytics-manager';
import { CapiManager } from './capi-manager';
import { GoogleAdsAlertManager } from './google-ads-alert-manager';
import { registerAppOpenTracking } from './start-up';

const backend = useLocalBackend();

test('the backend accepts every report that the app sends by itself', async () => {
  const { data: configuration } = await ApiService.sharedInstance.getAppConfigs();
  // Overrides the marketing log switch, whatever the backend's configuration says.
  await FirebaseManager.sharedInstance.updateFromApi({ ...configuration.data, marketing_logs_enabled: '1' });

  registerAppOpenTracking();
  AnalyticsManager.sharedInstance.logFirebaseEvent('Gallery_Opened', { source: 'Listing' });
  await CapiManager.trackEvent('Car_Detail_Screen_Viewed', { inspectionId: 50_001 });
  const reporter = GoogleAdsAlertManager.sharedInstance;
  reporter.reportAdUnitSizeAlert('/0000/home', '300x250', { code: 'no-fill' }, 'Home Screen');
  // Sent directly, without waiting for the timer or a full list. The alert is already in the
  // reporter's memory, since reportAdUnitSizeAlert adds it before it returns.
  await ApiService.sharedInstance.sendRestrictAdUnitSizeAlert(
    reporter.adUnitSizeAlert,
    0,
    reporter.failCount,
  );

  for (const path of [
    'devices-tracking/log',
    'log-events-data',
    'log-event-v1',
    'restrict-ad-unit-size-alert',
  ]) {
    // The expected list has one element, so a second request to the same path would fail the test
    // too.
    expect(await backend.received(path)).toMatchObject([{ status: 200 }]);
  }
});
