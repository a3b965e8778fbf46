import * as addressParts from './address-parts';
import { getGroupTags } from './group-tags';
import * as listingFilters from './listing-filters';
import * as pageKinds from './page-kinds';

/** Everything that reads the web site's addresses. */
export const WebUrlParser = { ...pageKinds, ...addressParts, ...listingFilters, getGroupTags };
