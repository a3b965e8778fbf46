/*
 * Runs the own-deals actions against the real StateStore, with only the backend request replaced
 * by a spy. The tests share that store and the spy, so what one leaves there is still present when
 * the next begins.
 */
import { ApiService } from '@/network/api-service';
import type { CarAppointmentAndOfferData } from '@/network/operations/buyer-actions';
import { StateStore } from '../state-store';
import { AuthenticationManager } from '../user/authentication-manager';
import {
  checkOwnDeals,
  fetchCarDetailAppointmentAndOffer,
  refreshOwnDeals,
  selectOwnDeals,
} from './own-deals';

const { dispatch, getState } = StateStore;
const rejected: CarAppointmentAndOfferData = { price_offer: { status: 'rejected' } };
const accepted: CarAppointmentAndOfferData = { price_offer: { status: 'accepted' } };
const request = jest.spyOn(ApiService.sharedInstance, 'getCarDetailAppointmentAndOffer');
const held = () => selectOwnDeals(getState(), 41);

test('a page in front asks quietly, once at a time, and again after a failure, which forgets nothing', async () => {
  await AuthenticationManager.sharedInstance.setUserInfo({ userID: '7', token: 'own' });
  await dispatch(checkOwnDeals(41));
  // Nobody has fetched this car's deals yet, so there is no answered entry and the check stops
  // before the request.
  expect(request).not.toHaveBeenCalled();

  request.mockResolvedValueOnce(rejected);
  await dispatch(fetchCarDetailAppointmentAndOffer(41, false));

  // A promise that stays open holds the check under way, so the second one finds isAnswered false
  // and returns without asking.
  const { promise, reject } = Promise.withResolvers<never>();
  request.mockReturnValueOnce(promise);
  const check = dispatch(checkOwnDeals(41));
  await dispatch(checkOwnDeals(41));
  expect(held()).toMatchObject({ loading: false, data: rejected, isAnswered: false });
  reject(new Error('Timed out'));
  await check;
  expect(held()).toMatchObject({ data: rejected, isAnswered: true });

  request.mockResolvedValueOnce(accepted);
  await dispatch(checkOwnDeals(41));
  expect(held()).toMatchObject({ data: accepted });
  // One fetch, the check that failed and the check after it; the first and the overlapping check
  // sent nothing.
  expect(request).toHaveBeenCalledTimes(3);
});

test("a guest's page learns of the deal once its buyer has signed in", async () => {
  await AuthenticationManager.sharedInstance.setUserInfo({ userID: '', token: '' });
  await dispatch(fetchCarDetailAppointmentAndOffer(41, false));
  request.mockClear().mockResolvedValueOnce(accepted);
  await AuthenticationManager.sharedInstance.setUserInfo({ userID: '7', token: 'own' });
  // Needs no await: the thunk reaches the request before its first pause. The guest's entry
  // carries an empty token but the same car, which is enough for a refresh.
  dispatch(refreshOwnDeals(41));
  expect(request).toHaveBeenLastCalledWith('own', 41);
});
