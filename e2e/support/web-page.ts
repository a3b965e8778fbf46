import assert from 'node:assert/strict';
import { testCards } from '../../local-backend/selling/gateway.ts';
import type { Phone } from './phone.ts';

export const TEST_CARD = testCards.accepted;
export const DECLINED_CARD = testCards.declined;

/** The web page that the app shows. */
export const pageOf = ({ page }: Phone) => page.frameLocator('iframe');

export const frameOf = ({ page }: Phone) => page.frames()[1] ?? assert.fail('No page is framed');

export const press = (phone: Phone, name: string | RegExp) =>
  pageOf(phone).getByRole('button', { name }).click();

/** Waits for the page's script too, without which the app hears nothing of it. */
export async function seePage(phone: Phone, name: string) {
  await pageOf(phone).getByRole('heading', { name }).waitFor();
  await frameOf(phone).waitForLoadState();
}

export async function fill(phone: Phone, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await pageOf(phone).getByLabel(label).fill(text);
}
