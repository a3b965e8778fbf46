/*
 * Joins the operations of all areas into one list and turns it into a Hono app. The list is
 * shared, while `operations` binds each handler to the world and region it is given, so several
 * apps can be built from the same entries. A request first meets the handlers for its own method,
 * then the 405 answers, and ends in Hono's 404 if no path matches.
 */
import { Hono } from 'hono';
import type { Region } from '../../src/platform/default-settings.ts';
import type { World } from '../world.ts';
import { accountOperations } from './account/account.ts';
import { notificationOperations } from './account/notifications.ts';
import { sellerProfileOperations } from './account/seller-profile.ts';
import { signInOperations } from './account/sign-in.ts';
import { adviceOperations } from './buyer/advice.ts';
import { alertOperations } from './buyer/alerts.ts';
import { carOperations } from './buyer/cars.ts';
import { dealOperations } from './buyer/deals.ts';
import { favouriteOperations } from './buyer/favourites.ts';
import { reportOperations } from './reports.ts';
import { adStepOperations } from './sell/ad-steps.ts';
import { draftOperations } from './sell/drafts.ts';
import { inspectionBookingOperations } from './sell/inspection-bookings.ts';
import { sellLeadOperations } from './sell/sell-leads.ts';
import { badgeOperations } from './seller/badges.ts';
import { noticeOperations } from './seller/notices.ts';
import { offerOperations } from './seller/offers.ts';
import { priceOperations } from './seller/prices.ts';
import { publishedAdOperations } from './seller/published-ads.ts';
import { sellerOperations } from './seller/seller.ts';
import { startUpOperations } from './start-up.ts';

/**
 * Hono tries routes in the order of registration, so where two paths could match one request, the
 * earlier entry answers.
 */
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
    // Paths are written without a leading slash, which is added here.
    app.on(method, `/${path}`, (c) => handle(c, world, region));
  }
  // This needs a loop of its own after the first. Registered together with its operation, a 405
  // answer would catch requests meant for a later entry with the same path and another method.
  for (const { method, path } of answered) {
    app.all(`/${path}`, (c) => c.json({ message: `This operation takes ${method}` }, 405));
  }
  return app;
}
