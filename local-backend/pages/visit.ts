/*
 * Turns a request into the Visit that page functions work from: its language, account, form
 * values, and helpers for wording, links and prices. The body is read once, here, so pages take
 * form values from sent and not from the request.
 */
import type { Context } from 'hono';
import type { Region } from '../../src/platform/default-settings.ts';
import { languagePrefix, ownLanguages } from '../page-paths.ts';
import { type Language, moneyOf } from '../wording.ts';
import type { World } from '../world.ts';

/**
 * The lookahead wants a whole segment: /en and /en/sell-car match, /england does not.
 */
const PREFIX = /^\/(en|ar)(?=\/|$)/;

/** One request for a page: who asks, in which language, and what the page's form sent. */
export async function visitOf(c: Context, world: World, region: Region) {
  const { pathname, search } = new URL(c.req.url);
  const language = (PREFIX.exec(pathname)?.[1] as Language | undefined) ?? ownLanguages[region];
  const isSent = c.req.method === 'POST';
  const form = new URLSearchParams(isSent ? await c.req.text() : '');
  const token = c.req.query('auth_token') ?? c.req.query('authToken') ?? '';
  const other: Language = language === 'en' ? 'ar' : 'en';

  return {
    c,
    world,
    region,
    language,
    isSent,
    token,
    account: world.accounts.bySession(token),
    inOtherLanguage: { language: other, href: `/${other}${pathname.replace(PREFIX, '')}${search}` },

    // A field that was not sent reads as empty text, just like one left blank.
    sent: (name: string) => form.get(name)?.trim() ?? '',
    say: (en: string, ar: string) => ({ en, ar })[language],
    hrefOf: (path: string) => `/${languagePrefix(region, language)}${path}`,
    money: (amount: number, of: Region = region) => moneyOf(amount, of)[language],
  };
}

export type Visit = Awaited<ReturnType<typeof visitOf>>;

export type Page = (visit: Visit) => Response | Promise<Response>;
