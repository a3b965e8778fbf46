/*
 * Shows the logging overlay while the store has it enabled; when disabled the selector yields
 * undefined, so new log entries cause no re-render.
 */
import { useAppSelector } from '@/store/hooks';
import { LoggingOverlay } from './logging-overlay';

export function OnScreenLog() {
  const logs = useAppSelector(({ errorLoggingReducer: log }) => (log.enableLogModal ? log.logs : undefined));
  return logs ? <LoggingOverlay logs={logs} /> : null;
}
