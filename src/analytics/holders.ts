import { createHolder } from '@/helpers/holder';
import type { LogEntry } from './log-entries';

type EventUser = { userId: string; name: string; phone: string; email: string };

const NOBODY: EventUser = { userId: '', name: '', phone: '', email: '' };

export const storedUser = createHolder<() => EventUser & { token: string }>(() => ({ ...NOBODY, token: '' }));

export const onScreenLog = createHolder<(entry: LogEntry) => unknown>(() => {});

export const campaignLinkOpener = createHolder<(url: string) => unknown>(() => {});

/** The device remembers a user who has signed out, but events no longer speak of them. */
export function getEventUser(): EventUser {
  const user = storedUser.current();
  return user.token ? user : NOBODY;
}
