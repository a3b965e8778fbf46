import { Hono } from 'hono';
import type { Region } from '../../src/platform/default-settings.ts';
import type { World } from '../world.ts';
import { accountOperations } from './account.ts';
import { adStepOperations } from './ad-steps.ts';
import { adviceOperations } from './advice.ts';
import { alertOperations } from './alerts.ts';
import { badgeOperations } from './badges.ts';
import { carOperations } from './cars.ts';
import { dealOperations } from './deals.ts';
import { draftOperations } from './drafts.ts';
import { favouriteOperations } from './favourites.ts';
import { inspectionBookingOperations } from './inspection-bookings.ts';
import { noticeOperations } from './notices.ts';
import { notificationOperations } from './notifications.ts';
import { offerOperations } from './offers.ts';
import { priceOperations } from './prices.ts';
import { publishedAdOperations } from './published-ads.ts';
import { reportOperations } from './reports.ts';
import { sellLeadOperations } from './sell-leads.ts';
import { sellerOperations } from './seller.ts';
import { sellerProfileOperations } from './seller-profile.ts';
import { signInOperations } from './sign-in.ts';
import { startUpOperations } from './start-up.ts';

const answered = [
  ...adStepOperations,
  ...startUpOperations,
  ...signInOperations,
  ...accountOperations,
  ...carOperations,
  ...favouriteOperations,
  ...alertOperations,
  ...dealOperations,
  ...offerOperations,
  ...adviceOperations,
  ...sellerOperations,
  ...publishedAdOperations,
  ...sellerProfileOperations,
  ...noticeOperations,
  ...priceOperations,
  ...badgeOperations,
  ...sellLeadOperations,
  ...inspectionBookingOperations,
  ...draftOperations,
  ...notificationOperations,
  ...reportOperations,
];

/** The REST operations of one edition. */
export function operations(world: World, region: Region) {
  const app = new Hono();

  for (const { method, path, handle } of answered) {
    app.on(method, `/${path}`, (c) => handle(c, world, region));
  }
  for (const { method, path } of answered) {
    app.all(`/${path}`, (c) => c.json({ message: `This operation takes ${method}` }, 405));
  }
  return app;
}
