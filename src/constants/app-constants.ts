import { settings } from '@/platform/settings';
import { adUnits } from './ad-units';
import { addresses } from './addresses';
import { badges } from './badges';
import { cities, languages } from './cities';
import { configKeys } from './config-keys';
import { enumerations } from './enumerations';
import { filterOptions, urlWords } from './filter-options';
import { notificationKeys } from './notification-keys';
import { requestNames } from './request-names';
import { searchVocabulary } from './search-vocabulary';
import { sellDefaults } from './sell-defaults';
import { sorting } from './sorting';
import { storageKeys } from './storage-keys';

/** Never logged or shown. */
const credentials = {
  kCarDetailSecretValue: settings.REQUEST_SECRET,
  USER_TRACKING_TOKEN: settings.USER_TRACKING_TOKEN,
  SELL_API_TOKEN: settings.SELL_API_TOKEN,
  ALGOLIA_APPLICATION_ID: settings.ALGOLIA_APPLICATION_ID,
  ALGOLIA_API_KEY: settings.ALGOLIA_API_KEY,
};

/** Every named constant of the app in one flat table, worked out once as the app loads. */
export const AppConstants = {
  ...storageKeys,
  ...configKeys,
  ...requestNames,
  ...credentials,
  ...addresses,
  ...searchVocabulary,
  ...sorting,
  ...filterOptions,
  ...urlWords,
  ...badges,
  ...cities,
  ...languages,
  ...sellDefaults,
  ...notificationKeys,
  ...adUnits,
  ...enumerations,
} as const;
