import type { Stop } from './stop.ts';
import { accountStops } from './stops/account.ts';
import { actionStops } from './stops/actions.ts';
import { adStepStops } from './stops/ad-steps.ts';
import { browseStops } from './stops/browse.ts';
import { carPageStops } from './stops/car-page.ts';
import { carSectionStops } from './stops/car-sections.ts';
import { draftStops } from './stops/draft.ts';
import { filterStops } from './stops/filter.ts';
import { financeStops } from './stops/finance.ts';
import { homeStops } from './stops/home.ts';
import { marketStops } from './stops/market.ts';
import { notificationStops } from './stops/notifications.ts';
import { portalStops } from './stops/portal.ts';
import { pricingStops } from './stops/pricing.ts';
import { questionStops } from './stops/questions.ts';
import { sellStops } from './stops/sell.ts';
import { sellerEntryStops } from './stops/seller-entry.ts';
import { sellerOfferStops } from './stops/seller-offers.ts';
import { shellStops } from './stops/shell.ts';

/** Every screen, and every sheet or dialog that a person would call one. */
export const stops: Stop[] = [
  shellStops,
  homeStops,
  accountStops,
  actionStops,
  questionStops,
  financeStops,
  browseStops,
  filterStops,
  carPageStops,
  carSectionStops,
  marketStops,
  notificationStops,
  pricingStops,
  sellerEntryStops,
  sellStops,
  draftStops,
  portalStops,
  adStepStops,
  sellerOfferStops,
].flat();
