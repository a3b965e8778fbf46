/** Whether the build names a cloud project: analytics, push and its crash reports all need one. */
export const hasCloudProject: boolean = false;

export function startCloudProject(): void {}

export function recordCloudCrash(_error: Error, _attributes: Record<string, string>): void {}
