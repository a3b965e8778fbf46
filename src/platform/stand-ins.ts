const JOURNAL_LENGTH = 200;

const standIns: Record<string, unknown> = {};
const journals: unknown[][] = [];

/** Lets a test in the browser read or steer a stand-in, as `standIns.<name>`. */
export function exposeStandIn(name: string, standIn: unknown) {
  standIns[name] = standIn;
  Object.assign(globalThis, { standIns });
}

export type Journal<Entry> = { readonly entries: readonly Entry[]; write(entry: Entry): void };

/** What a service without a key was told, oldest first. */
export function createJournal<Entry>(name: string): Journal<Entry> {
  const entries: Entry[] = [];
  journals.push(entries);
  exposeStandIn(name, entries);
  return {
    entries,
    write(entry) {
      if (entries.push(entry) > JOURNAL_LENGTH) entries.shift();
    },
  };
}

export function clearJournals() {
  for (const entries of journals) entries.length = 0;
}
