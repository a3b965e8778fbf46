import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { z } from 'zod';

/** Throw it to answer with this status and `{ message }`. */
export const refusal = (status: ContentfulStatusCode, message: string) =>
  new HTTPException(status, { message, res: Response.json({ message }) });

/** Throw it where the app is to show its user why. */
export const refusalToShow = (reason: string) =>
  new HTTPException(403, { message: reason, res: Response.json({ response: reason }) });

/** As the caller wrote it, so that a phone is given addresses that it can reach. Ends in "/". */
export const originOf = (c: Context) => `${new URL(c.req.url).origin}/`;

/** Whatever its content type says: the search client sends JSON as plain text. */
export async function jsonBody(c: Context): Promise<unknown> {
  const text = await c.req.text();
  try {
    return text === '' ? {} : JSON.parse(text);
  } catch {
    throw refusal(400, 'The body is not JSON');
  }
}

export function checked<Value>(schema: z.ZodType<Value>, input: unknown): Value {
  const result = schema.safeParse(input);
  if (!result.success) throw refusal(400, z.prettifyError(result.error));
  return result.data;
}
