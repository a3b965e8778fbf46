/*
 * Builds entries for the on-screen log: a one-line heading shared by both kinds, and an object
 * with the details. Nothing is written here; the caller passes the entry on.
 */
import { AppConstants } from '@/constants/app-constants';
import { device } from '@/platform/device/device';
import { settings } from '@/platform/settings';

/** One line of the on-screen log. */
export type LogEntry = { tagline: string; params?: object };

function tagline(logType: string, area: string, component: string) {
  const version = `${device.appVersion}-${AppConstants.CODE_PUSH_IOS_VERSION}`;
  // Gives, for example, "Analytics Event - UAE - production - 1.0.0-0 - Car Detail -
  // car-detail/trackInterestedBuyer".
  return [logType, settings.region.toUpperCase(), settings.MODE, version, area, component].join(' - ');
}

export function prepareBusinessLogObject(
  logType: string,
  area: string,
  component: string,
  status: unknown,
  input: unknown,
  output: unknown,
): LogEntry {
  // The status is passed on as it came, while an event's status is turned into a word.
  return { tagline: tagline(logType, area, component), params: { area, input, output, status, component } };
}

export function prepareEventLogObject(
  logType: string,
  area: string,
  component: string,
  isAccepted: boolean,
  event_name: string,
  event_params: object,
  event_service_type: string,
): LogEntry {
  const status = isAccepted ? 'SUBMITTED' : 'FAILED';
  return {
    tagline: tagline(logType, area, component),
    params: { area, event_name, event_params, component, status, event_service_type },
  };
}
