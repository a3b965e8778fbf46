import type { Context } from 'hono';
import { z } from 'zod';
import type { Region } from '../../src/platform/default-settings.ts';
import { expected } from '../expected-settings.ts';
import { checked, jsonBody, originOf, refusal, refusalToShow } from '../http.ts';
import type { Car } from '../market/car.ts';
import type { Account } from '../people/accounts.ts';
import type { Reader } from '../views/reader.ts';
import { type Language, wording } from '../wording.ts';
import type { World } from '../world.ts';

/** All that an operation knows of one request. */
export type Call<Input = unknown> = Reader & {
  /** The path's parameters, the query and the body together, checked. */
  input: Input;
  world: World;
  region: Region;
  /** Empty for a guest. */
  sessionToken: string;
  /** Missing for a guest, and for a session that is over. */
  account?: Account;
  pushToken: string;
};

export type Operation = {
  method: 'GET' | 'POST';
  /** Without a leading "/"; ":name" is a parameter. */
  path: string;
  handle(c: Context, world: World, region: Region): Promise<Response>;
};

type Fields = Record<string, unknown>;
type Credential = (c: Context, fields: Fields) => boolean;

export const inHeader =
  (name: string, value = expected.REQUEST_SECRET): Credential =>
  (c) =>
    c.req.header(name) === value;

/** In the query or in the body. */
export const inField =
  (name: string, value = expected.REQUEST_SECRET): Credential =>
  (_, fields) =>
    fields[name] === value;

/** The app sends figures now as numbers, now as text. */
export const figure = z
  .union([
    z.number(),
    z
      .string()
      .regex(/^\d+(\.\d+)?$/)
      .transform(Number),
  ])
  .pipe(z.number().nonnegative());
export const id = figure.pipe(z.int());

const fieldsSchema = z.record(z.string(), z.unknown());

/** "none" is how the app's storage reads a missing value, and some requests pass it on. */
function firstText(...values: unknown[]) {
  return (
    values.find((value): value is string => typeof value === 'string' && !['', 'none'].includes(value)) ?? ''
  );
}

const bodyOf = (c: Context) =>
  c.req.header('content-type')?.startsWith('multipart/') ? c.req.parseBody() : jsonBody(c);

function callerOf(fields: Fields, world: World) {
  const sessionToken = firstText(fields.auth_token, fields.authToken);
  const isArabic = fields.mode ? fields.mode === 'ar' : Number(fields.language_id) === 2;

  return {
    sessionToken,
    account: world.accounts.bySession(sessionToken),
    pushToken: firstText(fields.Uid, fields.device_token, fields.user_fcm_token),
    language: isArabic ? 'ar' : 'en',
  } as const;
}

function operation(method: Operation['method']) {
  /** `answer` returns the reply's body, or throws a `refusal`. Fields that `input` does not name are ignored. */
  return <Shape extends z.ZodRawShape = Record<string, never>>(
    path: string,
    { credential, input }: { credential?: Credential; input?: Shape },
    answer: (call: Call<z.infer<z.ZodObject<Shape>>>) => object,
  ): Operation => {
    const schema = z.object(input);

    async function handle(c: Context, world: World, region: Region) {
      const body = method === 'POST' ? checked(fieldsSchema, await bodyOf(c)) : {};
      const fields = { ...c.req.query(), ...body, ...c.req.param() };
      if (credential && !credential(c, fields)) throw refusal(403, 'The credential is missing or wrong');

      const call = {
        input: checked(schema, fields),
        world,
        region,
        origin: originOf(c),
        ...callerOf(fields, world),
      };
      return c.json(await answer(call));
    }

    return { method, path, handle };
  };
}

export const get = operation('GET');
export const post = operation('POST');

export function found(car: Car | undefined): Car {
  if (!car) throw refusal(404, 'There is no such car');
  return car;
}

const noLongerOnSale = wording('This car is no longer on sale.', 'لم تعد هذه السيارة معروضة للبيع.');

/** A form may be older than the sale or the removal of its car. */
export const notOnSale = (language: Language) => refusalToShow(noLongerOnSale[language]);

/** True for whoever has paid as well. */
export const isReserved = wording('This car is reserved.', 'هذه السيارة محجوزة.');

export const slotIsGone = wording(
  'This time is no longer free. Please choose another.',
  'لم يعد هذا الموعد متاحًا. يُرجى اختيار موعد آخر.',
);

/** The wrapping of most replies outside the seller API. */
export const succeeded = <Data>(data: Data) => ({
  status: 'success',
  status_code: 200,
  response: { status: 'success', data },
});

export const notSignedIn = {
  status: 'fail',
  response: { status: 'fail', message: 'The session is not valid' },
};

/** For replies of which the app reads nothing but that they came. */
export const done = { status: 'success' };
