/*
 * Follows a token from plain storage to the keychain, each played by a map.
 */
import { keyValue } from './key-value.native';

/**
 * Jest lets a mock's factory use outer variables only if their names start with `mock`.
 */
const mockPlain = new Map<string, string>();
const mockKeychain = new Map<string, string>();

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockPlain.get(key) ?? null,
  setItem: async (key: string, value: string) => mockPlain.set(key, value),
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => mockKeychain.set(key, value),
}));

const TOKEN = 'userDefaultsToken';

test('a token moves to the keychain, and does not outlive the app there', async () => {
  mockPlain.set(TOKEN, 'session');
  // The first read finds the token itself and moves it; the second finds the mark and asks the
  // keychain.
  expect([await keyValue.read(TOKEN), await keyValue.read(TOKEN)]).toEqual(['session', 'session']);
  expect([...mockPlain.values()]).not.toContain('session');

  // Stands for a new install: the mark is gone, though the keychain still holds the token.
  mockPlain.clear();
  expect(await keyValue.read(TOKEN)).toBeNull();
});
