import { crashJournal } from './crash-journal';

/** Whether the build names a cloud project: analytics, push and its crash reports all need one. */
export const hasCloudProject: boolean = false;

export function startCloudProject(): void {}

export function recordCloudCrash({ message }: Error, attributes: Record<string, string>): void {
  crashJournal.write({ kind: 'uncaught', message, attributes });
}
