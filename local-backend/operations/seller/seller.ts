/*
 * Signs sellers in and out and shows them their ads, either as a plain list or as a portal page
 * about one car. Login turns a password or a magic link into an account and opens a session for
 * it, which logout closes by its token. The views build the replies; the code here picks the
 * account and the car.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { MagicLinkUser, MyAdsReply } from '../../../src/network/operations/seller-account.ts';
import type { SellerReply } from '../../../src/network/operations/seller-portal.ts';
import { noticesOf } from '../../views/notices.ts';
import { sellerAdOf, sellerPortalOf } from '../../views/seller-ads.ts';
import { magicLinkUserOf } from '../../views/user.ts';
import { wording } from '../../wording.ts';
import { get, id } from '../operation.ts';
import {
  asSeller,
  invalidCredentials,
  notYourCar,
  refused,
  saved,
  sellerApiToken,
} from '../seller-operation.ts';

const linkExpired = wording(
  'This link has expired. Please ask for a new one.',
  'انتهت صلاحية هذا الرابط. اطلب رابطًا جديدًا.',
);

export const sellerOperations = [
  get(
    Endpoints.SELLER_LOGIN_GENERIC,
    {
      credential: sellerApiToken,
      input: {
        magicLinkToken: z.string().optional(),
        email: z.string().default(''),
        password: z.string().max(200).default(''),
      },
    },
    ({ input, world: { accounts }, language }): SellerReply<MagicLinkUser> => {
      // A token that was sent decides alone, and the email and password are then ignored. They
      // default to '' so that a call with just a token passes validation.
      const account =
        input.magicLinkToken === undefined
          ? accounts.byPassword(input.email, input.password)
          : accounts.redeemMagicLink(input.magicLinkToken);
      if (!account || account === 'unknown') return invalidCredentials;
      if (account === 'expired') return { status: '422', response: linkExpired[language] };
      // The session is opened only after both failures have returned, so a failed login leaves
      // none behind.
      return { status: '200', response: magicLinkUserOf(account, accounts.openSession(account)) };
    },
  ),

  asSeller.get('seller-api/logout', {}, ({ world, sessionToken }) => {
    world.accounts.closeSession(sessionToken);
    return saved;
  }),

  asSeller.post(
    Endpoints.GET_SELLER_ADS,
    {},
    (call): MyAdsReply => ({
      status: 200,
      ads: call.world.market.adsOf(call.account.id).map((car) => sellerAdOf(car, call)),
    }),
  ),

  // Car 0 is whichever the seller has.
  asSeller.get(
    Endpoints.CAR_DETAIL_POST_PUBLISH,
    { credential: sellerApiToken, input: { carId: id.default(0), dismiss: z.stringbool().default(false) } },
    (call) => {
      // Drafts are left out here, though the list of ads above does not filter them. A seller with
      // nothing but drafts gets an empty portal, not a refusal.
      const ownCars = call.world.market.adsOf(call.account.id).filter((car) => car.status !== 'draft');
      if (ownCars.length === 0) return { status: '200', response: { cars: [], total_cars: 0 } };

      // Id 0 matches the first ad in the order of adsOf. The id of a draft finds nothing and is
      // refused like a stranger's car.
      const car = ownCars.find((own) => call.input.carId === 0 || own.id === call.input.carId);
      if (!car) return refused(notYourCar[call.language]);
      const notices = noticesOf(car, call.language, call.input.dismiss);
      return { status: '200', response: { ...sellerPortalOf(car, ownCars, call), ...notices } };
    },
  ),
];
