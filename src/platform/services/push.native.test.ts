/*
 * Checks that `push` tells one tap once, even when the messaging service reports it both as a tap
 * and as the launch message.
 */
import { push } from './push.native';

let mockTap: (message: object) => void;
const mockLaunch = { messageId: 'first', data: { car: '1' } };

jest.mock('./cloud-project', () => ({ hasCloudProject: true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging() {},
  getInitialNotification: async () => mockLaunch,
  onNotificationOpenedApp(_: unknown, listener: typeof mockTap) {
    mockTap = listener;
  },
}));

test('a tap that is also reported as the launch counts once', async () => {
  const listener = jest.fn();
  push.onTap(listener);
  mockTap(mockLaunch);
  // A new id and no data: the listener still hears of it, with an empty object.
  mockTap({ messageId: 'second' });

  expect(await push.getLaunchMessage()).toBeUndefined();
  expect(listener.mock.calls).toEqual([[{ car: '1' }], [{}]]);
});
