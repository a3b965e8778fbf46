export type Connectivity = {
  isConnected(): Promise<boolean>;
  /** The device's address; undefined when it is not known. Never fails. */
  getIPAddress(): Promise<string | undefined>;
};

export const connectivity: Connectivity = {
  isConnected: async () => globalThis.navigator?.onLine !== false,
  // A page cannot learn its address without asking an outside site.
  getIPAddress: async () => undefined,
};
