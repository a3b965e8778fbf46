/*
 * Runs usePriceWatchers against a fake backend and the real store, dismissing the same watches
 * twice: first refused, then accepted.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { runAs } from '@test/run-as';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { alert } from '@/platform/device/alert';
import { ActionTypes } from '@/store/action-types';
import { StateStore } from '@/store/state-store';
import { usePriceWatchers } from './use-price-watchers';

jest.mock('@/navigation/use-close-screen', () => ({ useCloseScreen: () => () => {} }));
// isFocused gives true, so the hook takes the path that fills the screen with the message.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

const backend = useFakeFetch();

test('a dismissal names the watches that a price reaches, and only a success is told as one', async () => {
  jest.useFakeTimers();
  runAs({ language: 'en' });
  const postPublishingCarData = {
    carId: 7,
    price: 50_000,
    buyerOffers: [
      { id: 1, offeredPrice: '44,000' },
      { id: 2, offeredPrice: '47,000' },
    ],
    offersWithoutPrice: [{ id: 3 }],
  };
  StateStore.dispatch({
    type: ActionTypes.FETCH_POST_PUBLISHING_CAR_DATA,
    payload: { postPublishingCarData },
  });
  const { result } = await renderHook(usePriceWatchers, {
    wrapper: ({ children }) => <Provider store={StateStore}>{children}</Provider>,
  });

  async function dismiss(response: string) {
    backend.answer({ body: { status: '200', response } });
    await act(async () => {
      result.current.onDismissWatchers(45_000);
      // Lets the faked request settle, yet stays far below the 5000 ms after which the message
      // hides.
      await jest.advanceTimersByTimeAsync(100);
    });
    return result.current.isFullScreenMsgShown;
  }

  // The status is 200 in both replies, so the response text alone decides.
  expect(await dismiss('No.')).toBe(false);
  expect(alert.current()?.message).toMatch(/^Something went wrong/);
  expect(await dismiss('Success.')).toBe(true);
  // Index 1 is the accepted request. At 45,000 the offer of 47,000 is reached and the one of
  // 44,000 is not; buyer 3, who named no price, counts as reached.
  expect(Object.values(backend.to('dismiss-price-offer')[1]?.body ?? {})).toContain('2,3');
  expect(result.current.cut.message).toMatch(/^Great! 2 buyers/);
});
