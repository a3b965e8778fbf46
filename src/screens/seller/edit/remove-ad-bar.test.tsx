/*
 * Runs `RemoveAdBar` against the real store, with the removal request mocked and time under the
 * tests' control. One test covers the press that is turned away during a save, the other the whole
 * path from the question to the hand-over.
 */
import { runAs } from '@test/run-as';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onToast } from '@/components/toasts/toasts';
import { StateStore } from '@/store/state-store';
import { removeAd } from '../removal/remove-ad';
import { RemoveAdBar } from './remove-ad-bar';

jest.mock('../removal/remove-ad');

/**
 * Each `act` also applies the renders and effects due at its end, so a timer that an effect starts
 * in one step is counted from the next.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The fake timers come before the render, so that every timer the component starts is a fake one.
 */
async function pressBar(isLoading: boolean) {
  jest.useFakeTimers();
  runAs();
  const onRemoved = jest.fn();
  await render(
    <Provider store={StateStore}>
      <RemoveAdBar isLoading={isLoading} onRemoved={onRemoved} />
    </Provider>,
  );
  await fireEvent.press(screen.getByText('Remove ad listing'));
  return onRemoved;
}

test('while the ad is being saved it cannot be removed', async () => {
  const host = jest.fn();
  const stop = onToast(host);
  await pressBar(true);
  stop();

  expect(host).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/^Ad updating/) }),
  );
  expect(screen.queryByText('Yes')).toBeNull();
});

test('a removal is confirmed, acknowledged for three seconds, and then handed on', async () => {
  const onRemoved = await pressBar(false);
  await fireEvent.press(screen.getByText('Yes'));
  await wait(1000);
  await wait(1000);

  expect(removeAd).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Navigating to Ads list...')).toBeTruthy();
  expect(onRemoved).not.toHaveBeenCalled();

  // The first wait covers the acknowledgement's three seconds, the second leaves the sheet time to
  // close, which is what triggers `onRemoved`.
  await wait(3000);
  await wait(1000);
  expect(onRemoved).toHaveBeenCalledTimes(1);
});
