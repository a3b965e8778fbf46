/*
 * Checks that the app and the local backend draw the same lower limit for a price. Each case signs
 * in as the demo seller, fetches an ad, reckons its floor with the app's own code and then tries
 * to save prices around it. Published ads and ads under creation go through different endpoints
 * but share one expectation.
 */
import { useLocalBackend } from '@test/local-backend';
import { FirebaseManager } from '@/config/firebase-manager';
import { priceFloorOf, type SellerPricing } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';
import { demoAccounts, openSession } from '../../../../local-backend/demo-accounts.ts';
import { demoAds } from '../../../../local-backend/selling/demo-ads.ts';
import { pricingOf } from './rules';

const backend = useLocalBackend();
const api = ApiService.sharedInstance;
const { bargaining, withBadges, featured, unbooked, paid, inspected, verified } = demoAds.uae;

async function signIn() {
  // The app's configuration is loaded before any floor is reckoned, since fee settings such as VAT
  // come from it.
  await FirebaseManager.sharedInstance.updateFromApi((await api.getAppConfigs()).data.data);
  const session = await openSession(backend.origin, demoAccounts.uae.seller);
  await AuthenticationManager.sharedInstance.setUserInfo(createResponseObject(session), true);
  return session.token;
}

/** The backend refuses the floor that the app reckons, and takes one more. */
async function expectFloor(ad: SellerPricing, save: (price: number) => Promise<{ response?: unknown }>) {
  // The limit is exclusive: for a floor of 1575, saving 1575 must be refused and 1576 accepted.
  // The saves run one after the other, so the replies keep that order.
  const floor = priceFloorOf(ad);
  const replies = [(await save(floor)).response, (await save(floor + 1)).response];
  expect(replies).toEqual(['The price must be higher than the success fee.', 'Success.']);
}

// A published ad's response already has the fields the floor is reckoned from, so it is passed on
// without conversion.
test.each([bargaining, withBadges, featured])('app and backend agree on the floor of ad %p', async (id) => {
  const token = await signIn();
  const { data } = await api.getSellerPortalFromCarId(id, token);
  await expectFloor(data.response as SellerPortalData, (price) => api.updateListingPrice(token, id, price));
});

// These ads keep their pricing in another shape, which pricingOf first converts, using the price
// saved so far.
test.each([unbooked, paid, inspected, verified])('and on that of %p, under creation', async (id) => {
  const token = await signIn();
  const { data: ad } = await api.getPrePublishedCarDetails(token, id);
  const saved = ad.reviewAndPublishSection?.pricing?.advertisingPrice ?? '';
  await expectFloor(pricingOf(ad, saved), (price) =>
    api.updatePrePublishCarDetails(token, id, '', price, '', 1, ''),
  );
});
