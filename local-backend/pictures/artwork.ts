/*
 * Fills one map from a picture's path to the function that draws it, as soon as the module loads.
 * The loops only register closures, so nothing is drawn until a caller looks a path up and calls
 * what it finds. The keys come from `picturePaths` and have no leading slash, so a lookup must use
 * the same form. Some of the functions return a string and some a promise, so the result has to be
 * awaited.
 */
import { catalogue } from '../market/catalogue.ts';
import { dealers } from '../market/dealers.ts';
import { equipment } from '../market/equipment.ts';
import { sellerTags } from '../market/seller-tags.ts';
import { sellingPoints } from '../market/selling-points.ts';
import {
  bankNames,
  bannerNames,
  campaignSymbols,
  picturePaths,
  sheetNames,
  tierNames,
} from '../picture-paths.ts';
import { slug } from '../wording.ts';
import { bankLogo, dealerLogo, makeLogo, partnerLogo, poweredPartnerLogo, tierLogo } from './logos.ts';
import { homeBanner, sheet, tierBanner } from './posters.ts';
import { campaignIcon, sellingPointIcon, tile } from './tiles.ts';

/** Every picture that is not a car's photo: its path, and what draws it as SVG. */
export const artwork = new Map<string, () => string | Promise<string>>([
  ['assets/images/drevonas/drevona_logo_small.png', partnerLogo],
  ['assets/images/drevonas/drevona_poweredby_logo.png', poweredPartnerLogo],
]);

// Words are part of these pictures, so each one is entered once per language: 4 sheets make 8
// entries, and 3 tiers in 2 looks make 12.
for (const language of ['en', 'ar'] as const) {
  artwork.set(picturePaths.tierBanner(language), () => tierBanner(language));
  for (const name of sheetNames) artwork.set(picturePaths.sheet(name, language), () => sheet(name, language));
  for (const name of bannerNames) {
    artwork.set(picturePaths.homeBanner(name, language), () => homeBanner(name, language));
  }
  for (const item of equipment.flatMap(({ items }) => items)) {
    artwork.set(picturePaths.feature(item.id, language), () => tile(item, language));
  }
  for (const tag of sellerTags)
    artwork.set(picturePaths.sellerTag(tag.id, language), () => tile(tag, language));
  for (const tier of tierNames) {
    for (const look of ['live', 'sold'] as const) {
      artwork.set(picturePaths.tierLogo(tier, look, language), () => tierLogo(tier, look, language));
    }
  }
}
for (const [name, { symbol }] of Object.entries(sellingPoints)) {
  artwork.set(picturePaths.sellingPoint(name), () => sellingPointIcon(symbol));
}
for (const symbol of campaignSymbols) artwork.set(picturePaths.campaign(symbol), () => campaignIcon(symbol));
for (const size of ['small', 'mini'] as const) {
  for (const dealer of dealers)
    artwork.set(picturePaths.dealerLogo(dealer.id, size), () => dealerLogo(dealer, size));
}
for (const look of ['colour', 'grey'] as const) {
  for (const bank of bankNames) artwork.set(picturePaths.bankLogo(bank, look), () => bankLogo(bank, look));
}
// Path and drawing both start from the slug, so two makes with the same slug would share one entry
// and lose nothing.
for (const { make } of catalogue) artwork.set(picturePaths.makeLogo(slug(make)), () => makeLogo(slug(make)));
