import { clamp } from '@/helpers/numbers';
import type { NotificationEntry } from '@/network/operations/notifications';
import type { NotificationUserType } from '@/store/slices/buyer';

export const ALL = 'all';
export const NO_MORE_PAGES = -1;

export const CATEGORIES: Record<NotificationUserType, number> = { BUYER: 1, SELLER: 2 };

/** Entries by section title, in their order. */
type Sections = ReadonlyMap<string, readonly NotificationEntry[]>;

/** The buyer's notifications or the seller's, as far as they are loaded. */
export type NotificationList = {
  byTag: ReadonlyMap<string, Sections>;
  /** The tags of the first page. */
  chips: readonly string[];
  selectedTag: string;
  /** To be loaded, or loaded anew, when it is next shown. */
  isDue: boolean;
  nextPage: number;
  status: 'ready' | 'loading' | 'failed';
};

export const EMPTY_LIST: NotificationList = {
  byTag: new Map(),
  chips: [],
  selectedTag: ALL,
  isDue: true,
  nextPage: 1,
  status: 'ready',
};

export const typeOf = (param: string | undefined): NotificationUserType =>
  param === 'SELLER' ? 'SELLER' : 'BUYER';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An entry that comes again keeps its first place and takes its last content. */
function joined(loaded: readonly NotificationEntry[], added: unknown) {
  const entries = [...loaded, ...(Array.isArray(added) ? added.filter(isRecord) : [])] as NotificationEntry[];
  return [...new Map(entries.map((entry) => [entry.id, entry])).values()];
}

/** `page` is what came for `list.nextPage`. Anything but a record says that there is no such page. */
export function withPage(list: NotificationList, page: unknown): NotificationList {
  if (!isRecord(page)) return { ...list, isDue: false, nextPage: NO_MORE_PAGES, status: 'ready' };

  const byTag = new Map(list.byTag);
  for (const [tag, added] of Object.entries(page)) {
    const sections = new Map(byTag.get(tag));
    for (const [title, entries] of Object.entries(isRecord(added) ? added : {})) {
      sections.set(title, joined(sections.get(title) ?? [], entries));
    }
    byTag.set(tag, sections);
  }
  const chips = list.nextPage === 1 ? Object.keys(page) : list.chips;
  return { ...list, byTag, chips, isDue: false, nextPage: list.nextPage + 1, status: 'ready' };
}

const mapValues = <Value>(map: ReadonlyMap<string, Value>, change: (value: Value) => Value) =>
  new Map([...map].map(([key, value]) => [key, change(value)]));

/** Under every tag that holds it. */
export function withRead(list: NotificationList, id: number): NotificationList {
  const read = (entry: NotificationEntry) => (entry.id === id ? { ...entry, read_status: 1 } : entry);
  const byTag = mapValues(list.byTag, (sections) => mapValues(sections, (entries) => entries.map(read)));
  return { ...list, byTag };
}

export type Row = { key: string } & (
  | { kind: 'heading'; title: string }
  | { kind: 'entry'; entry: NotificationEntry; isLast: boolean }
);

export const rowsOf = (sections: Sections | undefined): Row[] =>
  [...(sections ?? [])]
    .filter(([, entries]) => entries.length > 0)
    .flatMap(([title, entries]): Row[] => [
      { kind: 'heading', key: title, title },
      ...entries.map(
        (entry, place): Row => ({
          kind: 'entry',
          key: `${title} ${entry.id}`,
          entry,
          isLast: place === entries.length - 1,
        }),
      ),
    ]);

export type Banner = 'permission' | 'signIn' | undefined;

export function bannerFor(isPermitted: boolean, isSignedIn: boolean): Banner {
  if (!isPermitted) return 'permission';
  return isSignedIn ? undefined : 'signIn';
}

export const headerHeightWith = (banner: Banner) => (banner ? 220 : 145);

/** The header is out of sight at this offset. */
export const HEADER_GONE_AT = 200;

/** The slack at both ends keeps a small turn of the finger from moving the header. */
export const nextHeaderOffset = (offset: number, scrolled: number) => clamp(offset + scrolled, -100, 300);
