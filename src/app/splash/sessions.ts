/*
 * Renews the stored user's session from the backend and moves a separately stored seller session
 * into the common one. Both paths read a token, ask the backend and end in storeUser. Because the
 * user can change while a reply is under way, each checks again just before storing.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { getPhoneNoTextGenrator } from '@/helpers/phone';
import { ApiService } from '@/network/api-service';
import type { UserPayload } from '@/network/operations/account';
import { NONE, storage } from '@/platform/device/storage';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';

const { kUserDefaultsSellerPhone, kUserDefaultsSellerToken, kUserDefaultsToken } = AppConstants;

const isToken = (stored: string) => stored !== '' && stored !== NONE;

/** A reply without a token would sign the stored user out. */
async function storeUser(user: UserPayload | undefined) {
  if (user?.token) await AuthenticationManager.sharedInstance.setUserInfo(createResponseObject(user));
}

export async function refreshUserSession() {
  // Has to come before the first await, so that a change of user made during the storage read or
  // the request is noticed too.
  const isUpToDate = AuthenticationManager.sharedInstance.record.join();
  const token = await storage.get(kUserDefaultsToken);
  if (!isToken(token)) return;
  const user = await ApiService.sharedInstance.getUserSessionData(token);
  if (isUpToDate()) await storeUser(user);
}

/** Earlier versions kept a seller's session apart. A seller with ads is signed in from it, once. */
export async function checkIsActiveSeller(timeUp: Promise<void>, endLoading: () => void) {
  const token = await storage.get(kUserDefaultsSellerToken);
  if (!isToken(token)) return endLoading();

  const api = ApiService.sharedInstance;
  // A failed request becomes undefined here, so neither the race nor the later await can reject
  // and keep endLoading from running.
  const answered = api.fetchMyAdsData(token).catch(() => undefined);
  // Only the loading state is bound by the time limit. If the limit is 3000 ms and the reply takes
  // 4000, loading ends at 3000 and the takeover goes on at 4000.
  await Promise.race([answered, timeUp]);
  endLoading();

  try {
    const reply = await answered;
    if (
      reply?.status === '200' &&
      reply.ads?.some(({ adType }) => adType === 'pre' || adType === 'published')
    ) {
      const phone = Number(getPhoneNoTextGenrator(await storage.get(kUserDefaultsSellerPhone)));
      const answer = await api.userExist(phone, token);
      if (answer?.status === undefined) throw new Error('The reply says nothing of the seller');
      // Whoever has signed in since has removed it.
      if ((await storage.get(kUserDefaultsSellerToken)) === token) await storeUser(answer.user);
    }
    await storage.remove(kUserDefaultsSellerToken);
  } catch (error) {
    logData('The seller session is taken over at the next start', error);
  }
}
