/*
 * Records the start of a session recording in the journal; nothing is recorded.
 */
import { serviceStartsJournal } from './event-journals';

export function startSessionRecording(): void {
  serviceStartsJournal.write('session recording');
}
