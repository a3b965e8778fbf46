import * as Network from 'expo-network';
import type { Connectivity } from './connectivity';

const { NONE, UNKNOWN } = Network.NetworkStateType;

export const connectivity: Connectivity = {
  async isConnected() {
    const { type = UNKNOWN } = await Network.getNetworkStateAsync();
    return type !== NONE && type !== UNKNOWN;
  },
  async getIPAddress() {
    const address = await Network.getIpAddressAsync().catch(() => undefined);
    return address === '0.0.0.0' ? undefined : address;
  },
};
