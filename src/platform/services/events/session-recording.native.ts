/*
 * Starts Clarity with its own logging off when the settings have an id, and otherwise only
 * journals the start.
 */
import { settings } from '../../settings';
import { serviceStartsJournal } from './event-journals';

const load = (): typeof import('@microsoft/react-native-clarity') =>
  require('@microsoft/react-native-clarity');

export function startSessionRecording(): void {
  if (settings.ClarityID) load().initialize(settings.ClarityID, { logLevel: load().LogLevel.None });
  else serviceStartsJournal.write('session recording');
}
