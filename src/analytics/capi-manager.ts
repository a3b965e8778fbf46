/*
 * Builds a conversion event from a user action and posts it to the backend. `trackEvent` has
 * `createEvent` join the stored user, the advertising and device details and the ids of the
 * subject, then sends the result. The device queries run side by side, and one that fails leaves
 * its field empty instead of stopping the event. The total disk size is the one value kept between
 * events.
 */
import { Dimensions, PixelRatio } from 'react-native';
import { logData } from '@/helpers/debug-helpers';
import { isIOS } from '@/helpers/system';
import { ApiService } from '@/network/api-service';
import type { CapiEvent } from '@/network/operations/events';
import type { Id } from '@/network/wire';
import { connectivity } from '@/platform/device/connectivity';
import { device } from '@/platform/device/device';
import { getAdvertisingInfo } from '@/platform/services/events/advertising-id';
import { settings } from '@/platform/settings';
import { AnalyticsEventNames } from './analytics-event-names';
import { getCurrencyCode } from './event-parameters';
import { getEventUser } from './holders';

type Subject = {
  /** The enquiry or the offer that the action created. */
  backendId?: Id;
  inspectionId?: Id | readonly Id[];
};

let totalDiskGigabytes: number | undefined;

export const CapiManager = {
  /** Posts a conversion event to the backend. Never fails: an event that cannot be sent is dropped. */
  async trackEvent(eventName: string, subject: Subject = {}): Promise<void> {
    try {
      // Both awaits belong inside the `try`: without the outer one, a refused request would reject
      // after the `catch` could no longer see it.
      await ApiService.sharedInstance.trackCapiEvent(await createEvent(eventName, subject));
    } catch (error) {
      logData(`Conversion event ${eventName} was dropped`, error);
    }
  },
};

/** A query that fails costs the event one field, no more. */
const orNothing = <Value>(query: Promise<Value>) => query.catch(() => undefined);

async function createEvent(eventName: string, { backendId, inspectionId }: Subject): Promise<CapiEvent> {
  const { name, email, phone } = getEventUser();
  // Words after the second are dropped: "Sara Ali Hassan" gives "Sara" and "Ali". An empty name
  // gives two empty strings.
  const [firstName = '', lastName = ''] = name.split(' ');
  const [advertising, extinfo, address, uniqueId] = await Promise.all([
    orNothing(getAdvertisingInfo()),
    describeDevice(),
    orNothing(connectivity.getIPAddress()),
    orNothing(device.getUniqueId()),
  ]);
  // On iOS this is 1 only when the query answered that tracking is not limited; a failed query
  // leaves `advertising` undefined and gives 0. Elsewhere it is 1 whatever the answer.
  const tracking = !isIOS() || advertising?.isTrackingLimited === false ? 1 : 0;
  const isTestDrive = eventName === AnalyticsEventNames.BOOK_TEST_DRIVE_BOOKING_TAPPED_EVENT;

  return {
    event_name: eventName,
    event_time: Date.now(),
    action_source: 'MOBILE_APP',
    event_id: backendId,
    user_data: {
      madid: advertising?.id ?? '',
      em: email,
      ph: phone,
      fn: firstName,
      ln: lastName,
      country: settings.region,
      client_ip_address: address ?? '',
      idfv: uniqueId ?? '',
    },
    app_data: {
      advertiser_tracking_enabled: tracking,
      application_tracking_enabled: tracking,
      app_id: isIOS() ? settings.AppleAppID : device.packageId,
      extinfo,
    },
    custom_data: {
      ...(isTestDrive && { value: 0, fb_value: 0, currency: getCurrencyCode() }),
      content_ids: toContentIds(inspectionId),
    },
  };
}

function toContentIds(ids: Subject['inspectionId']) {
  // An id of 0 or '' counts as no id, whereas an empty list is truthy and goes on to become ''.
  if (!ids) return undefined;
  if (typeof ids !== 'object') return String(ids);
  return ids.length > 0 ? ids.map(String) : '';
}

/** The social network reads these sixteen by position. */
async function describeDevice() {
  const [carrier = '', disk] = await Promise.all([
    orNothing(device.getCarrier()),
    orNothing(device.getDiskSpace()),
  ]);
  const gigabytes = (bytes: number) => Math.round(bytes / 1e9);
  // Kept from the first measurement that succeeds; a failed one leaves it undefined, so the next
  // event tries again. Free space is taken anew for each event.
  totalDiskGigabytes ??= disk && gigabytes(disk.total);
  const { width, height, scale } = Dimensions.get('window');

  // An unknown value must still fill its place with '', or those after it would shift. Version and
  // build number trade places between iOS and Android.
  return [
    isIOS() ? 'i2' : 'a2',
    device.packageId,
    isIOS() ? device.appVersion : device.buildNumber,
    isIOS() ? device.buildNumber : device.appVersion,
    device.systemVersion,
    device.model,
    device.locale(),
    getTimeZoneAbbreviation(),
    carrier === '--' ? '' : carrier,
    Math.round(width * scale),
    Math.round(height * scale),
    String(PixelRatio.get()),
    '',
    totalDiskGigabytes ?? '',
    disk ? gigabytes(disk.free) : '',
    Intl.DateTimeFormat().resolvedOptions().timeZone,
  ];
}

/** "PST" where the zone has letters; otherwise its offset as the time-zone database writes it, "+04". */
function getTimeZoneAbbreviation() {
  const parts = new Intl.DateTimeFormat('en-US', { timeZoneName: 'short' }).formatToParts();
  const name = parts.find((part) => part.type === 'timeZoneName')?.value ?? '';
  // "GMT+4" becomes "+04" and "GMT+5:30" becomes "+0530"; "PST" and a bare "GMT" do not match and
  // stay as they are.
  return name.replace(
    /^GMT([+-])(\d+):?(\d*)$/,
    (_, sign: string, hours: string, minutes: string) => sign + hours.padStart(2, '0') + minutes,
  );
}
