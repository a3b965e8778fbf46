import { push } from './push.native';
import { forwardCampaignMessages } from './push-campaigns.native';

const mockListeners: Record<string, (value: unknown) => unknown> = {};
const mockBridge = { passFcmPushToken: jest.fn(), passFcmPushPayload: jest.fn() };
const mockLaunch = { messageId: 'first', data: { car: '1' } };

jest.mock('./cloud-project', () => ({ hasCloudProject: true }));
jest.mock('../settings', () => ({ settings: { MoengageAppID: 'APP' } }));
jest.mock('react-native-moengage/src/NativeMoEngage', () => ({ default: mockBridge }));
jest.mock('@react-native-firebase/messaging', () => {
  const listen = (name: string) => (_: unknown, listener: () => unknown) => {
    mockListeners[name] = listener;
  };
  return {
    getMessaging() {},
    getToken: async () => 'token',
    getInitialNotification: async () => mockLaunch,
    onNotificationOpenedApp: listen('tap'),
    setBackgroundMessageHandler: listen('closed'),
    onMessage: listen('open'),
    onTokenRefresh: listen('token'),
  };
});

test('a tap that is also reported as the launch counts once', async () => {
  const listener = jest.fn();
  push.onTap(listener);
  mockListeners.tap?.(mockLaunch);
  mockListeners.tap?.({ messageId: 'second' });

  expect(await push.getLaunchMessage()).toBeUndefined();
  expect(listener.mock.calls).toEqual([[{ car: '1' }], [{}]]);
});

test('the engagement platform gets each token, and of the messages only its own', async () => {
  const sent = (method: jest.Mock) => method.mock.calls.map(([json]) => JSON.parse(json));
  const campaign = { push_from: 'moengage', gcm_title: 'Sale' };
  forwardCampaignMessages();
  await mockListeners.closed?.({ data: campaign });
  await mockListeners.open?.({ data: { car: '1' } });
  mockListeners.token?.('newer');

  expect(sent(mockBridge.passFcmPushPayload)).toEqual([
    { accountMeta: { appId: 'APP' }, data: { payload: campaign, service: 'FCM' } },
  ]);
  expect(sent(mockBridge.passFcmPushToken).map(({ data }) => data.token)).toEqual(['token', 'newer']);
});
