/*
 * Drives the native check through a mocked web page and asserts that each way of ending reaches
 * one callback, once, and that the page is gone afterwards. A row lists the messages the page
 * posts and what the callbacks should have recorded.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BotCheckWidget } from './bot-check.native';
import type { BotCheckHandle } from './bot-check-stand-in';

// The widget module chooses the real check by this key when it is imported, so it must not be
// empty.
jest.mock('../settings', () => ({
  settings: { RECAPTCHA_SITE_KEY: 'key', RECAPTCHA_SITE_URL: 'https://a.example' },
}));
jest.mock('react-native-webview', () => (props: object) => {
  const { View } = require('react-native');
  return <View {...props} ref={null} testID="page" />;
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['passes', [{ load: [] }, { verify: ['abc'] }], ['token abc']],
  ['is closed', [{ load: [] }, { close: [] }], ['closed']],
  ['fails', [{ error: ['no'] }], ['error']],
  ['never loads', [], ['error']],
])('a check that %s tells so once, and leaves the screen free', async (_, messages, expected) => {
  const ref = createRef<BotCheckHandle>();
  const told: string[] = [];
  await render(
    <BotCheckWidget
      ref={ref}
      getToken={(token) => told.push(`token ${token}`)}
      onClose={() => told.push('closed')}
      onError={() => told.push('error')}
    />,
  );

  await act(() => ref.current?.openRecaptcha());
  for (const message of messages) {
    await act(() =>
      screen.getByTestId('page').props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }),
    );
  }
  // Outlasts the 15-second load limit, so the row without messages ends in an error. It also runs
  // the zero-delay timer that reports a close.
  await act(() => jest.advanceTimersByTime(60_000));

  expect(told).toEqual(expected);
  expect(screen.queryByTestId('page')).toBeNull();
});
