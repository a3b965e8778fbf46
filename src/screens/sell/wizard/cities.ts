import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { getAllowedCities } from '@/helpers/market/cities';

/** Where a car may stand. The UAE's sellers are also asked about cities that its market has not got. */
export const cityChoices = (): readonly string[] =>
  isKSA() ? getAllowedCities().map(({ name }) => name) : AppConstants.CITY_LIST;
