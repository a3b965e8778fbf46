import type { z } from 'zod';
import { expected } from '../expected-settings.ts';
import type { Car } from '../market/car.ts';
import type { Account } from '../people/accounts.ts';
import { wording } from '../wording.ts';
import { type Call, get, id, inField, post } from './operation.ts';

export const sellerApiToken = inField('token', expected.SELLER_API_TOKEN);

/** A body status of 401 or 404 makes the app sign out: it is for a bad session and nothing else. */
export const invalidCredentials = { status: '401', response: 'Invalid Credentials.' };

export const saved = { status: '200', response: 'Success.' };

/** The app shows the reason. */
export const refused = (reason: string) => ({ status: '403', response: reason });

export const notYourCar = wording('This is not one of your cars.', 'هذه السيارة ليست من سياراتك.');

export const notPublished = wording('This ad is not published yet.', 'لم يُنشر هذا الإعلان بعد.');

export const tooCheap = wording(
  'The price must be higher than the success fee.',
  'يجب أن يكون السعر أعلى من رسوم النجاح.',
);

type Options<Shape> = Omit<Parameters<typeof get>[1], 'input'> & {
  input?: Shape;
  /** The reply to a caller without a session, where it is not the usual one. */
  noSession?: object;
};
type Input<Shape extends z.ZodRawShape> = z.infer<z.ZodObject<Shape>>;
export type SellerCall<Fields = unknown> = Call<Fields> & { account: Account };
export type CarCall<Fields = unknown> = SellerCall<Fields> & { car: Car };

/** Missing when the car is another's, or was removed. */
export const ownCarOf = ({ world, account }: SellerCall, carId: number) =>
  world.market.adsOf(account.id).find((car) => car.id === carId);

const signedIn =
  (method: typeof get) =>
  <Shape extends z.ZodRawShape = Record<string, never>>(
    path: string,
    options: Options<Shape>,
    answer: (call: SellerCall<Input<Shape>>) => object,
  ) =>
    method(path, options, ({ account, ...call }) =>
      account ? answer({ ...call, account }) : (options.noSession ?? invalidCredentials),
    );

const ofOwnCar =
  (method: ReturnType<typeof signedIn>) =>
  <Shape extends z.ZodRawShape = Record<string, never>>(
    path: string,
    options: Options<Shape>,
    answer: (call: CarCall<Input<Shape>>) => object,
  ) =>
    method(path, { ...options, input: { ...options.input, carId: id } as z.ZodRawShape }, (call) => {
      const car = ownCarOf(call, Number(call.input.carId));
      if (!car) return refused(notYourCar[call.language]);
      return answer({ ...call, input: call.input as Input<Shape>, car });
    });

/** Operations that need a session. */
export const asSeller = { get: signedIn(get), post: signedIn(post) };

/** Operations on the caller's own car, which `carId` names. */
export const onOwnCar = { get: ofOwnCar(asSeller.get), post: ofOwnCar(asSeller.post) };
