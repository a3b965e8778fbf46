import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValue } from './key-value';

// A link that waits for the restart may be one that signs in.
const TOKEN_KEYS = ['userDefaultsToken', 'userDefaultsSellerToken', 'LANGUAGE_SWITCH_DEEPLINK_URL'];

const plain: KeyValue = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};

// The keychain of iOS outlives the app. Without this mark a new install would go on in the old session.
const IN_SECURE_STORE = '(secure)';

const secure: KeyValue = {
  async read(key) {
    const mark = await plain.read(key);
    if (mark === IN_SECURE_STORE) return SecureStore.getItemAsync(key);
    // Earlier versions kept the tokens with everything else.
    if (mark !== null) await secure.write(key, mark);
    return mark;
  },
  async write(key, value) {
    await SecureStore.setItemAsync(key, value);
    await plain.write(key, IN_SECURE_STORE);
  },
  async remove(key) {
    await Promise.all([SecureStore.deleteItemAsync(key), plain.remove(key)]);
  },
};

const storeOf = (key: string) => (TOKEN_KEYS.includes(key) ? secure : plain);

export const keyValue: KeyValue = {
  read: (key) => storeOf(key).read(key),
  write: (key, value) => storeOf(key).write(key, value),
  remove: (key) => storeOf(key).remove(key),
};
