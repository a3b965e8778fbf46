/*
 * Runs the notices hook over the app's store and a fake backend, and dismisses the second row
 * twice. The first reply is a refusal, which must leave both rows in place and raise an alert. The
 * second is accepted, and the row must be gone as soon as the press has been handled.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { runAs } from '@test/run-as';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { alert } from '@/platform/device/alert';
import { ActionTypes } from '@/store/action-types';
import { StateStore } from '@/store/state-store';
import { useNotices } from './use-notices';

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ key: 'notices' }),
}));

const backend = useFakeFetch();

test('a dismissed row goes at once, and a refused one stays', async () => {
  // Fake timers hold back the delayed reload, so the rows checked are the ones the hook has
  // filtered itself.
  jest.useFakeTimers();
  runAs({ language: 'en' });
  const postPublishingCarData = { carId: 7, notification: { lastPrice: [{ id: 1 }], trim: [{ id: 2 }] } };
  StateStore.dispatch({
    type: ActionTypes.FETCH_POST_PUBLISHING_CAR_DATA,
    payload: { postPublishingCarData },
  });
  const { result } = await renderHook(useNotices, {
    wrapper: ({ children }) => <Provider store={StateStore}>{children}</Provider>,
  });

  // Index 1 is the trim row, whose id is 2, which is why the last request must carry carId 7 and
  // id 2.
  async function dismissSecond(body: object) {
    backend.answer({ body });
    await act(() => result.current.onDismissNotificationPressed(1));
    return result.current.rows.map(({ type }) => type);
  }

  expect(await dismissSecond({ status: '404', response: 'Invalid Id.' })).toEqual(['lastPrice', 'trim']);
  expect(alert.current()?.message).toMatch(/couldn’t dismiss/);
  expect(await dismissSecond({})).toEqual(['lastPrice']);
  expect(backend.last.body).toMatchObject({ carId: 7, id: 2 });
});
