import * as Network from 'expo-network';
import type { Connectivity } from './connectivity';

export const connectivity: Connectivity = {
  // The type says less: an iPhone on a VPN is connected by an unknown one.
  isConnected: async () => (await Network.getNetworkStateAsync()).isConnected === true,
  async getIPAddress() {
    const address = await Network.getIpAddressAsync().catch(() => undefined);
    return address === '0.0.0.0' ? undefined : address;
  },
};
