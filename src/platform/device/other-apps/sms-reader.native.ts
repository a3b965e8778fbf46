import { system } from '../system';
import type { SmsReader } from './sms-reader';

// On iOS the module throws as soon as it is loaded.
const load = (): typeof import('react-native-otp-verify') => require('react-native-otp-verify');

const retriever: SmsReader = {
  getHashes: async () => load().getHash(),
  async expectMessage() {
    await load().getOtp();
  },
  onMessage(listener) {
    const subscription = load().addListener(listener);
    return () => subscription.remove();
  },
};

/** iOS offers the code above the keyboard instead. */
const noReader: SmsReader = {
  getHashes: async () => [],
  expectMessage: async () => {},
  onMessage: () => () => {},
};

export const smsReader = system.os === 'android' ? retriever : noReader;
