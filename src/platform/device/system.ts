export type System = { os: 'android' | 'ios'; isBrowser: boolean };

/** The browser counts as Android wherever the app knows only two systems. */
export const system: System = { os: 'android', isBrowser: true };
