/*
 * Runs the offer actions on the real, shared StateStore, with the ApiService methods replaced by
 * spies. The store is not reset between tests, so each one first brings about the state it relies
 * on. Replies are held back by load, which lets a test choose when each arrives.
 */
import { ApiService } from '@/network/api-service';
import { StateStore } from '../../state-store';
import { fetchAdOffers, resetAdOffers, updateOfferStatus } from './ad-offers';

const { dispatch } = StateStore;
const slice = () => StateStore.getState().adOffersReducer;
const offers = (offerId: number) => ({ response: { data: { activeOffers: [{ offerId }] } } });

/** Begins a load, and gives the function that answers it. */
function load(inspectionId: number) {
  // The spy's one-time value is used up during the dispatch, so every load waits on its own
  // promise, and several can be open together.
  const { promise, resolve } = Promise.withResolvers<object>();
  jest.spyOn(ApiService.sharedInstance, 'fetchAllOffersDealsStatus').mockReturnValueOnce(promise);
  const loaded = dispatch(fetchAdOffers(inspectionId));
  return (body: object) => {
    resolve(body);
    return loaded;
  };
}

test.each([{}, { status: '403', response: 'Not yours.' }])(
  'the reply %j fails, and keeps the lists',
  async (body) => {
    // The same inspection id is used twice on purpose: a load for another car would empty the
    // lists before the failure could keep them.
    await load(1)(offers(7));
    await load(1)(body);
    expect(slice()).toMatchObject({ activeOffers: [{ offerId: 7 }], otherOffers: [], loading: false });
    expect(slice().error).not.toBeNull();
  },
);

test('a late reply fills neither the next car nor the time after a sign-out', async () => {
  await load(1)(offers(7));
  // Beginning the second load makes the first outdated, so its offer 7 must not appear, and
  // loading stays true for the second.
  const [answerFirst, answerSecond] = [load(1), load(2)];
  await answerFirst(offers(7));
  expect(slice()).toMatchObject({ activeOffers: [], loading: true });

  // The reset also cancels the load still open, so offer 8 is ignored when it comes.
  dispatch(resetAdOffers());
  await answerSecond(offers(8));
  expect(slice()).toMatchObject({ activeOffers: [], loading: false });
});

test('a failed change of status leaves its reason, and the next one clears it', async () => {
  const request = jest.spyOn(ApiService.sharedInstance, 'changeOfferStatus');
  request.mockRejectedValueOnce(new Error('Timed out')).mockResolvedValueOnce({});

  await dispatch(updateOfferStatus(7, 'invite', 3, 92_000));
  expect(slice()).toMatchObject({ loading: false, error: 'Timed out' });
  await dispatch(updateOfferStatus(7, 'invite', 3, 92_000));
  expect(slice()).toMatchObject({ loading: false, error: null });
});
