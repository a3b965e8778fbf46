import { forgetEverything } from '@/platform/device/key-value';
import { clearJournals } from '@/platform/stand-ins';

// Expo's preset is a developer's build, whose log would fill the tests' reports.
Object.assign(globalThis, { __DEV__: false });

// Tests press one control right after the other, as no finger does.
jest.mock('@/platform/device/touch', () => ({ touchOf: () => undefined }));

beforeEach(() => {
  forgetEverything();
  clearJournals();
});
