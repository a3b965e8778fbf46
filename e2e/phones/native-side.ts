// What only a real phone has. Everything above it runs as it is, the `.native` files included.
import '@shopify/flash-list/jestSetup';

// Jest's module registry starts out without a native storage module, so the package's own
// in-memory mock answers instead.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-secure-store', () => {
  // The map is made inside the factory, so after a reset of the module registry the next app
  // starts with an empty store.
  const values = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  };
});

// Only the two questions about the present connection get fixed answers; the rest of the module
// stays real.
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }),
  getIpAddressAsync: async () => '192.168.1.21',
}));

jest.mock('expo-image', () => {
  const actual = jest.requireActual('expo-image');
  // The component itself stays real, and just the loading is answered, with an invented picture
  // twice as wide as high.
  actual.Image.loadAsync = async () => ({ width: 1080, height: 540, release() {} });
  return actual;
});

jest.mock('expo-in-app-updates', () => ({
  addUpdateListener: () => () => {},
  checkForUpdate: async () => ({ updateAvailable: false }),
}));

// The system's answers are those of the stand-in, which a stop can steer.
jest.mock('expo-notifications', () => {
  // Required inside the factory because Jest hoists the mock above the imports, and so that it
  // comes from the same module registry as the app's copy.
  const { pushPermissionStandIn } = require('@/platform/services/push-stand-in');
  // For example, 'blocked' gives granted false and canAskAgain false, while 'granted' gives true
  // for both.
  const reply = (status: string) => ({
    status,
    granted: status === 'granted',
    canAskAgain: status !== 'blocked',
  });
  return {
    getPermissionsAsync: () => pushPermissionStandIn.check().then(reply),
    requestPermissionsAsync: () => pushPermissionStandIn.request().then(reply),
    setNotificationChannelAsync: async () => null,
    AndroidImportance: { HIGH: 6 },
  };
});
