/*
 * Gives the app what it needs when it starts: its configuration, texts and home banners, and it
 * records the language chosen on a device. That choice is stored on the device record, where the
 * next configuration call finds it through the push token.
 */
import { z } from 'zod';
import { SupplementTranslations } from '../../src/config/texts/supplement.ts';
import { Endpoints } from '../../src/network/endpoints.ts';
import type { CarouselItem, TranslationsReply } from '../../src/network/operations/start-up.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { pagePaths } from '../page-paths.ts';
import { type BannerName, bannerNames, picturePaths } from '../picture-paths.ts';
import { appConfigOf } from '../views/app-config.ts';
import { corrections } from '../views/corrections.ts';
import { terms } from '../views/terms.ts';
import { type Call, done, get, id, inField, inHeader, post, succeeded } from './operation.ts';

const languageIds = { en: 1, ar: 2 };

/**
 * Each banner name must have a link, or the record does not compile. The paths have no leading
 * "/", so the origin put before them has to end in one.
 */
const bannerLinks: Record<BannerName, (region: Region) => string> = {
  'great-prices': (region) => `${pagePaths.listings(region)}/search?great_deal=1`,
  'family-suvs': (region) => `${pagePaths.listings(region)}/search?bodystyle=suv&features=family-sized`,
  'sell-your-car': pagePaths.sell,
};

export function configInForce(call: Call) {
  const { devices, configChanges } = call.world;
  // The language saved for the device wins over that of the call, which serves devices that are
  // not registered or have no saved language.
  const languageId = devices.byPushToken(call.pushToken)?.languageId ?? languageIds[call.language];
  // The changes are spread last, so they override the computed settings of the same name.
  return { ...appConfigOf({ ...call, languageId }), ...configChanges };
}

export const startUpOperations = [
  get(Endpoints.APP_CONFIG, { credential: inField('token') }, configInForce),

  get(
    Endpoints.GET_TRANSLATIONS,
    { credential: inField('token') },
    (): TranslationsReply => ({
      translations: { ...SupplementTranslations, ...corrections, terms_and_conditions: terms },
    }),
  ),

  get(Endpoints.GET_CAROUSEL_DATA, { credential: inHeader('secretkey') }, ({ origin, region, language }) =>
    succeeded<CarouselItem[]>(
      bannerNames.map((name, place) => ({
        id: place + 1,
        image_url: origin + picturePaths.homeBanner(name, language),
        destination_url: origin + bannerLinks[name](region),
      })),
    ),
  ),

  post(
    Endpoints.UPDATE_LANGUAGE,
    {
      credential: inField('token'),
      input: { device_id: z.string().min(1), language_id: id.pipe(z.literal([1, 2])) },
    },
    ({ input, world, pushToken }) => {
      // register returns the device's record, and setting the field on it is what configInForce
      // later reads. The ids are those of languageIds.
      world.devices.register(input.device_id, pushToken).languageId = input.language_id;
      return done;
    },
  ),
];
